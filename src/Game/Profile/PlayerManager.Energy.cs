/*
 * Keeps the player's energy, which grows back one point per RegenTime seconds without a timer: a
 * Unix stamp marks where growth was last counted, and reading Energy turns the whole periods since
 * then into points. Points over the maximum sit apart in overCapEnergy and are added to the total
 * on reading. ModifyEnergy reads Energy first, so growth that is due is booked before the change.
 */
namespace Emberway;

public static partial class PlayerManager
{
    /// <summary>A stamp further ahead than this comes from a clock that was wrong.</summary>
    const int ToleratedSecondsAhead = 100;

    public static event Action? OnEnergyChange;

    public static int MaxEnergy => DefManager.mapModeFile.maxPlayerEnergy + Data.additionalMaxEnergy;

    public static float EnergyRatio => (float)Energy / MaxEnergy;

    static int RegenTime => Math.Max(1, DefManager.mapModeFile.energyRegenTime);

    static int SecondsSinceStamp => (int)Math.Clamp((long)ServerManager.CurrentUnixTime - Data.energyUnixStamp, int.MinValue, int.MaxValue);

    /// <summary>Reading it applies what has grown back since the last time.</summary>
    public static int Energy
    {
        get
        {
            var data = Data;
            var elapsed = SecondsSinceStamp;
            // The elapsed time was taken before this reset: a negative stamp still yields its
            // growth, while one too far ahead is negative and yields none.
            if (data.energyUnixStamp < 0 || elapsed < -ToleratedSecondsAhead)
                data.energyUnixStamp = ServerManager.CurrentUnixTime;
            var grown = Math.Max(0, elapsed / RegenTime);
            if (grown >= 1 && data.energy < MaxEnergy)
            {
                KeepProgressToNextPoint();
                data.energy = (int)Math.Clamp((long)data.energy + grown, 0, MaxEnergy);
                SavePlayerData(false);
                OnEnergyChange?.Invoke();
            }
            return Math.Min(data.energy, MaxEnergy) + data.overCapEnergy;
        }
    }

    public static TimeSpan GetNextEnergyTime(out float progress)
    {
        var into = SecondsSinceStamp % RegenTime;
        progress = Math.Clamp((float)into / RegenTime, 0, 1);
        return TimeSpan.FromSeconds(RegenTime - into);
    }

    /// <summary>Energy over the maximum is spent first, and doesn't stop the rest from growing back.</summary>
    public static void ModifyEnergy(int amount, bool canGoOverCap)
    {
        var data = Data;
        var before = Energy;
        if (amount < 0 && data.overCapEnergy >= 1)
        {
            data.overCapEnergy += amount;
            if (data.overCapEnergy >= 0)
            {
                SavePlayerData(false);
                return;
            }
            // With 3 points over the cap and 5 to spend, the 2 left over come out of the normal
            // store.
            amount = data.overCapEnergy;
            data.overCapEnergy = 0;
        }
        var now = Energy;
        var stored = (long)now - data.overCapEnergy + amount;
        if (amount >= 1 && canGoOverCap && (long)now + amount >= MaxEnergy)
        {
            // With a maximum of 20, 18 held and 5 added, the store is filled to 20 and 3 go over
            // the cap.
            data.overCapEnergy = (int)Math.Min((long)now + amount - MaxEnergy, int.MaxValue - MaxEnergy);
            stored = MaxEnergy;
        }
        data.energy = (int)Math.Clamp(stored, 0, MaxEnergy);
        // Below the maximum a point is already under way and keeps its progress. From a full store
        // the count starts now, or the time spent full would grow back at once.
        if (now < MaxEnergy)
            KeepProgressToNextPoint();
        else
            data.energyUnixStamp = ServerManager.CurrentUnixTime;
        if (Energy != before)
            OnEnergyChange?.Invoke();
        SavePlayerData(false);
    }

    /// <summary>For good. The larger store is filled, unless the player holds more than it anyway.</summary>
    public static void RaiseMaxEnergy(int amount)
    {
        Data.additionalMaxEnergy += amount;
        if (Data.overCapEnergy < 1)
            ModifyEnergy(MaxEnergy, false);
    }

    /// <summary>
    /// With 300 seconds a point and 700 elapsed, 100 belong to the next point, so the stamp becomes
    /// now minus 100.
    /// </summary>
    static void KeepProgressToNextPoint() =>
        Data.energyUnixStamp = ServerManager.CurrentUnixTime + (int)GetNextEnergyTime(out _).TotalSeconds - RegenTime;
}

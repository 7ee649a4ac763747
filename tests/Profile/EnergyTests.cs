/*
 * Checks how energy grows with the clock, how it is spent and stored, and how free wheel spins are
 * limited. Energy is computed when it is read: the time since the stamp is turned into points, at
 * 300 seconds each, and the stamp moves on. So reading the property can change and save the
 * profile, and the order of reads and clock changes in these tests matters.
 */
namespace Emberway.Tests.Profile;

public sealed class EnergyTests : ProfileTest
{
    static int Now => ServerManager.CurrentUnixTime;

    /// <summary>
    /// Starts a new profile and sets its fields directly, so that no rule of ModifyEnergy
    /// interferes with the starting point.
    /// </summary>
    static void Have(int energy, int overCap = 0, int secondsAgo = 0)
    {
        StartSaved();
        (Data.energy, Data.overCapEnergy, Data.energyUnixStamp) = (energy, overCap, Now - secondsAgo);
    }

    [Fact]
    public void Energy_grows_back_and_keeps_its_started_interval()
    {
        // 1000 seconds give three points for 900 seconds, and 100 seconds are carried over. So 5
        // becomes 8, the stamp lies 100 seconds back, and the next point is due in 200.
        Have(5, secondsAgo: 1000);
        var saved = File.GetLastWriteTimeUtc(SaveFile);

        Assert.Equal(8, PlayerManager.Energy);
        Assert.Equal(Now - 100, Data.energyUnixStamp);
        Assert.Equal(TimeSpan.FromSeconds(200), PlayerManager.GetNextEnergyTime(out var progress));
        Assert.Equal(1 / 3f, progress, 0.001f);
        Assert.True(File.GetLastWriteTimeUtc(SaveFile) > saved);

        // The second read finds nothing to add, so it must not write the file again.
        saved = File.GetLastWriteTimeUtc(SaveFile);
        Assert.Equal(8, PlayerManager.Energy);
        Assert.Equal(saved, File.GetLastWriteTimeUtc(SaveFile));
    }

    /// <summary>
    /// Spending uses up the surplus first: 8 taken from 10 and 5 leaves 7 and 0. Gains fill the
    /// stored part up to 20 first, and the rest is kept only if it may go over. The last case makes
    /// sure that the sum doesn't overflow.
    /// </summary>
    [Theory]
    [InlineData(20, 5, -3, false, 20, 2)]
    [InlineData(10, 5, -8, false, 7, 0)]
    [InlineData(10, 0, 15, true, 20, 5)]
    [InlineData(10, 0, 15, false, 20, 0)]
    [InlineData(20, 5, 3, false, 20, 5)]
    [InlineData(10, 5, 2, true, 12, 5)]
    [InlineData(3, 0, -9, false, 0, 0)]
    [InlineData(20, 0, int.MaxValue, true, 20, int.MaxValue - 20)]
    public void Energy_above_the_maximum_is_stored_separately(int stored, int over, int amount, bool canGoOver, int storedAfter, int overAfter)
    {
        Have(stored, over);

        PlayerManager.ModifyEnergy(amount, canGoOver);

        Assert.Equal((storedAfter, overAfter), (Data.energy, Data.overCapEnergy));
        Assert.Equal(storedAfter + overAfter, PlayerManager.Energy);
    }

    [Fact]
    public void Spending_energy_restarts_its_timer_only_from_full_energy()
    {
        Have(20, secondsAgo: 100);
        // From full energy the timer starts now, since the 100 seconds before earned nothing. The
        // second point is spent below the maximum, so the running interval continues.
        PlayerManager.ModifyEnergy(-1, false);
        Assert.Equal(Now, Data.energyUnixStamp);

        now = now.AddSeconds(100);
        PlayerManager.ModifyEnergy(-1, false);
        Assert.Equal(Now - 100, Data.energyUnixStamp);
    }

    [Fact]
    public void A_clock_that_jumps_never_stops_energy_for_long()
    {
        Have(5);
        now = now.AddYears(3);
        Assert.Equal(20, PlayerManager.Energy);
        PlayerManager.ModifyEnergy(-20, false);

        now = now.AddYears(-3);
        // The stamp now lies three years ahead. This read brings it back to the present, so that
        // one interval later a point arrives.
        Assert.Equal(0, PlayerManager.Energy);
        now = now.AddSeconds(300);
        Assert.Equal(1, PlayerManager.Energy);

        Data.energyUnixStamp = -5;
        // The value is thrown away, because the read itself replaces the invalid stamp.
        _ = PlayerManager.Energy;
        now = now.AddSeconds(300);
        PlayerManager.ModifyEnergy(-PlayerManager.Energy, false);
        now = now.AddSeconds(300);
        Assert.Equal(1, PlayerManager.Energy);
    }

    [Fact]
    public void Free_wheel_spins_stay_between_0_and_their_daily_number()
    {
        StartSaved();
        Assert.Equal(2, PlayerManager.FreeSpinWheels);

        PlayerManager.ModifyFreeWheels(-5, false);
        Assert.Equal(0, PlayerManager.FreeSpinWheels);
        PlayerManager.ModifyFreeWheels(int.MaxValue, true);
        Assert.Equal(2, PlayerManager.FreeSpinWheels);
    }
}

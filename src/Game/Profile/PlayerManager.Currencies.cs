namespace Emberway;

public static partial class PlayerManager
{
    static int _gold;
    static int _gems;

    /// <summary>Raised when gold or gems have changed, so that views can update the balance.</summary>
    public static event Action? OnCurrencyChange;

    public static int Gold => _gold;

    public static int Gems => _gems;

    /// <summary>The purse's capacity; better purses hold more.</summary>
    public static long GetMaxGoldAmount() =>
        Math.Max(
            DefManager.globalPlayerDataFile.maxGold,
            keyItems.BestItemInCategory(KeyItemCategory.Wallet) is { } purse ? DefManager.GetWalletDef(purse.keyItemId)?.goldLimit ?? 0 : 0
        );

    public static bool IsGoldMaxed() => _gold >= GetMaxGoldAmount();

    public static bool AddingAmountWillExceedWallet(long amount) => _gold + amount > GetMaxGoldAmount();

    /// <param name="allowGoldOverCap">True for gifts and rewards, which are always paid in full. What doesn't fit of the gold on the road is lost.</param>
    public static void ModifyGold(int amount, bool allowGoldOverCap)
    {
        var max = GetMaxGoldAmount();
        if (amount > 0 && !allowGoldOverCap && (long)_gold + amount > max)
            amount = (int)Math.Max(0, max - _gold);
        _gold = Add(_gold, amount);
        if (Game.currentStats is { } run)
            run.goldEarned = Add(run.goldEarned, amount);
        RefreshCurrencyUI();
    }

    public static void ModifyGems(int amount)
    {
        _gems = Add(_gems, amount);
        if (Game.currentStats is { } run)
            run.gemsEarned = Add(run.gemsEarned, amount);
        if (amount > 0)
            OrvMetrics.tapsAndSinks.totalGemsCollected.Add(amount);
        RefreshCurrencyUI();
    }

    public static void ModifyCurrency(int amount, CurrencyType type)
    {
        if (type == CurrencyType.Gem)
            ModifyGems(amount);
        else if (type == CurrencyType.Gold)
            ModifyGold(amount, false);
    }

    public static void SetGoldFromServer(int gold, bool playSound) => SetGoldAndGemsFromServer(gold, _gems, playSound);

    public static void SetGemsFromServer(int gems, bool playSound) => SetGoldAndGemsFromServer(_gold, gems, playSound);

    /// <summary>Sets both balances and plays the sound for spending. When both have fallen, only the sound for gems is played.</summary>
    public static void SetGoldAndGemsFromServer(int gold, int gems, bool playSound)
    {
        if (playSound && gems < _gems)
            Audio.PlaySound(SoundFXType.UiSpendGems);
        else if (playSound && gold < _gold)
            Audio.PlaySound(SoundFXType.UiSpendGold);
        _gold = gold;
        _gems = gems;
        RefreshCurrencyUI();
    }

    public static bool CanAfford(CurrencyType currency, long cost) =>
        currency switch
        {
            CurrencyType.Gold => Gold >= cost,
            CurrencyType.Gem => Gems >= cost,
            _ => true,
        };

    /// <summary>
    /// How often gems or a season's currency have been paid since the start. A button that has just taken some ignores the rest of a double click.
    /// </summary>
    public static int RarePayments { get; private set; }

    public static void CountRarePayment() => RarePayments++;

    /// <summary>Pays a price if the player has enough. The caller grants the goods and saves.</summary>
    public static bool TryPay(CurrencyType currency, long cost)
    {
        if (cost < 0 || cost > (currency == CurrencyType.Gem ? Gems : Gold))
            return false;
        if (currency == CurrencyType.Gem && cost > 0)
            CountRarePayment();
        ModifyCurrency(-(int)cost, currency);
        return true;
    }

    public static void RefreshCurrencyUI()
    {
        SaveSoon();
        OnCurrencyChange?.Invoke();
    }

    static int Add(int balance, int amount) => (int)Math.Clamp((long)balance + amount, int.MinValue, int.MaxValue);

    /// <summary>A timestamp further in the future than this was written while the clock was wrong.</summary>
    const int ToleratedSecondsAhead = 100;

    public static event Action? OnEnergyChange;

    public static int MaxEnergy => DefManager.mapModeFile.maxPlayerEnergy + Data.additionalMaxEnergy;

    public static float EnergyRatio => (float)Energy / MaxEnergy;

    static int RegenTime => Math.Max(1, DefManager.mapModeFile.energyRegenTime);

    static int SecondsSinceStamp => (int)Math.Clamp((long)ServerManager.CurrentUnixTime - Data.energyUnixStamp, int.MinValue, int.MaxValue);

    /// <summary>The current energy. Reading it first adds what has regenerated since the last time.</summary>
    public static int Energy
    {
        get
        {
            var data = Data;
            var elapsed = SecondsSinceStamp;
            if (data.energyUnixStamp < 0 || elapsed < -ToleratedSecondsAhead)
                data.energyUnixStamp = ServerManager.CurrentUnixTime;
            var grown = Math.Max(0, elapsed / RegenTime);
            if (grown >= 1 && data.energy < MaxEnergy)
            {
                KeepProgressToNextPoint();
                data.energy = (int)Math.Clamp((long)data.energy + grown, 0, MaxEnergy);
                SavePlayerData(toCloud: false);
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

    public static int SecondsUntilFullEnergy => (int)GetNextEnergyTime(out _).TotalSeconds + RegenTime * Math.Max(0, MaxEnergy - Energy - 1);

    /// <summary>Changes the energy. Energy above the maximum is spent first and doesn't stop regeneration.</summary>
    public static void ModifyEnergy(int amount, bool canGoOverCap)
    {
        var data = Data;
        var before = Energy;
        if (amount < 0 && data.overCapEnergy >= 1)
        {
            data.overCapEnergy += amount;
            if (data.overCapEnergy >= 0)
            {
                SavePlayerData(toCloud: false);
                return;
            }
            amount = data.overCapEnergy;
            data.overCapEnergy = 0;
        }
        var now = Energy;
        var stored = (long)now - data.overCapEnergy + amount;
        if (amount >= 1 && canGoOverCap && (long)now + amount >= MaxEnergy)
        {
            data.overCapEnergy = (int)Math.Min((long)now + amount - MaxEnergy, int.MaxValue - MaxEnergy);
            stored = MaxEnergy;
        }
        data.energy = (int)Math.Clamp(stored, 0, MaxEnergy);
        if (now < MaxEnergy)
            KeepProgressToNextPoint();
        else
            data.energyUnixStamp = ServerManager.CurrentUnixTime;
        if (Energy != before)
            OnEnergyChange?.Invoke();
        SavePlayerData(toCloud: false);
    }

    /// <summary>Raises the maximum permanently and refills the energy, unless the player already has more than the new maximum.</summary>
    public static void RaiseMaxEnergy(int amount)
    {
        Data.additionalMaxEnergy += amount;
        if (Data.overCapEnergy < 1)
            ModifyEnergy(MaxEnergy, false);
    }

    static void KeepProgressToNextPoint() => Data.energyUnixStamp = ServerManager.CurrentUnixTime + (int)GetNextEnergyTime(out _).TotalSeconds - RegenTime;
}

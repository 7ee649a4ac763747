namespace Emberway;

public static partial class PlayerManager
{
    static int _gold;
    static int _gems;

    /// <summary>Whoever shows a balance redraws it.</summary>
    public static event Action? OnCurrencyChange;

    public static int Gold => _gold;

    public static int Gems => _gems;

    public static long GetMaxGoldAmount() => DefManager.globalPlayerDataFile.maxGold;

    public static bool IsGoldMaxed() => _gold >= GetMaxGoldAmount();

    public static bool AddingAmountWillExceedWallet(long amount) => _gold + amount > GetMaxGoldAmount();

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

    /// <summary>Sounds like what was spent; gems drown out gold.</summary>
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

    public static void RefreshCurrencyUI()
    {
        SaveSoon();
        OnCurrencyChange?.Invoke();
    }

    static int Add(int balance, int amount) => (int)Math.Clamp((long)balance + amount, int.MinValue, int.MaxValue);
}

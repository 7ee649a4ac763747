namespace Emberway;

public sealed partial class SpecialEventCompletion
{
    /// <summary>Takes it in full; what may still be earned shrinks when it was earned.</summary>
    public void Earn(int amount, bool counts)
    {
        currency += amount;
        if (Game.currentStats is { } run)
            run.specialCurrencyEarned += amount;
        if (!counts || earnableCurrency <= 0)
            return;
        if (earnableCurrency < amount)
            OrvMetrics.specialEvent.reachedEarningCap.Add(1);
        earnableCurrency = Math.Max(0, earnableCurrency - amount);
    }
}

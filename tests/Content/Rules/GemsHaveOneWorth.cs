namespace Emberway.Tests.Content.Rules;

/// <summary>Gear that costs gems is as expensive as the gold that it would cost.</summary>
public sealed class GemsHaveOneWorth : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var (ofGear, ofGold) = (DefManager.GetGlobalGearValues().costValues.goldPerGem, DefManager.iapShopData.goldToGemRatio);
        if (MathF.Abs(ofGear * ofGold - 1) > 0.01f)
            yield return $"a gem buys gear for {ofGear} gold, and {1 / ofGold} gold";
    }
}

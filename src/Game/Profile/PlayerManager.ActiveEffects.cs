namespace Emberway;

public static partial class PlayerManager
{
    /// <summary>What works on the hero now and is meant to be seen: of each type the one that lasts longest.</summary>
    public static List<IActiveEffect> GetActiveEffects() => Game.player.Exists()
        ? [.. Game.player.GetAllStatusEffects().Values.Where(ofType => ofType is [{ def.showInUi: true }, ..]).Select(ofType => ofType.MaxBy(effect => effect.currentDuration)!)]
        : [];
}

namespace Emberway;

/// <summary>A relic that one class has collected.</summary>
public sealed class RelicInst
{
    public int defId;
    public int level;
    public bool isNew;

    public Relic? Def => DefManager.GetRelicDef(defId);

    /// <summary>Relics that no longer exist in the content can't gain levels.</summary>
    public bool isMaxed => level >= (Def?.maxLevel ?? 0);

    public string CurrentBonus => Def?.Total(level) ?? "";
}

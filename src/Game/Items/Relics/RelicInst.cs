namespace Emberway;

/// <summary>A relic that one class has collected.</summary>
public sealed class RelicInst
{
    public int defId;
    public int level;
    public bool isNew;

    public Relic? Def => DefManager.GetRelicDef(defId);

    /// <summary>One that the content no longer knows can't grow any more.</summary>
    public bool isMaxed => level >= (Def?.maxLevel ?? 0);

    public string CurrentBonus => Def?.Total(level) ?? "";
}

namespace Emberway;

public sealed partial class RelicInst
{
    public Relic? Def => DefManager.GetRelicDef(defId);

    /// <summary>One that the content no longer knows can't grow any more.</summary>
    public bool isMaxed => level >= (Def?.maxLevel ?? 0);

    public string CurrentBonus => Def?.Total(level) ?? "";
}

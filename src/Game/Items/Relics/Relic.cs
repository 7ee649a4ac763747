namespace Emberway;

public class Relic : OrvDefinition
{
    public int tier;
    public int weight;
    public int maxLevel;
    public Attrib attrib;
    public float value;
    public int group;

    public string Name => Game.TEXT($"relic_name_{id}");

    public string Desc => DescOf(1);

    /// <summary>What that many levels of the relic give.</summary>
    public string DescOf(int levels) => Game.TEXT($"relic_desc_{id}").Replace("{0}", Format(value * levels));

    public string Icon => $"Relics/relic_icon_{id}";

    /// <summary>The current class's total bonus from the relic; for a relic that it doesn't have, the bonus of the first one.</summary>
    public string TotalDesc => Total(PlayerManager.CurrentClassInst?.GetRelicInstance(id)?.level ?? 1);

    public string Total(int level) => Game.TEXT("ui_common_total").Replace("{VALUE}", Format(value * level));

    string Format(float amount) => AttribAdditions.GetAttribValueString(attrib, amount, null, wrap: true, plus: false);

    public static string GetGroupName(int group) => group < 0 ? "" : Game.TEXT($"relic_group_name_{group}");

    public static string GetGroupDesc(int group) => group < 0 ? "" : Game.TEXT($"relic_group_desc_{group}");

    public Relic Clone() => (Relic)MemberwiseClone();
}

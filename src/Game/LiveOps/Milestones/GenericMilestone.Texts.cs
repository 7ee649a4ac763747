namespace Emberway;

public partial class GenericMilestone
{
    /// <summary>A line for each bonus.</summary>
    public string Desc => string.Join('\n', bonuses.Select(bonus =>
        $"{bonus.attribute.LocalizedNameEX()}: {AttribAdditions.GetAttribValueString(bonus.attribute, bonus.amount, null, true, true)}"));
}

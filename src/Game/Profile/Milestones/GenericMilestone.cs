namespace Emberway;

public class GenericMilestone : OrvDefinition
{
    public int requirement;
    public GenericMilestone.Type type;
    public AttribBonus[] bonuses = [];

    /// <summary>The bonuses, one per line.</summary>
    public string Desc =>
        string.Join(
            '\n',
            bonuses.Select(bonus =>
                LocalizationManager.NameAndValue(
                    bonus.attribute.LocalizedNameEX(),
                    AttribAdditions.GetAttribValueString(bonus.attribute, bonus.amount, null, wrap: true, plus: true)
                )
            )
        );

    public enum Type
    {
        Gear = 0,
        Ability = 1,
    }
}

namespace Emberway;

/// <summary>Skills that do more than raise numbers.</summary>
public partial class SkillDef
{
    public const int OVERCHARGE_DEF_ID = 21;
    public const int SHIELD_LINGER_DEF_ID = 22;
    public const int EXTEND_COMBO_DEF_ID = 30;
    public const int FIGHTING_SPIRIT_DEF_ID = 35;
    public const int REVITALIZE_DEF_ID = 38;
}

namespace Emberway;

public class SkillDef : OrvDefinition
{
    public BonusAttribute[] bonusAttribs = [];
    public int costPerLevel = 1;

    // Ids of skills that the code treats specially.

    public const int OVERCHARGE_DEF_ID = 21;
    public const int SHIELD_LINGER_DEF_ID = 22;
    public const int EXTEND_COMBO_DEF_ID = 30;
    public const int FIGHTING_SPIRIT_DEF_ID = 35;
    public const int REVITALIZE_DEF_ID = 38;

    public string Sprite => $"Skills/skill_icon_{id}";

    public string LocalizedName => Game.TEXT($"skill_name_{id}");

    public bool HasAttribute(Attrib attrib) => Array.Exists(bonusAttribs, bonus => bonus.attribute == attrib);

    /// <summary>The description with the values of the hero's own skill, or of level 1 for a skill that isn't learnt.</summary>
    public string LocalizedDesc
    {
        get
        {
            var level = Game.player.OrNone()?.GetSkill(id)?.level ?? 1;
            var text = Game.TEXT($"skill_desc_{id}");
            foreach (var (index, bonus) in bonusAttribs.Index().Where(entry => entry.Item.value != 0))
                text = text.Replace(
                    $"{{{index}}}",
                    AttribAdditions.GetAttribValueString(bonus.attribute, bonus.value + bonus.growth * Math.Max(level - 1, 0), null, wrap: true, plus: false)
                );
            return text;
        }
    }

    /// <summary>The text for the skill's next level.</summary>
    public string NextDesc =>
        Array.Find(bonusAttribs, bonus => bonus.value != 0) is { } first
            ? Game.TEXT("ui_common_next").Replace("{VALUE}", AttribAdditions.GetAttribValueString(first.attribute, first.growth, null, wrap: true, plus: true))
            : Game.TEXT("ui_common_next");
}

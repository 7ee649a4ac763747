/*
 * Builds the display strings and the icon path of a skill from its id, and puts the bonus numbers
 * into the translated text. Game.TEXT is called on each read, so nothing is cached here.
 */
namespace Emberway;

public partial class SkillDef
{
    public string Sprite => $"Skills/skill_icon_{id}";

    public string LocalizedName => Game.TEXT($"skill_name_{id}");

    public bool HasAttribute(Attrib attrib) => Array.Exists(bonusAttribs, bonus => bonus.attribute == attrib);

    /// <summary>With the numbers of the hero's own skill, or of level 1 when he has none.</summary>
    public string LocalizedDesc
    {
        get
        {
            var level = Game.player.OrNone()?.GetSkill(id)?.level ?? 1;
            var text = Game.TEXT($"skill_desc_{id}");
            // The placeholder number is the bonus's place in bonusAttribs, counted before zero
            // values are skipped. Value 10 with growth 2 at level 3 shows 14; level 0 reads like
            // level 1.
            foreach (var (index, bonus) in bonusAttribs.Index().Where(entry => entry.Item.value != 0))
                text = text.Replace($"{{{index}}}", AttribAdditions.GetAttribValueString(bonus.attribute, bonus.value + bonus.growth * Math.Max(level - 1, 0), null, true, false));
            return text;
        }
    }

    /// <summary>What the next level adds.</summary>
    public string NextDesc => Array.Find(bonusAttribs, bonus => bonus.value != 0) is { } first
        ? Game.TEXT("ui_common_next").Replace("{VALUE}", AttribAdditions.GetAttribValueString(first.attribute, first.growth, null, true, true))
        : Game.TEXT("ui_common_next");
}

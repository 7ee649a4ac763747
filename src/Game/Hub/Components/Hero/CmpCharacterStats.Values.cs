/*
 * Writes the attribute numbers of the panel, either as plain totals or as the change that a piece
 * of gear would bring. RefreshStats chooses between Compare and ShowPlain; both put health and
 * ability points into their own labels and the rest into Stats, where entry i belongs to
 * Game.displayAttribs[i]. Initialize must have filled Stats first, or only those two labels are
 * written.
 */
namespace Emberway;

public sealed partial class CmpCharacterStats
{
    /// <param name="slot">What lies in it is compared with what he wears, if it is gear that he can wear.</param>
    public void RefreshStats(CmpInventorySlot? slot)
    {
        // No slot, an empty slot, a thing that isn't gear and gear of a subtype he can't wear lead
        // to plain totals.
        if (slot?.data is GearInstance gear && CharacterClassInst.CanEquipGearSubtype(gear.GearDef.subtype))
            Compare(gear);
        else
            ShowPlain(Game.player.attributes);
    }

    void Compare(GearInstance gear)
    {
        var current = Game.player.RefreshAttributes();
        // Read as positive where the other gear would raise the attribute, and as negative where
        // it would lower it.
        var delta = Game.player.GetPlayerAttributesWithOtherGear(gear).AttributeChange(current);
        UpdateStatLabelWithDelta(Attrib.Health, current, delta, HpLabel_UILabel, HpLabel_OrvLabel, HPminiIcon_UISprite);
        UpdateStatLabelWithDelta(Attrib.AbilityPoints, current, delta, ApLabel_UILabel, ApLabel_OrvLabel, APminiIcon_UISprite);
        for (var i = 0; i < Stats.Length; i++)
        {
            var shown = Game.displayAttribs[i];
            // The change is rounded before the case is chosen: 0.4 counts as none and shows the
            // total without an arrow, 2.6 gives "+3", and -2.6 gives "-3", whose sign comes with
            // the number.
            var (text, arrow) = Change((Attrib)shown, current, delta);
            Stats[i].SetProperties(ShortName(shown), text, arrow, current.GetAttributeTimeBuffed((Attrib)shown));
        }
    }

    void ShowPlain(Attributes current)
    {
        UpdateStatLabel(Attrib.Health, current, HpLabel_UILabel, HpLabel_OrvLabel, HPminiIcon_UISprite);
        UpdateStatLabel(Attrib.AbilityPoints, current, ApLabel_UILabel, ApLabel_OrvLabel, APminiIcon_UISprite);
        for (var i = 0; i < Stats.Length; i++)
        {
            var shown = Game.displayAttribs[i];
            Stats[i].SetProperties(ShortName(shown), Total((Attrib)shown, current), "", current.GetAttributeTimeBuffed((Attrib)shown));
        }
    }

    /// <summary>
    /// The text key holds the member's name in lower case, so renaming a DisplayAttrib member asks
    /// for another key.
    /// </summary>
    static string ShortName(DisplayAttrib attribute) => Game.TEXT($"ui_common_{attribute.ToString().ToLowerInvariant()}");

    /// <summary>
    /// MathF.Round takes halves to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    static string Total(Attrib attribute, Attributes set) => $"{(int)MathF.Round(set.GetAttributeValue(attribute))}";

    /// <summary>What changes shows the change, whatever else its total.</summary>
    static (string Text, string Arrow) Change(Attrib attribute, Attributes current, Attributes delta) => (int)MathF.Round(delta.GetAttributeValue(attribute)) switch
    {
        0 => (Total(attribute, current), ""),
        > 0 and var more => ($"+{more}", CmpStat.Increase),
        var less => ($"{less}", CmpStat.Decrease),
    };

    public static void UpdateStatLabelWithDelta(Attrib attribute, Attributes current, Attributes delta, UILabel label, OrvLabel style, UISprite miniArrow)
    {
        (label.Text, miniArrow.Sprite) = Change(attribute, current, delta);
        // Colour and stroke follow the arrow, so the sprite must be set before this. A sprite that
        // is neither arrow gives white on black.
        style.SetColorAndStroke(
            miniArrow.Sprite switch { CmpStat.Increase => UILabelColorType.Green, CmpStat.Decrease => UILabelColorType.Red, _ => UILabelColorType.White },
            miniArrow.Sprite switch { CmpStat.Increase => UILabelStrokeType.DarkGreen, CmpStat.Decrease => UILabelStrokeType.Red, _ => UILabelStrokeType.Black });
    }

    public static void UpdateStatLabel(Attrib attribute, Attributes current, UILabel label, OrvLabel style, UISprite miniArrow)
    {
        (label.Text, miniArrow.Sprite) = (Total(attribute, current), "");
        // Takes back the green or red that an earlier comparison may have left.
        style.SetColorAndStroke(UILabelColorType.White, UILabelStrokeType.Black);
    }
}

/*
 * Fills the details window, starting from SetUIInfoDetails. Attributes are refreshed first, then
 * come the name, the upgrade bar and the attack or defence numbers. The comparison arrows come
 * last, because their visibility and position depend on the labels and icon set before. The
 * references that are checked for null are optional, so windows with fewer elements can use the
 * same code.
 */
namespace Emberway;

/// <summary>The details window of a piece of gear, with arrows for the comparison with the equipped piece.</summary>
public partial class GearInstance
{
    /// <summary>
    /// How far an arrow travels, and also how much lower it starts when it stands directly beside
    /// the number.
    /// </summary>
    const float ArrowLift = 1.5f;
    const float DpsArrowX = 75;

    public void SetUIInfoDetails(UIDetailsRefs refs, CharacterClassInst classInst)
    {
        // Must come first: Rounded and Compare read attributes, which is null until the first
        // refresh.
        RefreshAttribs();
        if (refs.attackTypeIcon is not null)
            refs.attackTypeIcon.Alpha = 1;
        SetNameFrameIconDesc(refs);
        ShowUpgrades(refs);
        if (GearDef.type == GearType.Weapon)
            SetWeaponAtkDpsAndType(refs);
        else
            ShowDefense(refs);
        // The attack arrow decides for both: without it, the DPS arrow isn't updated either.
        if (refs.attackArrowSprite is not null)
            Compare(refs, classInst);
    }

    /// <summary>The attributes that an accessory gives its wearer, one per line.</summary>
    public string Gifts =>
        string.Join(
            '\n',
            GearDef
                .attribs.Where(entry => entry.value != 0)
                .Select(entry =>
                    $"{entry.attribute.LocalizedNameEX()} {AttribAdditions.GetAttribValueString(entry.attribute, entry.value, null, wrap: true, plus: true)}"
                )
        );

    /// <summary>
    /// The name's colour and stroke follow the rarity, while the icon and frame come from the
    /// definition.
    /// </summary>
    public void SetNameFrameIconDesc(UIDetailsRefs refs)
    {
        UIDetailsRefs.Write(refs.nameLabel, GetLootDropName());
        refs.nameOrvLabel?.SetColorAndStroke(GetLootDropNameColorType(), GetLootDropNameStrokeType());
        UIDetailsRefs.Show(refs.icon, GetIconSpriteName());
        UIDetailsRefs.Show(refs.frame, GetFrameIconSpriteName());
        var kind = GearDef.SubtypeString;
        // The subtype turns red when it can't be equipped; the check is static and doesn't use the
        // window's character.
        if (!CharacterClassInst.CanEquipGearSubtype(GearDef.subtype))
            kind = Colors.WrapInHexColor(kind, Colors.HEX_RedCantUse);
        UIDetailsRefs.Write(
            refs.descLineOne,
            Game.TEXT("ui_gear_details_gear_description").Replace("{RARITY}", RarityString).Replace("{LEVEL}", level.ToString()).Replace("{GEARTYPE}", kind)
        );
        // Clears the second line so that text from a piece shown earlier can't remain.
        UIDetailsRefs.ClearLabel(refs.descLineTwo);
        refs.icon?.MakePixelPerfect();
    }

    void ShowUpgrades(UIDetailsRefs refs)
    {
        if (refs.upgradeVal is null)
            return;
        refs.upgradeVal.Text = $"{upgradeLevel}/{MostUpgrades}";
        // The cast prevents integer division: 3 of 5 upgrades fill 0.6 of the bar. Pieces without
        // upgrades get 0 instead of a division by zero.
        if (refs.upgradeFill is not null)
            refs.upgradeFill.FillAmount = MostUpgrades == 0 ? 0 : (float)upgradeLevel / MostUpgrades;
    }

    /// <summary>
    /// Accessories get empty texts here, and PointArrow relies on that to hide their arrows.
    /// </summary>
    void ShowDefense(UIDetailsRefs refs)
    {
        HideElementalIcon(refs);
        var protects = GearDef.type is GearType.Armor or GearType.Helmet;
        UIDetailsRefs.Write(refs.atkAmount, protects ? Rounded(Attrib.Defense).ToCommaString() : "");
        UIDetailsRefs.Write(refs.atkLabel, protects ? Game.TEXT("ui_common_def") : "");
        UIDetailsRefs.ClearLabel(refs.dpsLabel);
        UIDetailsRefs.ClearLabel(refs.dpsAmount);
    }

    public static void HideElementalIcon(UIDetailsRefs refs) => UIDetailsRefs.ShowOrHide(refs.attackTypeIcon, "");

    public void SetWeaponAtkDpsAndType(UIDetailsRefs refs)
    {
        var damage = Rounded(Attrib.Damage);
        UIDetailsRefs.Write(refs.atkLabel, Game.TEXT("ui_common_atk"));
        UIDetailsRefs.Write(refs.atkAmount, damage.ToCommaString());
        // Physical damage has no icon; the empty name hides it.
        UIDetailsRefs.ShowOrHide(refs.attackTypeIcon, GearDef.attackElement == DamageElement.Physical ? "" : GearDef.DamageSubtypeIcon);
        // Places the icon at the right end of the number, so it has to run after the amount is
        // written: PrintedSize depends on the text.
        if (refs is { attackTypeIcon: { } icon, atkAmount: { } amount })
            icon.Transform.LocalPosition = icon.Transform.LocalPosition with { X = amount.Transform.LocalPosition.X + amount.PrintedSize.X };
        UIDetailsRefs.Write(refs.dpsLabel, Game.TEXT("ui_common_dps"));
        // The same number as in the bag: what the hero does with the weapon.
        UIDetailsRefs.Write(refs.dpsAmount, ((int)MathF.Round(DpsOf(this))).ToCommaString());
    }

    /// <summary>
    /// Accessories also fall into the weapon case, but no arrow appears for them because
    /// ShowDefense left their amounts empty.
    /// </summary>
    void Compare(UIDetailsRefs refs, CharacterClassInst classInst)
    {
        var (worn, attribute) = GearDef.type switch
        {
            GearType.Armor => (classInst.GetArmor(), Attrib.Defense),
            GearType.Helmet => (classInst.GetHelmet(), Attrib.Defense),
            _ => (classInst.GetWeapon(), Attrib.Damage),
        };
        // The worn piece may not have calculated its attributes yet, and they are read on the next
        // line.
        worn?.RefreshAttribs();
        // An empty slot counts as 0, so any positive value points up. The attribute values are
        // compared, not the rounded numbers on screen.
        var strength = attributes!.GetAttributeValue(attribute).CompareTo(worn?.attributes!.GetAttributeValue(attribute) ?? 0);
        var speed = DpsOf(this).CompareTo(worn is null ? 0 : DpsOf(worn));
        PointArrow(refs.attackArrowSprite, refs.attackArrowTween, refs.atkAmount, strength, AttackArrowStart(refs));
        // Keeps the label's height but uses a fixed X, so the arrow doesn't move with the length
        // of the number.
        PointArrow(refs.dpsArrowSprite, refs.dpsArrowTween, refs.dpsAmount, speed, (refs.dpsAmount?.Transform.LocalPosition ?? default) with { X = DpsArrowX });
    }

    /// <summary>
    /// Without a hero both sides of the comparison are 0, which hides the DPS arrow.
    /// </summary>
    static float DpsOf(GearInstance gear) => Game.player.OrNone()?.GetDPSWith(gear) ?? 0;

    /// <summary>
    /// With a visible element icon the arrow starts 3 units to its right. Otherwise it starts 5
    /// units after the number and 1.5 lower, so an upward move ends level with the number.
    /// </summary>
    static Vector3 AttackArrowStart(UIDetailsRefs refs)
    {
        if (refs.attackTypeIcon is { Sprite: not "" } icon)
            return icon.Transform.LocalPosition + new Vector3(icon.Width + 3, 0, 0);
        return refs.atkAmount is { } amount ? amount.Transform.LocalPosition + new Vector3(amount.PrintedSize.X + 5, -ArrowLift, 0) : default;
    }

    /// <summary>Shows an arrow that moves up or down like the change. There is none next to an empty value.</summary>
    static void PointArrow(UISprite? arrow, TweenPosition? tween, UILabel? amount, int change, Vector3 start)
    {
        UIDetailsRefs.ShowOrHide(
            arrow,
            amount is not { Text: not "" } || change == 0 ? ""
                : change > 0 ? "icon_attr_increase"
                : "icon_attr_decrease"
        );
        if (tween is null)
            return;
        (tween.From, tween.To) = (start, start + new Vector3(0, change > 0 ? ArrowLift : -ArrowLift, 0));
        tween.Curve = Game.Def.curves.playerStatArrow;
        // Resetting after setting the ends makes the movement start from the new position, even if
        // the tween has already played.
        tween.ResetToBeginning();
        tween.PlayForward();
    }
}

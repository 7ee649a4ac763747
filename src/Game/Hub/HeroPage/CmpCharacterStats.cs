namespace Emberway;

/// <summary>The hero's attributes. For a selected piece of gear it shows the changes if it were equipped.</summary>
public sealed class CmpCharacterStats : OrvCmp
{
    public const string CMP_NAME = "CmpCharacterStats";

    const int RowsAGrid = 5;

    OrvButton HeroStatsButton_OrvButton = null!;
    OrvButton HeroButton_OrvButton = null!;
    UITexture HeroIcon_UITexture = null!;
    UILabel HpLabel_UILabel = null!;
    OrvLabel HpLabel_OrvLabel = null!;
    UISprite HPminiIcon_UISprite = null!;
    UILabel ApLabel_UILabel = null!;
    OrvLabel ApLabel_OrvLabel = null!;
    UISprite APminiIcon_UISprite = null!;
    UILabel HINFOClassName_UILabel = null!;
    UILabel HINFOClassLv_UILabel = null!;
    UISprite ClassIcon_UISprite = null!;
    OrvUIAnim new_Class_Icon_OrvUIAnim = null!;
    UIGrid GridStatsLeft_UIGrid = null!;
    UIGrid GridStatsRight_UIGrid = null!;
    TweenPosition? _hpMiniIconTween;
    TweenPosition? _apMiniIconTween;
    int depthOffset;

    public CmpStat[] Stats = [];

    /// <param name="showCharacterSelect">Shows the button to the classes, whose action the owner sets.</param>
    /// <param name="showStatPopup">A tap opens the descriptions of all attributes.</param>
    public static CmpCharacterStats Spawn(Transform parent, bool showCharacterSelect, bool showStatPopup)
    {
        var panel = UIComponents.ObjFromTemplate<CmpCharacterStats>(CMP_NAME, parent)!;
        panel.Initialize(showCharacterSelect, showStatPopup);
        return panel;
    }

    public void Initialize(bool showCharacterSelect, bool showStatPopup)
    {
        HeroButton_OrvButton.Object.SetActive(showCharacterSelect);
        HeroButton_OrvButton.clickCallback = null;
        HeroStatsButton_OrvButton.clickCallback = showStatPopup ? ShowAttributes : null;
        HeroIcon_UITexture.Source = Game.displayCamera.Target;
        _hpMiniIconTween ??= UI.AddTweenFromTo(HPminiIcon_UISprite.Object, new Vector2(-20, -16), new Vector2(-20, -19), UI.curves.playerStatArrow);
        _apMiniIconTween ??= UI.AddTweenFromTo(APminiIcon_UISprite.Object, new Vector2(-20, -25), new Vector2(-20, -28), UI.curves.playerStatArrow);
        CheckForNewClasses();
        if (Stats.Length > 0)
            return;
        Stats = [.. Game.displayAttribs.Select((_, i) => CmpStat.Spawn((i < RowsAGrid ? GridStatsLeft_UIGrid : GridStatsRight_UIGrid).Transform))];
        GridStatsLeft_UIGrid.Reposition();
        GridStatsRight_UIGrid.Reposition();
    }

    static void ShowAttributes()
    {
        UI.ShowSubScreen(UISubType.SubScreenAttributes);
    }

    public void Refresh()
    {
        HINFOClassName_UILabel.Text = PlayerManager.PlayerClassNameString;
        HINFOClassLv_UILabel.Text = PlayerManager.PlayerLevelString;
        ClassIcon_UISprite.Sprite = GetMiniIconName();
    }

    public static string GetMiniIconName() => PlayerManager.CurrentCharacterClass.IconName() + "_sm";

    /// <summary>Updates the badge on the button to the classes.</summary>
    public bool CheckForNewClasses()
    {
        var isNew = PlayerManager.AnyNewClasses();
        new_Class_Icon_OrvUIAnim.Object.SetActive(isNew);
        return isNew;
    }

    /// <summary>Increases the depth for views above the panel's usual depth. The next use of the panel resets it.</summary>
    public void AddDepthOffsetToComponents(int offset)
    {
        depthOffset += offset;
        foreach (var widget in gameObject.GetAllInChildren<UIWidget>())
            widget.Depth += offset;
    }

    public override void Destroy()
    {
        base.Destroy();
        AddDepthOffsetToComponents(-depthOffset);
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    /// <param name="slot">Its content is compared with the equipped gear, if the hero can equip it.</param>
    public void RefreshStats(CmpInventorySlot? slot)
    {
        if (slot?.data is GearInstance gear && CharacterClassInst.CanEquipGearSubtype(gear.GearDef.subtype))
            Compare(gear);
        else
            ShowPlain(Game.player.attributes);
    }

    void Compare(GearInstance gear)
    {
        var current = Game.player.RefreshAttributes();
        var delta = Game.player.GetPlayerAttributesWithOtherGear(gear).AttributeChange(current);
        UpdateStatLabelWithDelta(Attrib.Health, current, delta, HpLabel_UILabel, HpLabel_OrvLabel, HPminiIcon_UISprite);
        UpdateStatLabelWithDelta(Attrib.AbilityPoints, current, delta, ApLabel_UILabel, ApLabel_OrvLabel, APminiIcon_UISprite);
        for (var i = 0; i < Stats.Length; i++)
        {
            var shown = Game.displayAttribs[i];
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

    public static string ShortName(DisplayAttrib attribute) => Game.TEXT($"ui_common_{attribute.ToString().ToLowerInvariant()}");

    /// <summary>Rounds halves up, like all other displays of the hero's attributes.</summary>
    static string Total(Attrib attribute, Attributes set) =>
        ((int)MathF.Round(set.GetAttributeValue(attribute), MidpointRounding.AwayFromZero)).ToCommaString();

    /// <summary>A changed attribute shows the change, all others their total.</summary>
    static (string Text, string Arrow) Change(Attrib attribute, Attributes current, Attributes delta) =>
        (int)MathF.Round(delta.GetAttributeValue(attribute)) switch
        {
            0 => (Total(attribute, current), ""),
            > 0 and var more => ("+" + more.ToCommaString(), CmpStat.Increase),
            var less => (less.ToCommaString(), CmpStat.Decrease),
        };

    public static void UpdateStatLabelWithDelta(Attrib attribute, Attributes current, Attributes delta, UILabel label, OrvLabel style, UISprite miniArrow)
    {
        (label.Text, miniArrow.Sprite) = Change(attribute, current, delta);
        style.SetColorAndStroke(
            miniArrow.Sprite switch
            {
                CmpStat.Increase => UILabelColorType.Green,
                CmpStat.Decrease => UILabelColorType.Red,
                _ => UILabelColorType.White,
            },
            miniArrow.Sprite switch
            {
                CmpStat.Increase => UILabelStrokeType.DarkGreen,
                CmpStat.Decrease => UILabelStrokeType.Red,
                _ => UILabelStrokeType.Black,
            }
        );
    }

    public static void UpdateStatLabel(Attrib attribute, Attributes current, UILabel label, OrvLabel style, UISprite miniArrow)
    {
        (label.Text, miniArrow.Sprite) = (Total(attribute, current), "");
        style.SetColorAndStroke(UILabelColorType.White, UILabelStrokeType.Black);
    }
}

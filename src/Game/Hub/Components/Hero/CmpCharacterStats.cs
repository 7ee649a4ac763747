/*
 * Sets up the hero's panel: portrait, class, level, the badge for new classes and two grids of
 * attribute rows. Spawn takes a panel from its template and runs Initialize, which is written to
 * run again on a panel that already has its rows and tweens. It doesn't fill in the class or the
 * numbers: that takes Refresh and RefreshStats. Destroy puts the depths back before the panel
 * returns to the pool.
 */
namespace Emberway;

/// <summary>The hero in numbers. With a piece of gear it tells what would change if he put it on.</summary>
public sealed partial class CmpCharacterStats : OrvCmp
{
    public const string CMP_NAME = "CmpCharacterStats";

    /// <summary>
    /// Rows 0 to 4 go to the left grid and those from 5 on to the right.
    /// </summary>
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
    /// <summary>
    /// The sum of the offsets added in this use, which Destroy needs to take them back.
    /// </summary>
    int depthOffset;

    public CmpStat[] Stats = [];

    /// <param name="showCharacterSelect">Its owner says what the button does.</param>
    /// <param name="showStatPopup">A touch tells about every attribute.</param>
    public static CmpCharacterStats Spawn(Transform parent, bool showCharacterSelect, bool showStatPopup)
    {
        var panel = UIComponents.ObjFromTemplate<CmpCharacterStats>(CMP_NAME, parent)!;
        panel.Initialize(showCharacterSelect, showStatPopup);
        return panel;
    }

    public void Initialize(bool showCharacterSelect, bool showStatPopup)
    {
        HeroButton_OrvButton.Object.SetActive(showCharacterSelect);
        // Drops the callback of an earlier use; the owner has to set its own after this.
        HeroButton_OrvButton.clickCallback = null;
        HeroStatsButton_OrvButton.clickCallback = showStatPopup ? ShowAttributes : null;
        HeroIcon_UITexture.Source = Game.displayCamera.Target;
        // A panel used again keeps its tweens; without ??= each use would add another to the same
        // icon.
        _hpMiniIconTween ??= UI.AddTweenFromTo(HPminiIcon_UISprite.Object, new Vector2(-20, -16), new Vector2(-20, -19), UI.curves.playerStatArrow);
        _apMiniIconTween ??= UI.AddTweenFromTo(APminiIcon_UISprite.Object, new Vector2(-20, -25), new Vector2(-20, -28), UI.curves.playerStatArrow);
        CheckForNewClasses();
        // The rows stay with the panel between uses. Whatever must happen at each use has to stand
        // above this return.
        if (Stats.Length > 0)
            return;
        Stats = [.. Game.displayAttribs.Select((_, i) => CmpStat.Spawn((i < RowsAGrid ? GridStatsLeft_UIGrid : GridStatsRight_UIGrid).Transform))];
        // The grids can place their rows only once these have been spawned.
        GridStatsLeft_UIGrid.Reposition();
        GridStatsRight_UIGrid.Reposition();
    }

    static void ShowAttributes()
    {
        // Where the attributes have no sub-screen of their own, the general popup takes its place.
        if (UI.HasView(UISubType.SubScreenAttributes, UIType.SubScreen))
            UI.ShowSubScreen(UISubType.SubScreenAttributes);
        else
            UI.ShowMoreInfoPopup();
    }

    public void Refresh()
    {
        HINFOClassName_UILabel.Text = PlayerManager.PlayerClassNameString;
        HINFOClassLv_UILabel.Text = PlayerManager.PlayerLevelString;
        ClassIcon_UISprite.Sprite = GetMiniIconName();
    }

    public static string GetMiniIconName() => PlayerManager.CurrentCharacterClass.IconName() + "_sm";

    /// <summary>The badge on the button that leads to the classes.</summary>
    public bool CheckForNewClasses()
    {
        var isNew = PlayerManager.AnyNewClasses();
        new_Class_Icon_OrvUIAnim.Object.SetActive(isNew);
        return isNew;
    }

    /// <summary>For views that lie over the panel's usual depth. It goes with the panel's next use.</summary>
    public void AddDepthOffsetToComponents(int offset)
    {
        // Offsets add up: 10 and then 5 make 15, and Destroy's call with -15 brings the field back
        // to 0.
        depthOffset += offset;
        foreach (var widget in gameObject.GetAllInChildren<UIWidget>())
            widget.Depth += offset;
    }

    public override void Destroy()
    {
        base.Destroy();
        // This must come before Despawn, or the next user of the panel would get it with raised
        // depths.
        AddDepthOffsetToComponents(-depthOffset);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}

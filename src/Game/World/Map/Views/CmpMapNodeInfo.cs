using Emberway.Utils;

namespace Emberway;

/// <summary>Information about an area of the older map, with the choice of difficulty. The window grows from the touched place.</summary>
public sealed class CmpMapNodeInfo : OrvCmp
{
    public const string CMP_NAME = "CmpMapNodeInfo";

    const float MoveTime = 0.3f;
    const float DimAlpha = 0.8f;
    const float SmallSize = 0.2f;

    readonly List<CmpDifficultyButton> cmps = [];

    UISprite BGDim_UISprite = null!;
    OrvButton BGDim_OrvButton = null!;
    Transform Window_T = null!;
    UISprite AreaIcon_UISprite = null!;
    UILabel AreaName_UILabel = null!;
    UILabel AreaDesc_UILabel = null!;
    UILabel UseEffectReq_UILabel = null!;
    Transform UseEffect_T = null!;
    UIGrid Grid_UIGrid = null!;
    Transform Grid_T = null!;
    OrvButton Close_OrvButton = null!;
    Transform Spinner_T = null!;
    MapZoneArea area = null!;
    MapZoneDef zone = null!;
    Vector2 startLocalPos;

    public static CmpMapNodeInfo Spawn(Transform parent)
    {
        var panel = UIComponents.ObjFromTemplate<CmpMapNodeInfo>(CMP_NAME, parent)!;
        UI.SetMaxDimensions(panel.BGDim_UISprite);
        panel.gameObject.SetActive(false);
        return panel;
    }

    public void SetContent(MapZoneDef shownZone, MapZoneArea shownArea)
    {
        (zone, area) = (shownZone, shownArea);
        UIComponents.CleanupOrvCmpList(cmps);
        AreaName_UILabel.Text = area.Name;
        AreaDesc_UILabel.Text = area.Desc;
        AreaIcon_UISprite.Sprite = area.Icon;
        Spinner_T.SetActive(false);
        UseEffect_T.SetActive(false);
        UseEffectReq_UILabel.Text = "";
        foreach (var difficulty in area.difficulties)
        {
            var button = CmpDifficultyButton.Spawn(Grid_T);
            button.SetContent(difficulty, OnClickDifficulty, zone.id);
            cmps.Add(button);
        }
        Grid_UIGrid.Reposition();
    }

    /// <summary>The window takes no clicks until it has opened.</summary>
    public IEnumerator ShowCR(Vector3 worldPos)
    {
        Quiet();
        // Restores the full size first, because the close button is placed on activation.
        (Window_T.LocalPosition, Window_T.LocalRotation, Window_T.LocalScale) = (Vector3.Zero, 0, Vector3.One);
        gameObject.SetActive(true);
        startLocalPos = Window_T.InverseTransformPoint(worldPos).Vec2();
        Game.StartCR(TweenRoutines.Move(Window_T, new Vector3(startLocalPos, 0), Vector3.Zero, MoveTime, UI.curves.transIn));
        Game.StartCR(TweenRoutines.Scale(Window_T, new Vector3(SmallSize, SmallSize, 1), Vector3.One, MoveTime, UI.curves.hugeOverShoot));
        yield return TweenRoutines.Fade(BGDim_UISprite, 0, DimAlpha, MoveTime);
        Close_OrvButton.clickCallback = BGDim_OrvButton.clickCallback = Hide;
    }

    public void Hide()
    {
        Quiet();
        Game.StartCR(HideCR(false));
    }

    void Quiet() => Close_OrvButton.clickCallback = BGDim_OrvButton.clickCallback = null;

    IEnumerator HideCR(bool closeAll)
    {
        gameObject.SetActive(true);
        Game.StartCR(TweenRoutines.Move(Window_T, Vector3.Zero, new Vector3(startLocalPos, 0), MoveTime, UI.curves.transOut));
        Game.StartCR(TweenRoutines.Scale(Window_T, Vector3.One, new Vector3(0, 0, 1), MoveTime, UI.curves.transOut));
        yield return TweenRoutines.Fade(BGDim_UISprite, BGDim_UISprite.Alpha, 0, MoveTime);
        gameObject.SetActive(false);
        if (closeAll)
            UI.CloseActiveSubscreenOrPopup();
    }

    /// <summary>Pays the energy and starts the run while the window closes.</summary>
    public void OnClickDifficulty(CmpDifficultyButton cmp)
    {
        if (Game.startingGame || Game.inStartGameLaunchSequence)
            return;
        var cost = cmp.def.GetEnergyCost(zone.id);
        if (PlayerManager.Energy < cost)
        {
            UI.ShowText(Game.TEXT("ui_common_not_enough_energy"), UI.activeScreen!.Transform.Position, UILabelColorType.Red);
            return;
        }
        Quiet();
        Game.StartCR(HideCR(true));
        PlayerManager.ModifyEnergy(-cost, false);
        Game.InitiateGameLaunchSequence(new StartGameParams(StartGameType.MapMode, area.def, cmp.def, area, zone, StartGameEntryPoint.MapMode), 1);
    }

    public override void Destroy()
    {
        base.Destroy();
        UIComponents.CleanupOrvCmpList(cmps);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}

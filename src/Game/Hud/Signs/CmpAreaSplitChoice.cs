namespace Emberway;

/// <summary>Two signs for choosing the next area. The skulls show its difficulty.</summary>
public sealed class CmpAreaSplitChoice : OrvCmp
{
    public const string CMP_NAME = "CmpAreaSplitChoice";
    const float TOP_SIGN_HIDDEN_Y = 122;
    const float ARROW_SIGN_HIDDEN_Y = 137;
    const int MostSkulls = 5;

    Transform TopSign_T = null!;
    Transform SignLeft_T = null!;
    Transform SignRight_T = null!;
    OrvButton SignLeft_OrvButton = null!;
    OrvButton SignRight_OrvButton = null!;
    UILabel SignLeft_LBL_UILabel = null!;
    UILabel SignRight_LBL_UILabel = null!;
    UIGrid SkullsL_UIGrid = null!;
    UIGrid SkullsR_UIGrid = null!;

    float topSignShowingY;
    float arrowSignShowingY;
    UISprite[] SkullsLeft = [];
    UISprite[] SkullsRight = [];

    MapNodeDef choiceOne = null!;
    MapNodeDef choiceTwo = null!;
    SplitAreaChoiceNC currentComponent = null!;
    bool hasMadeChoice = true;

    /// <summary>Called when the player has chosen.</summary>
    public Action? answered;

    Routine? showing;

    public static CmpAreaSplitChoice Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpAreaSplitChoice>(CMP_NAME, parent)!;
        if (made.SkullsLeft.Length > 0)
            return made;
        made.SignLeft_OrvButton.Subscribe(made.ClickedLeft);
        made.SignRight_OrvButton.Subscribe(made.ClickedRight);
        made.SkullsLeft = Skulls(made.SkullsL_UIGrid);
        made.SkullsRight = Skulls(made.SkullsR_UIGrid);
        (made.topSignShowingY, made.arrowSignShowingY) = (made.TopSign_T.LocalPosition.Y, made.SignRight_T.LocalPosition.Y);
        return made;
    }

    static UISprite[] Skulls(UIGrid row) => [.. Enumerable.Range(0, MostSkulls).Select(i => row.Transform.GetChild(i).Object.Get<UISprite>()!)];

    /// <summary>Returns null, and shows nothing, when the fork doesn't lead to two known areas.</summary>
    public Routine? Init(SplitAreaChoiceNC component)
    {
        if (
            component.nodeChoicesIds.Count != 2
            || Map.CurrentMap is not { } map
            || map.GetMapNode(component.nodeChoicesIds[0]) is not { } left
            || map.GetMapNode(component.nodeChoicesIds[1]) is not { } right
            || map.GetMapArea(left.areaId) is not { } leftArea
            || map.GetMapArea(right.areaId) is not { } rightArea
        )
            return null;
        (currentComponent, choiceOne, choiceTwo, hasMadeChoice) = (component, left, right, false);
        Fill(leftArea, SignLeft_LBL_UILabel, SkullsLeft, SkullsL_UIGrid);
        Fill(rightArea, SignRight_LBL_UILabel, SkullsRight, SkullsR_UIGrid);
        showing?.Stop();
        return showing = Game.StartCR(ShowCR());
    }

    /// <summary>The name is hidden until the player has visited the area.</summary>
    static void Fill(MapAreaDef area, UILabel name, UISprite[] skulls, UIGrid row)
    {
        name.Text = PlayerManager.areaData.HasVisitedArea(area.id) ? area.Name : Game.TEXT("ui_common_mystery");
        var count = area.GetSkullDifficulty(PlayerManager.PlayerLevel);
        for (var i = 0; i < skulls.Length; i++)
        {
            skulls[i].Object.SetActive(i < count);
            skulls[i].Alpha = 0;
        }
        row.Reposition();
    }

    Transform[] Signs => [TopSign_T, SignLeft_T, SignRight_T];

    IEnumerator ShowCR()
    {
        foreach (var sign in Signs)
            sign.Object.SetActive(true);
        TopSign_T.LocalPosition = TopSign_T.LocalPosition with { Y = TOP_SIGN_HIDDEN_Y };
        SignSlides.SlideDown(SignLeft_T, ARROW_SIGN_HIDDEN_Y, arrowSignShowingY);
        yield return SignSlides.SlideDown(SignRight_T, ARROW_SIGN_HIDDEN_Y, arrowSignShowingY);
        yield return SignSlides.SlideDown(TopSign_T, TOP_SIGN_HIDDEN_Y, topSignShowingY);
        SkullsLeft.FadeActive(0, 1, 0.5f);
        yield return SkullsRight.FadeActive(0, 1, 0.5f);
    }

    public void Hide()
    {
        hasMadeChoice = true;
        showing?.Stop();
        showing = Game.Run(HideCR());
    }

    IEnumerator HideCR()
    {
        SkullsLeft.FadeActive(1, 0, 0.3f);
        yield return SkullsRight.FadeActive(1, 0, 0.3f);
        yield return SignSlides.SlideUp(TopSign_T, TOP_SIGN_HIDDEN_Y);
        SignSlides.SlideUp(SignLeft_T, ARROW_SIGN_HIDDEN_Y);
        yield return SignSlides.SlideUp(SignRight_T, ARROW_SIGN_HIDDEN_Y);
        foreach (var sign in Signs)
            sign.Object.SetActive(false);
    }

    void ClickedLeft() => MakeChoice(choiceOne, currentComponent.leftSignPath, LanePosition.LeftLane);

    void ClickedRight() => MakeChoice(choiceTwo, currentComponent.rightSignPath, LanePosition.RightLane);

    /// <summary>Further taps are ignored.</summary>
    void MakeChoice(MapNodeDef node, MapPathType way, LanePosition lane)
    {
        if (hasMadeChoice || !Game.RunGoesOn)
            return;
        Hide();
        answered?.Invoke();
        Game.player.SwapLane(lane, true);
        Game.player.onSection.OrNone()?.TrySwitchPathByType(way);
        Game.player.MadeNodeChoice(node);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}

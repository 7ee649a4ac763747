using Emberway.Utils;

namespace Emberway;

/// <summary>
/// The base of the victory screens: the panel comes down from above, the title drops in, the badge of the place fades in, and the results appear line
/// by line.
/// </summary>
public abstract class ScreenVictory : UIBase
{
    const float victoryElementShowTime = 0.2f;
    const float victoryMoveTime = 1.5f;
    const float victoryFadeInTime = 1;
    const float CountTime = 0.5f;
    const float Hidden = 300;

    static readonly Vector3 _titleHiddenPos = new(0, 88, 0);
    static readonly UILabelStyle flash = new()
    {
        font = UILabelFontType.OrvTitle_12,
        size = UILabelSizeType.Large_12,
        color = UILabelColorType.White,
        stroke = UILabelStrokeType.White,
    };

    Transform Main_T = null!;
    UIWidget BackgroundPieces_UIWidget = null!;
    Transform Components_T = null!;
    OrvLabel TopInfo_Title_OrvLabel = null!;
    UILabel TopInfo_Dungeon_UILabel = null!;
    Transform TopInfo_Time_T = null!;
    Transform TopInfo_Kills_T = null!;
    Transform TopInfo_XP_T = null!;
    Transform TopInfo_Earned_T = null!;
    UILabel TopInfo_TimeVal_UILabel = null!;
    UILabel TopInfo_KillsVal_UILabel = null!;
    UILabel TopInfo_XPVal_UILabel = null!;
    UILabel TopInfo_EarnedVal_UILabel = null!;
    OrvButton Okay_OrvButton = null!;
    Transform LootCollectedContainer_T = null!;

    Vector3 _titleEndPosition;
    CmpLootCollected? _cmpLootCollection;
    ScreenBattleOver.Row[] _stats = [];

    protected static ScreenBattleOver.Content? Run => ScreenBattleOver.contents;

    /// <summary>The container with the badge of the completed place.</summary>
    protected abstract UIWidget Badge { get; }

    protected abstract UISprite BadgeIcon { get; }

    protected abstract (string Name, string Icon) Place { get; }

    protected override void OnMade()
    {
        _titleEndPosition = TopInfo_Title_OrvLabel.Transform.LocalPosition;
        Okay_OrvButton.Subscribe(ClickedOkay, SoundFXType.UiClickPositive);
    }

    protected override OrvButton? OnlyButton => Okay_OrvButton;

    public override void Init()
    {
        foreach (
            var part in (Transform[])
                [
                    Okay_OrvButton.Transform,
                    Badge.Transform,
                    LootCollectedContainer_T,
                    Components_T,
                    TopInfo_Time_T,
                    TopInfo_Kills_T,
                    TopInfo_XP_T,
                    TopInfo_Earned_T,
                ]
        )
            part.Object.SetActive(false);
        Components_T.LocalPosition = Vector3.Zero;
        Main_T.LocalPosition = new Vector3(0, Hidden, 0);
        _cmpLootCollection?.Destroy();
        _cmpLootCollection = CmpLootCollected.Spawn(LootCollectedContainer_T);
        if (Run is { } run)
            SetContent(run);
        eventBodyTransparency = 200 / 255f;
        base.Init();
    }

    void SetContent(ScreenBattleOver.Content run)
    {
        TopInfo_TimeVal_UILabel.Text = run.timeSpan.ToString("c");
        var earned = ScreenBattleOver.TellEarned(TopInfo_EarnedVal_UILabel, run.earnedGold);
        _stats =
        [
            new(TopInfo_Time_T, TopInfo_TimeVal_UILabel, null),
            new(TopInfo_Kills_T, TopInfo_KillsVal_UILabel, run.kills),
            new(TopInfo_XP_T, TopInfo_XPVal_UILabel, run.xpEarned),
            new(TopInfo_Earned_T, TopInfo_EarnedVal_UILabel, earned, ScreenBattleOver.GoldFormat),
        ];
        _cmpLootCollection!.SetContent(run.loot, null);
        (TopInfo_Dungeon_UILabel.Text, BadgeIcon.Sprite) = Place;
    }

    protected override IEnumerator TransInCR()
    {
        StartMotion(TweenRoutines.Fade(BackgroundPieces_UIWidget, 0, 1, victoryFadeInTime));
        yield return TweenRoutines.Move(Main_T, Main_T.LocalPosition, Vector3.Zero, victoryMoveTime, UI.curves.fastToSlow);
        WipedIn();
        Components_T.Object.SetActive(true);
        yield return TweenRoutines.Move(TopInfo_Title_OrvLabel.Transform, _titleHiddenPos, _titleEndPosition, victoryElementShowTime, UI.curves.bulgeOut);
        TopInfo_Title_OrvLabel.StyleSwap(victoryElementShowTime, flash);
        TweenRoutines.Pop(TopInfo_Title_OrvLabel.Transform);
        Bulge();
        Badge.Object.SetActive(true);
        yield return TweenRoutines.Fade(Badge, 0, 1, victoryElementShowTime);
        foreach (var (line, label, value, format) in _stats)
        {
            line.Object.SetActive(true);
            if (value is { } number)
                StartMotion(TweenRoutines.IntCounter(shown => label.Text = shown.ToString(format), 0, number, CountTime, UI.curves.fastToSlow));
            yield return Wait.Seconds(victoryElementShowTime);
        }
        Game.JuicyShow(Okay_OrvButton.Transform, true);
        if (Run is { loot.Count: > 0 })
        {
            LootCollectedContainer_T.Object.SetActive(true);
            yield return _cmpLootCollection!.TransInCR(false);
            Bulge();
        }
        Revealed();
    }

    /// <summary>Called when the panel has come down.</summary>
    protected virtual void WipedIn() { }

    /// <summary>Called when all results are visible.</summary>
    protected virtual void Revealed() { }

    void Bulge() =>
        StartMotion(
            TweenRoutines.Move(Components_T, Vector3.Zero, new Vector3(0, -2, 0), 0.15f, UI.curves.buttonBulge, finishAction: () =>
                Components_T.LocalPosition = Vector3.Zero
            )
        );

    protected override IEnumerator TransOutCR()
    {
        ScreenHUD.instance.OrNone()?.SetCircleColor(Color.Black);
        Okay_OrvButton.Object.SetActive(false);
        ScreenBattleOver.OfferUnclaimed();
        yield return null;
    }

    /// <summary>Also works while the loot is still being listed. The hub opens on the tab that was open last.</summary>
    void ClickedOkay()
    {
        if (!canClick)
            return;
        UI.ShowScreen(UISubType.ScreenGame);
        Game.SetGameState(GameState.Idle);
    }
}

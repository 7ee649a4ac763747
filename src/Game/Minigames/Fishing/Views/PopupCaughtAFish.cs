/*
 * Presents a caught fish in a window that hangs from a hook. SetContent stores the fish and clears
 * the labels and bars, TransInCR lowers the hook and then the window, and CountCR runs beside it,
 * calling FillCR for each part of the score. Both buttons close the window; the ranking button
 * only sets showsRanking, which Cleanup reads at the end. The static admiringCatch tells other
 * code that the catch is still on display.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Shows the landed fish, and counts up its weight, length and score.</summary>
public sealed class PopupCaughtAFish : UIWindow
{
    const float POP_TIME = 0.3f;
    const float HOOK_TIME = 0.6f;

    static readonly Vector3 _hookOut = new(0, 463, 0);
    static readonly Vector3 _contentInPos = new(0, -12, 0);
    static readonly Vector3 _contentTransInPos = new(0, -244, 0);
    static readonly Vector3 _contentTransOutPos = new(0, 322, 0);

    /// <summary>True from the landing of the fish until this window has closed.</summary>
    public static bool admiringCatch;

    UILabel FishName_UILabel = null!;
    UILabel FishWeightLabel_UILabel = null!;
    UILabel FishLengthLabel_UILabel = null!;
    UILabel TotalSizeLabel_UILabel = null!;
    UILabel NewBestLabel_UILabel = null!;
    UIWidget SoldContainer_UIWidget = null!;
    UILabel SoldFor_UILabel = null!;
    UISprite FishSprite_UISprite = null!;
    UIOrvAnimator FishSprite_UIOrvAnimator = null!;
    UISprite LightBurst_UISprite = null!;
    Transform HookContainer_T = null!;
    UISprite WeightBarVal_UISprite = null!;
    UISprite LengthBarVal_UISprite = null!;
    UISprite RarityBarVal_UISprite = null!;
    OrvButton OkayButton_OrvButton = null!;
    OrvButton LeaderBoardButton_OrvButton = null!;

    /// <summary>Seconds of one colour pulse of a new record.</summary>
    public float newBestPulseRate = 0.66f;

    /// <summary>The fraction of the bar that fills in a second.</summary>
    public float scoreFillRate = 0.66f;

    FishInstance _fishInstance = null!;
    bool showsRanking;

    protected override void OnMade()
    {
        OkayButton_OrvButton.Subscribe(Close, SoundFXType.UiClickPositive);
        LeaderBoardButton_OrvButton.Subscribe(ShowRanking);
    }

    public override void SetContent(UIRequest request)
    {
        // The request has to be a UICaughtAFishRequest that carries a fish: another type fails at
        // the cast, and the lines below read the fish at once.
        _fishInstance = ((UICaughtAFishRequest)request).caught!;
        (admiringCatch, showsRanking) = (true, false);
        FishName_UILabel.Text = _fishInstance.LocalizedName;
        FishSprite_UIOrvAnimator.PlayLoopAnim(Resources.Load<UIOrvAnimClip>($"UI/UIAnimClips/{_fishInstance.Def.IconName}"));
        (FishWeightLabel_UILabel.Text, FishLengthLabel_UILabel.Text, TotalSizeLabel_UILabel.Text) = ("", "", "");
        foreach (var bar in (UISprite[])[WeightBarVal_UISprite, LengthBarVal_UISprite, RarityBarVal_UISprite])
            bar.FillAmount = 0;
        RarityBarVal_UISprite.Color = _fishInstance.Def.Rarity.GetRarityColor();
        NewBestLabel_UILabel.Object.SetActive(false);
        // The pulse of a new record tints this label, so the colour has to be set back for the
        // next fish.
        TotalSizeLabel_UILabel.Color = Color.White;
        LightBurst_UISprite.Alpha = 0;
        SoldContainer_UIWidget.Object.SetActive(_fishInstance.soldFor > 0);
        SoldFor_UILabel.Text = "+" + _fishInstance.soldFor.ToCommaString();
    }

    /// <summary>
    /// Only notes the wish and closes. The leaderboard opens from Cleanup, once this window has
    /// finished.
    /// </summary>
    void ShowRanking()
    {
        if (!CanClick())
            return;
        showsRanking = true;
        Close();
    }

    /// <summary>
    /// The hook arrives before the window starts to move, because each of the two moves is awaited.
    /// </summary>
    protected override IEnumerator TransInCR()
    {
        Window_UIWidget.Transform.LocalPosition = _contentTransInPos;
        StartMotion(FadeInDimCR(BGDim_UISprite));
        yield return TweenRoutines.Move(HookContainer_T, _hookOut, Vector3.Zero, HOOK_TIME);
        yield return TweenRoutines.Move(Window_UIWidget.Transform, _contentTransInPos, _contentInPos, windowTransSpeed, UI.curves.hugeOverShoot);
        TweenRoutines.Pop(FishName_UILabel.Transform);
        TweenRoutines.Pop(FishSprite_UISprite.Transform.Parent!);
        StartMotion(TweenRoutines.Fade(LightBurst_UISprite, 0, 1, POP_TIME));
        // Started without waiting for it: for a new record CountCR never ends, so waiting would
        // keep this transition from ever finishing.
        StartMotion(CountCR());
        yield return null;
    }

    /// <summary>Counts first the weight, then the length, then the bonus for rarity. Each part of the bar continues from the previous one.</summary>
    IEnumerator CountCR()
    {
        yield return Wait.Seconds(POP_TIME);
        // The score runs along one scale. With weight 30, length 20, score 60 and a maximum of
        // 100, the parts run from 0 to 30, 30 to 50 and 50 to 60, and the bars end at 0.3, 0.5 and
        // 0.6.
        var (weight, length, score) = (_fishInstance.Weight, _fishInstance.Length, (float)_fishInstance.CalculateScore());
        var max = _fishInstance.CalculateMaxScore();
        yield return FillCR(WeightBarVal_UISprite, FishWeightLabel_UILabel, 0, weight, max, weight);
        yield return FillCR(LengthBarVal_UISprite, FishLengthLabel_UILabel, weight, weight + length, max, length);
        // A fish of basic rarity skips this part, so its total is set directly by the line that
        // follows.
        if (_fishInstance.Def.Rarity > Rarity.Basic)
            yield return FillCR(RarityBarVal_UISprite, null, weight + length, score, max, 0);
        TotalSizeLabel_UILabel.Text = $"{score:n0}";
        TweenRoutines.Pop(TotalSizeLabel_UILabel.Transform);
        TweenRoutines.Pop(LightBurst_UISprite.Transform);
        Audio.PlaySound(_fishInstance.newBest ? SoundFXType.FishingNewRecord : SoundFXType.FishingCaughtAFish);
        if (!_fishInstance.newBest)
            yield break;
        NewBestLabel_UILabel.Object.SetActive(true);
        TweenRoutines.Pop(NewBestLabel_UILabel.Transform);
        // Has no exit of its own, so nothing placed after it would run. Both tints last equally
        // long, and waiting for one keeps the two labels in step.
        while (true)
        {
            StartMotion(TweenRoutines.Tint(TotalSizeLabel_UILabel, Color.White, recordColor, newBestPulseRate, UI.curves.smoothParabola));
            yield return TweenRoutines.Tint(NewBestLabel_UILabel, Color.White, recordColor, newBestPulseRate, UI.curves.smoothParabola);
        }
    }

    static readonly Color recordColor = new(0.45f, 0.85f, 1);

    /// <param name="from">The total score at the start of this part.</param>
    /// <param name="max">The score of a full bar.</param>
    /// <param name="labelTo">The value up to which the part's own label counts.</param>
    IEnumerator FillCR(UISprite bar, UILabel? label, float from, float to, float max, float labelTo)
    {
        for (var part = 0f; part < 1; )
        {
            // Dividing by the width of the part gives all bars the same speed: at rate 0.66 and
            // maximum 100, a part of 33 grows by 2 a second and takes half a second. Widths below
            // 5% of the maximum count as 5%, which keeps tiny parts visible for a few frames and
            // avoids dividing by zero when from equals to. The cap at 1 makes the last pass land
            // exactly on to.
            part = MathF.Min(1, part + scoreFillRate * max / MathF.Max(to - from, max * 0.05f) * Game.dt);
            var reached = float.Lerp(from, to, part);
            // Measured from the start of the whole scale, so a later bar begins at the fill where
            // the previous one stopped.
            bar.FillAmount = reached / max;
            TotalSizeLabel_UILabel.Text = $"{reached:n0}";
            if (label is not null)
                label.Text = $"{labelTo * part:0.0}";
            yield return null;
        }
        // The last part ends with the score itself.
        if (label is null)
            yield break;
        TweenRoutines.Pop(label.Transform);
        TweenRoutines.Pop(LightBurst_UISprite.Transform);
        yield return Wait.Seconds(POP_TIME);
    }

    /// <summary>
    /// Both moves start from the current positions, so closing during the opening causes no jump.
    /// Only the window's move is awaited.
    /// </summary>
    protected override IEnumerator TransOutCR()
    {
        StartMotion(FadeOutDimCR(BGDim_UISprite));
        StartMotion(TweenRoutines.Move(HookContainer_T, HookContainer_T.LocalPosition, _hookOut, windowTransSpeed));
        yield return TweenRoutines.Move(
            Window_UIWidget.Transform,
            Window_UIWidget.Transform.LocalPosition,
            _contentTransOutPos,
            windowTransSpeed,
            UI.curves.transIn
        );
    }

    public override void Cleanup()
    {
        // Cleared before the callback, so that code run from there no longer sees a catch on
        // display. The leaderboard comes last, after the callback has dealt with the closed
        // window.
        admiringCatch = false;
        base.Cleanup();
        FishingManager.CaughtFishPopupCallback();
        if (showsRanking)
            FishingManager.ShowLeaderBoard();
    }

    [StaticReset]
    internal static void ResetStatics() => admiringCatch = false;
}

/*
 * Runs the fishing part of the HUD: rod and lure buttons, pond records, rod durability, the cast
 * prompt, and distance and tension while a fish is on the line. MakeFishing creates the components
 * and connects the buttons, so it must run before the methods that use them. FishingNookEntered
 * fills in the data of a pond, the update and set methods follow the state of fishing, and
 * HideFishing clears the temporary elements. One control button serves several actions, which
 * SetFishControl exchanges.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The HUD for fishing: rod, lure, pond, and the line while a fish is hooked.</summary>
public sealed partial class ScreenHUD
{
    const float LowDurability = 0.2f;
    const string NoCatch = "--";
    const float PromptIn = 0.2f;
    const float PromptOut = 0.5f;

    /// <summary>Half the bar under the distance, and a little.</summary>
    const float FishInfoRoom = 26;

    Transform FishDistanceContainer_T = null!;
    UILabel FishDistance_UILabel = null!;
    Transform FishTensionContainer_T = null!;
    UILabel NookInfoNameLbl_UILabel = null!;
    UILabel NookInfoRankVal_UILabel = null!;
    UILabel NookInfoBestVal_UILabel = null!;
    OrvButton NookInfoRules_OrvButton = null!;
    OrvButton NookRules_OrvButton = null!;
    OrvButton NookInfoLeaderBoardButton_OrvButton = null!;
    OrvButton NookLeaderBoardButt_OrvButton = null!;
    OrvButton NookRefreshFish_OrvButton = null!;
    UISprite RodDurabilityVal_UISprite = null!;
    UISprite RodDurabilityValFade_UISprite = null!;
    UILabel RodDurabilityBar_LBL_UILabel = null!;
    OrvLabel RodDurabilityBar_LBL_OrvLabel = null!;
    UILabel TapToCastLabel_UILabel = null!;
    TweenLetters TapToCastLabel_TweenLetters = null!;
    OrvButton FishingControlButton_OrvButton = null!;
    UILabel FishingButton_LBL_UILabel = null!;
    OrvLabel FishingButton_LBL_OrvLabel = null!;

    CmpHudButton rodButton = null!;
    CmpHudButton lureButton = null!;
    CmpColorChangingTrackingBar tensionBar = null!;
    /// <summary>
    /// The running fade of the cast prompt, kept so that the next ShowTapToCast can stop it.
    /// </summary>
    Routine? prompt;

    /// <summary>Seconds until the bar starts to remove the lost durability.</summary>
    float lossShown;

    void MakeFishing()
    {
        rodButton = CmpHudButton.Spawn(Rod_UIWidget.Transform);
        rodButton.button.Subscribe(() => FishingManager.ShowRepairPromptCheck(true), SoundFXType.UiClick);
        lureButton = CmpHudButton.Spawn(Lure_UIWidget.Transform);
        lureButton.button.Subscribe(ChooseLure, SoundFXType.UiClick);
        NookInfoRules_OrvButton.Subscribe(PopupFishingInstructions.Show, SoundFXType.UiClick);
        NookRules_OrvButton.Subscribe(PopupFishingInstructions.Show, SoundFXType.UiClick);
        NookRefreshFish_OrvButton.Subscribe(() => FishingManager.ShowRestockPrompt(true), SoundFXType.UiClick);
        NookLeaderBoardButt_OrvButton.Subscribe(FishingManager.ShowLeaderBoard, SoundFXType.UiClick);
        NookInfoLeaderBoardButton_OrvButton.Subscribe(FishingManager.ShowLeaderBoard, SoundFXType.UiClick);
        var data = Game.Def.fishingBehavior;
        tensionBar = CmpColorChangingTrackingBar.Spawn(FishTensionContainer_T);
        tensionBar.SetContent(data.tensionOkay, data.tensionCritical);
        FishDistance_UILabel.Alpha = data.distanceLabelAlpha;
    }

    void ChooseLure()
    {
        // The lure can be changed only while no cast is under way; otherwise the tap is ignored
        // and the glow stays.
        if (!FishingManager.IsIdle())
            return;
        GlowLure(false);
        UI.ShowPopup(UISubType.PopupLureInventory);
    }

    public void GlowLure(bool on) => lureButton.Glow(on);

    public void FishingNookEntered(FishNookInstance nook)
    {
        NookInfoNameLbl_UILabel.Text = nook.Def!.NookName;
        // A score below 1 means there is no catch here yet, so the rank is replaced by dashes as
        // well.
        NookInfoRankVal_UILabel.Text = nook.score < 1 ? NoCatch : $"{nook.rank}";
        NookInfoBestVal_UILabel.Text = nook.score < 1 ? NoCatch : nook.score.ToCommaString();
        FishingButton_LBL_UILabel.Text = Game.TEXT("ui_fishing_leave");
        (RodDurabilityValFade_UISprite.FillAmount, lossShown) = (FishingManager.DurabilityPercent(), 0);
        // The trailing bar has just been set to the present durability and its pause to zero, so
        // the level left from another visit doesn't shrink here.
        UpdateFishingInfo(FishingManager.anglerData);
    }

    public void UpdateFishingInfo(AnglerData anglerData)
    {
        UpdateRodDurability(anglerData.rodDurability, FishingManager.MaxRodDurability);
        // An empty name is passed when the rod has no key item definition.
        rodButton.ShowPicture(Game.Def.miscAtlas, DefManager.GetKeyItemDef((int)FishingManager.Rod)?.Icon ?? "");
    }

    /// <summary>The default lure is unlimited, so it has no count.</summary>
    public void SetLureIconCount(LureInstance lure)
    {
        lureButton.ShowPicture(Game.Def.uiAtlas, lure.lureDef.IconName());
        var count = lure.defId == DefManager.GetDefaultLure() ? "" : lure.CountString();
        lureButton.ShowLabel($"{count}", UILabelColorType.White, UILabelStrokeType.Black);
    }

    /// <summary>The lost part stays visible for a moment and then shrinks.</summary>
    public void UpdateRodDurability(float durability, float max)
    {
        // Call this regularly, since each call advances the pause and the shrinking by one
        // Game.dt; max must be above zero. If durability falls from 80 to 60 of 100, the main bar
        // jumps to 0.6 while the trailing bar waits at 0.8 and then moves down to 0.6.
        var (part, data) = (durability / max, Game.Def.fishingBehavior);
        // Must be tested before the main bar gets its new value. Another loss during the pause
        // starts the pause again.
        if (part < RodDurabilityVal_UISprite.FillAmount)
            lossShown = data.rodDurabilityDepletionPause;
        RodDurabilityVal_UISprite.FillAmount = part;
        lossShown -= Game.dt;
        // After a repair the new part is above the trailing bar, which then rises at once without
        // waiting. The maximum also stops the shrinking bar at the main bar.
        if (lossShown <= 0 || part > RodDurabilityValFade_UISprite.FillAmount)
            RodDurabilityValFade_UISprite.FillAmount = MathF.Max(part, RodDurabilityValFade_UISprite.FillAmount - data.rodDurabilityDepletionRate * Game.dt);
        ChangeAndPop(RodDurabilityBar_LBL_UILabel, $"{(int)durability}");
        RodDurabilityBar_LBL_OrvLabel.Color = part <= LowDurability ? UILabelColorType.Red : UILabelColorType.White;
    }

    public void ShowTapToCast(bool show, bool immediate = false)
    {
        // Stops a fade-out before its final step could deactivate a label that is to be shown
        // again.
        prompt?.Stop();
        if (show == TapToCastLabel_UILabel.Object.ActiveSelf && !immediate)
            return;
        // A label that fades out must stay active until the fade ends, where the callback
        // deactivates it. Only an immediate hide switches it off here.
        TapToCastLabel_UILabel.Object.SetActive(show || !immediate);
        if (show)
        {
            TapToCastLabel_TweenLetters.PlayForward();
            TapToCastLabel_TweenLetters.ResetToBeginning();
            prompt = Routines.Start(TweenRoutines.Fade(TapToCastLabel_UILabel, 0, 1, PromptIn), Object);
        }
        else if (!immediate)
        {
            prompt = Routines.Start(
                TweenRoutines.Fade(TapToCastLabel_UILabel, 1, 0, PromptOut, onFinished: () => TapToCastLabel_UILabel.Object.SetActive(false)),
                Object
            );
        }
    }

    // The fishing line.

    public void SetFishFightControls(bool show)
    {
        FishDistanceContainer_T.SetActive(show);
        FishTensionContainer_T.SetActive(show);
    }

    /// <summary>Beside the fish; whole also when it swims at the picture's edge.</summary>
    public void SetFishInfoPosition(Vector3 worldPos)
    {
        // The position is set in UI space first and then read back as a local one, because the
        // limits below are local.
        FishTensionContainer_T.Position = UI.WorldToUI(worldPos);
        var place = FishTensionContainer_T.LocalPosition;
        var farthest = UI.LocalMidRight.X - FishInfoRoom;
        // If the right edge is at 160, the limit is 134, so an X of 150 becomes 134 and -150
        // becomes -134. The edge must be at least FishInfoRoom from the centre, since float.Clamp
        // throws when the minimum is above the maximum.
        FishTensionContainer_T.LocalPosition = place with { X = float.Clamp(place.X, -farthest, farthest) };
    }

    public void SetFishDistance(float metres) => FishDistance_UILabel.SetText($"{metres:0.0}{Game.TEXT("ui_common_metre")}");

    public void SetLineTension(float percent) => tensionBar.SetPercent(percent);

    /// <summary>Sets the text and the action of the only button for the current state of fishing.</summary>
    public void SetFishControl(FishControlState state)
    {
        // Release and PullIn run the same action under different texts. The action is bound to the
        // bobber that exists now, so this method must be called again when the bobber is replaced.
        // Disabled, like an unlisted value, gives no text and no action.
        var (token, action) = state switch
        {
            FishControlState.Leave => ("ui_fishing_leave", () => FishingManager.EndFishing(true)),
            FishControlState.Release => ("ui_fishing_release", FishingManager.bobber.PullIn),
            FishControlState.PullIn => ("ui_fishing_reel", FishingManager.bobber.PullIn),
            _ => ("", (Action?)null),
        };
        // A disabled button keeps its text.
        if (token != "")
            FishingButton_LBL_UILabel.Text = Game.TEXT(token);
        var leaves = state == FishControlState.Leave;
        FishingControlButton_OrvButton.SetButtonColor(leaves ? ButtonColorType.Red : ButtonColorType.Green);
        // A missing action is what disables the button; the grey stroke below follows from the
        // same test.
        FishingControlButton_OrvButton.EnableButton(action is not null);
        FishingControlButton_OrvButton.Subscribe(action);
        FishingControlButton_OrvButton.meaning = leaves;
        FishingButton_LBL_OrvLabel.SetColorAndStroke(
            UILabelColorType.White,
            action is null ? UILabelStrokeType.Gray
                : leaves ? UILabelStrokeType.Red
                : UILabelStrokeType.DarkGreen
        );
    }

    /// <summary>Like <see cref="SetFishControl"/> while the line is out. Otherwise the disabled button says "reel".</summary>
    public void SetFishReelControl(FishControlState state)
    {
        // Leave counts as disabled here, so the player can't leave through this button while the
        // line is out.
        var reels = state is FishControlState.Release or FishControlState.PullIn;
        SetFishControl(reels ? state : FishControlState.Disabled);
        // Must come after SetFishControl, which for Disabled keeps the previous text, for example
        // the one for leaving.
        if (!reels)
            FishingButton_LBL_UILabel.Text = Game.TEXT("ui_fishing_reel");
    }

    /// <summary>Called when the hero has left the pond.</summary>
    public void HideFishing()
    {
        SetFishFightControls(false);
        // The immediate form skips the fade as well as the early return, so the prompt is gone
        // even if it was just fading.
        ShowTapToCast(show: false, immediate: true);
        GlowLure(false);
    }
}

/// <summary>
/// Selects the text, colour and action of the fishing button in SetFishControl.
/// </summary>
public enum FishControlState
{
    Leave = 0,
    Release = 1,
    PullIn = 2,
    Disabled = 3,
}

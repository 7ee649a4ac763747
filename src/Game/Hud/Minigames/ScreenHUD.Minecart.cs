/*
 * Connects the state of the minecart game with its HUD elements. ShowMinecartMadnessUI creates the
 * jump bar, hearts and combo meter on first use and resets the hearts and the meter at each start.
 * UpdateMinecartMadness then copies the current values into them, and does nothing until they
 * exist.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Score, hearts, multiplier and jump bar of the minecart minigame.</summary>
public sealed partial class ScreenHUD
{
    /// <summary>Below this charge the bar isn't shown, so that a short tap doesn't make it flash.</summary>
    const float LeastCharge = 0.2f;

    UILabel MinecartBestVal_UILabel = null!;
    UILabel MinecartScoreVal_UILabel = null!;
    Transform MinecartScoreVal_T = null!;
    Transform MinecartJumpMeter_T = null!;
    Transform MinecartHeartContainer_T = null!;

    CmpMinecartJumpBar? cmpMinecartJumpBar;
    CmpHearts? cmpMinecartHearts;
    CmpComboMeter? comboMeter;

    public void ShowMinecartMadnessUI(int totalHearts)
    {
        cmpMinecartJumpBar ??= CmpMinecartJumpBar.Spawn(MinecartJumpMeter_T);
        cmpMinecartHearts ??= CmpHearts.Spawn(MinecartHeartContainer_T);
        comboMeter ??= CmpComboMeter.Spawn(C_T);
        comboMeter.SetStats(0, 0, false);
        cmpMinecartHearts.Init(new CmpHearts.CmpHeartsConfig { heartCount = totalHearts, heartAtlas = Game.Def.uiAtlas });
        InsistOnElementBits(HUDElementType.MinecartMadness);
    }

    public void UpdateMinecartMadness(MinecartMadness.Info? info)
    {
        // Testing the jump bar is enough: all three components are created together, which the
        // null-forgiving calls below rely on.
        if (info is null || cmpMinecartJumpBar is null)
            return;
        MinecartBestVal_UILabel.Text = info.bestScore > 0 ? ((int)info.bestScore).ToCommaString() : NoScore;
        MinecartScoreVal_UILabel.Text = ((int)info.currentScore).ToCommaString();
        if (info.popCurrentScore)
            TweenRoutines.Pop(MinecartScoreVal_T);
        // The request to pop is used up here, in the caller's own object, so one change of score
        // gives one pop.
        info.popCurrentScore = false;
        // The charge is cut off and not rescaled: 0.15 is passed as 0, but 0.5 stays 0.5.
        cmpMinecartJumpBar.UpdateBars(info.jumpHoldPercent > LeastCharge ? info.jumpHoldPercent : 0);
        cmpMinecartHearts!.UpdateHeartFill(info.currentHealthRatio);
        comboMeter!.SetStats(info.comboTick, info.comboLevel, info.maxComboLevel);
    }
}

/*
 * Builds and updates the chest minigame's part of the HUD. InitializeChooseChestUI spawns one
 * heart for each point in the definition, UpdateChooseChestUI writes the scores and passes the
 * health to the hearts, and CleanupChooseChestUI removes them. The Pop methods animate single
 * elements on request.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Round, score and hearts of the chest minigame.</summary>
public sealed partial class ScreenHUD
{
    Transform ChooseChestRoundVal_T = null!;
    UILabel ChooseChestRoundVal_UILabel = null!;
    Transform ChooseChestScoreVal_T = null!;
    UILabel ChooseChestScoreVal_UILabel = null!;
    UILabel ChooseChestBestVal_UILabel = null!;
    Transform ChooseChestHeartGrid_T = null!;
    UIGrid ChooseChestHeartGrid_UIGrid = null!;

    const string NoScore = "---";

    readonly List<CmpChooseChestHeart> _chooseChestHeartComponents = [];

    public void InitializeChooseChestUI(ChooseChestMinigameDef def)
    {
        // Removes hearts from an earlier game, so that a repeated start doesn't add to them.
        CleanupChooseChestUI();
        for (var i = 0; i < def.numHearts; i++)
            _chooseChestHeartComponents.Add(CmpChooseChestHeart.Spawn(ChooseChestHeartGrid_T, i));
        ChooseChestHeartGrid_UIGrid.Reposition();
    }

    public void UpdateChooseChestUI(ChooseChestGameInfo info)
    {
        ChooseChestBestVal_UILabel.Text = info.bestScore < 1 ? NoScore : info.bestScore.ToCommaString();
        ChooseChestScoreVal_UILabel.Text = info.score.ToCommaString();
        ChooseChestRoundVal_UILabel.Text = Game.TEXT("ui_common_round").Replace("{ROUND}", $"{info.round}");
        // Each heart got its index when it was spawned, so the same health value can go to the
        // whole row.
        foreach (var heart in _chooseChestHeartComponents)
            heart.UpdateForHealth(info.uiDisplayHealth);
    }

    public void PopChooseChestRoundLabel() => TweenRoutines.Pop(ChooseChestRoundVal_T);

    public void PopChooseChestScoreLabel() => TweenRoutines.Pop(ChooseChestScoreVal_T);

    /// <summary>
    /// Does nothing when the lookup yields no heart.
    /// </summary>
    public void PopChooseChestHeart(int heartIndex) => _chooseChestHeartComponents.ClampedElement(heartIndex)?.Pop();

    public void CleanupChooseChestUI() => UIComponents.CleanupOrvCmpList(_chooseChestHeartComponents);
}

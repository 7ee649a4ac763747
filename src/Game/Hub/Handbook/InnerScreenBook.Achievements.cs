namespace Emberway;

/// <summary>The achievements, with a reward in gems for each level.</summary>
public sealed partial class InnerScreenBook
{
    readonly List<CmpAchieve> achieveSlots = [];

    UIScrollView AchievScroll_UIScrollView = null!;
    UIGrid AchievGrid_UIGrid = null!;
    UILabel SecretCount_LBL_UILabel = null!;

    void ListAchievements()
    {
        var defs = DefManager.achievementDefList.OrderBy(def => def.sortOrder).ToArray();
        CmpAchieve.Populate(achieveSlots, AchievGrid_UIGrid.Transform, defs.Length);
        foreach (var (row, def) in achieveSlots.Zip(defs))
        {
            row.achieveDef = def;
            row.bg_OrvButton.clickCallback = () => OnClickAchieveSlot(row.index);
        }
    }

    void RefreshAchieveSlots()
    {
        foreach (var row in achieveSlots)
            row.Refresh();
        AchievGrid_UIGrid.Reposition();
        SecretCount_LBL_UILabel.Text = $"{PlayerManager.playerAchievements.GetTotalAchievementLevels()}";
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
    }

    public void OnClickAchieveSlot(int index)
    {
        if (achieveSlots.ElementAtOrDefault(index) is not { canClaim: true, achieveInst: { } inst } row || makingServerRequest)
            return;
        Ask<ClaimAchievementResponse>(
            new ClaimAchievementRequest
            {
                function = "PlayerService.ClaimAchievementLevel",
                achieveId = inst.achieveId,
                rewardedLevel = inst.rewardedLevel,
            },
            reply => ShowClaimed(row, reply)
        );
    }

    void ShowClaimed(CmpAchieve row, ClaimAchievementResponse reply)
    {
        if (!reply.success)
        {
            TellRefusal();
            return;
        }
        TipManager.Skip(TipType.AchievementReady);
        RefreshAchieveSlots();
        CheckForNewNotifications();
        Audio.PlaySound(SoundFXType.UiAchievementCollected);
        row.PlayCollectEffect();
    }
}

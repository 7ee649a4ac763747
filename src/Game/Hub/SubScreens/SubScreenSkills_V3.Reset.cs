/*
 * Gives back the points spent on skills, either for gold after a confirmation or for nothing when
 * the tree no longer fits. Both ways meet in ConfirmedResetSkills and end in
 * OnResetSkillPointsCallback, which refunds, rebuilds the starting skills, saves and redraws
 * through SkillsChanged.
 */
namespace Emberway;

/// <summary>For gold the class forgets all that it has learnt, and has its points again.</summary>
public sealed partial class SubScreenSkills_V3
{
    OrvButton ResetButton_OrvButton = null!;

    int SpentPoints => Math.Max(0, _currentClassInst.GetAllSkillPoints() - _skillTreeDef.DefaultSkillPointCount(_currentClassInst));

    void UpdateResetButton() => ResetButton_OrvButton.Object.SetActive(SpentPoints > 0);

    public void ResetSkillPoints() => UI.ShowConfirmation(new GoldPurchaseRequest
    {
        title = Game.TEXT("ui_reset_skills_confirm_title"),
        body = Game.TEXT("ui_reset_skills_confirm_body").Replace("{VALUE1}", $"{SpentPoints}"),
        purchaseCost = SpentPoints * DefManager.GoldResetCostPerSkillPoint,
        purchaseCallBack = PlayerResetSkills,
        noText = Game.TEXT("ui_common_cancel"),
    });

    void PlayerResetSkills(int cost) => ConfirmedResetSkills(cost, false);

    /// <param name="forced">The skills no longer fit their tree.</param>
    void ConfirmedResetSkills(int cost, bool forced)
    {
        // A forced reset skips the gold check and the achievement.
        if (cost > 0 && !forced)
        {
            if (!UI.CanCompleteGoldPurchase(cost, OnStoreRedirect))
                return;
            PlayerManager.playerAchievements.ModProgress(Achieve.Indecisive, 1);
        }
        OnResetSkillPointsCallback(cost);
    }

    void OnStoreRedirect() => Close();

    void OnResetSkillPointsCallback(int goldCost)
    {
        if (goldCost > 0)
        {
            Audio.PlaySound(SoundFXType.UiSpendGold);
            PlayerManager.ModifyGold(-goldCost, false);
        }
        // Must run before ResetSkills, since it reads the levels about to be lost. A skill at
        // level 3 that costs 2 per level returns 6; nodes with no points are free and return
        // nothing.
        _currentClassInst.skillPoints += _skillTreeDef.GetAllNodes().Where(node => node.totalSkillPoints != 0)
            .Sum(node => _currentClassInst.GetSkillInstance(node.skillDefId) is { skillDef: { } skill } inst ? inst.level * skill.costPerLevel : 0);
        _currentClassInst.ResetSkills(Unlearnt(_skillTreeDef.nodes, null));
        _currentClassInst.invalidSkillsFlag = false;
        PlayerManager.SavePlayerData(false);
        MetricManager.Submit(MetricType.PlayerResetSkills);
        SkillsChanged();
    }

    /// <summary>What the class has of these nodes and those below them before it spends a point.</summary>
    IEnumerable<SkillInst> Unlearnt(List<SkillTreeNodeDef> nodes, SkillInst? parent)
    {
        // A child is judged by its parent's fresh level, not by the level the player had reached.
        // Below a parent at 0, only children that require level 0 or less are listed.
        foreach (var node in nodes.Where(node => _currentClassInst.level >= node.requiredLevel && (parent is null || parent.level >= node.parentSkillRequiredLevel)))
        {
            // A free node starts learnt at level 1, any other at 0.
            var skill = new SkillInst { classDefId = (int)_currentClassInst.classDefId, skillDefId = node.skillDefId, level = node.totalSkillPoints == 0 ? 1 : 0 };
            yield return skill;
            foreach (var child in Unlearnt(node.childSkills, skill))
                yield return child;
        }
    }
}

namespace Emberway;

/// <summary>One level of a monster's mastery: locked, in progress or reached.</summary>
public sealed class CmpBeastMastery : OrvCmp
{
    public const string cmpName = "CmpBeastMastery";

    UISprite CmpBeastMastery_UISprite = null!;
    Transform Unlocked_T = null!;
    Transform Locked_T = null!;
    Transform Complete_T = null!;
    UILabel CompleteDesc_UILabel = null!;
    UISprite KillsBarFill_UISprite = null!;
    UILabel KillsVal_UILabel = null!;

    public int index;

    public static CmpBeastMastery Spawn(Transform parent)
    {
        var entry = UIComponents.ObjFromTemplate<CmpBeastMastery>(cmpName, parent)!;
        entry.gameObject.Name = cmpName;
        return entry;
    }

    public static void Populate(List<CmpBeastMastery> list, Transform parent, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var entry = Spawn(parent);
            entry.transform.SiblingIndex = entry.index = i;
            list.Add(entry);
        }
    }

    /// <summary>A level without a reward stays empty.</summary>
    public void SetInfo(MonsterDef monsterDef, int tier)
    {
        var reward = monsterDef.masteryRewards.OfTier(tier);
        var exists = reward != MonsterMasteryRewardType.None;
        var progress = PlayerManager.monsterMastery.GetProgress(monsterDef, tier, out var totalTierKills, out var killsOnTier);
        Locked_T.SetActive(exists && progress < 0);
        Unlocked_T.SetActive(exists && progress is >= 0 and < 1);
        Complete_T.SetActive(exists && progress >= 1);
        CmpBeastMastery_UISprite.Enabled = exists;
        CmpBeastMastery_UISprite.Sprite = progress >= 1 ? "frame_gold" : "scrollbar_bg";
        KillsBarFill_UISprite.FillAmount = progress;
        KillsVal_UILabel.Text = $"{killsOnTier:n0}/{totalTierKills:n0}";
        CompleteDesc_UILabel.Text = exists ? Game.TEXT($"ui_monster_mastery_desc_{(int)reward}").Replace("{VALUE}", $"{MonsterMastery.PercentATier}") : "";
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}

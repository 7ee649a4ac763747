namespace Emberway;

/// <summary>The player's achievements. Features report into them; the handbook pays out their levels.</summary>
public sealed class PlayerAchievements
{
    public Dictionary<int, PlayerAchievementInst> achieveDic = [];

    /// <summary>Achievements that the content has switched off for now. They wait in the save.</summary>
    List<PlayerAchievementInst> disabled = [];

    public void Init(PlayerAchievementInst[]? saved)
    {
        if (saved is null)
            return;
        achieveDic = [];
        disabled = [.. saved.Where(inst => DefManager.IsAchieveDefDisabled(inst.achieveId))];
        foreach (var inst in saved.Except(disabled))
        {
            inst.def = DefManager.GetAchieveDef(inst.achieveId);
            achieveDic.TryAdd(inst.achieveId, inst);
        }
    }

    public PlayerAchievementInst[] ToArray() => [.. achieveDic.Values, .. disabled];

    public PlayerAchievementInst? GetAchieve(int id) => achieveDic.GetValueOrDefault(id);

    /// <summary>Counts towards an achievement, or raises its count to a value; no further than its last goal.</summary>
    public void ModProgress(Achieve achieve, int newVal, bool setProgress = false)
    {
        if (DefManager.GetAchieveDef((int)achieve) is not { } def)
            return;
        if (!achieveDic.TryGetValue(def.id, out var inst))
            achieveDic.Add(def.id, inst = new PlayerAchievementInst { achieveId = def.id, def = def });
        var reached = (int)Math.Min(setProgress ? newVal : (long)inst.progress + newVal, def.TotalProgress);
        if (reached <= inst.progress)
            return;
        var wasReady = AchievementCollectable.IsReady(inst);
        inst.progress = reached;
        inst.dirty = true;
        if (!wasReady && AchievementCollectable.IsReady(inst))
            ScreenHUD.instance.OrNone()?.AchievementReached(inst);
    }

    public bool AreAnyAchievementsReadyToCollect(out PlayerAchievementInst? toCollect)
    {
        toCollect = achieveDic.Values.FirstOrDefault(inst => inst.GetProgressOnLevel(inst.rewardedLevel) >= 1);
        return toCollect is not null;
    }

    public int GetTotalAchievementLevels() => achieveDic.Values.Sum(inst => inst.rewardedLevel);

    public PlayerAchievementInst[] GetUpdatedAchievements() => [.. achieveDic.Values.Where(inst => inst.dirty)];

    public void SetNotDirty()
    {
        foreach (var inst in achieveDic.Values)
            inst.dirty = false;
    }
}

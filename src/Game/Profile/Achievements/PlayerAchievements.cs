namespace Emberway;

/// <summary>The player's achievements. The game's features report progress, and rewards are claimed in the handbook.</summary>
public sealed class PlayerAchievements
{
    public Dictionary<int, PlayerAchievementInst> achieveDic = [];

    /// <summary>Achievements that are currently disabled in the game's data. Their progress stays in the save.</summary>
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

    /// <summary>Adds to an achievement's progress, or raises it to a value; never above the last goal.</summary>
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

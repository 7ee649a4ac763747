namespace Emberway;

public static partial class PlayerManager
{
    public static int GearPowerLevel => Math.Max(0, _gearInstances.Count - 1);

    public static int AbilityPowerLevel => CurrentClassInst?.abilityInstances.Values.Sum(ability => ability.level) ?? 0;

    /// <summary>Where a power level stands between the milestone last reached and the next one.</summary>
    public static void GetProgressForMilestones(GenericMilestone.Type type, out List<GenericMilestone> defs, out GenericMilestone? current, out GenericMilestone? highestOwned, out GenericMilestone? previous, out int level, out float progress, out string progressString, out bool shouldFlash, bool canFlash)
    {
        var ofGear = type == GenericMilestone.Type.Gear;
        defs = ofGear ? DefManager.globalPlayerDataFile.gearMilestones : DefManager.globalPlayerDataFile.abilityMilestones;
        var reached = level = ofGear ? GearPowerLevel : AbilityPowerLevel;
        highestOwned = defs.FindLast(milestone => milestone.requirement <= reached);
        var next = defs.FindIndex(milestone => milestone.requirement > reached);
        if (next < 0)
            next = defs.Count - 1;
        current = next < 0 ? null : defs[next];
        previous = next < 1 ? null : defs[next - 1];
        var from = previous?.requirement ?? 0;
        var goal = current?.requirement ?? 0;
        progress = goal > from ? Math.Clamp((level - from) / (float)(goal - from), 0, 1) : level >= goal ? 1 : 0;
        shouldFlash = progress == 0 && canFlash;
        progressString = Math.Min(level, goal) + "/" + goal;
    }
}

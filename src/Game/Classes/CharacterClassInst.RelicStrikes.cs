namespace Emberway;

public sealed partial class CharacterClassInst
{
    /// <summary>Removes one level of the relic; without a level left the relic is removed.</summary>
    public void TakeBackRelic(int defId)
    {
        if (relicInstances.TryGetValue(defId, out var owned) && --owned.level < 1)
            relicInstances.Remove(defId);
    }
}

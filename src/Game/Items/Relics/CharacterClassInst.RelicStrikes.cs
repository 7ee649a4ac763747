namespace Emberway;

public sealed partial class CharacterClassInst
{
    /// <summary>One level of it, and the relic with its last one.</summary>
    public void TakeBackRelic(int defId)
    {
        if (relicInstances.TryGetValue(defId, out var owned) && --owned.level < 1)
            relicInstances.Remove(defId);
    }
}

/*
 * Keeps the hero's companions in one list, passes each frame's time on to them and kills them
 * together.
 */
namespace Emberway;

/// <summary>Companions that run with the hero.</summary>
public sealed partial class Player
{
    readonly List<PerkCompanion> perkBuddies = [];

    public void AddPerkBuddy(PerkCompanion companion) => perkBuddies.Add(companion);

    /// <summary>
    /// Removes the companions that are present, so those wanted afterwards must be added after this
    /// call.
    /// </summary>
    public void SpawnInPerkBuddies() => KillPerkBuddies();

    public void KillPerkBuddies()
    {
        // Kill stops routines and removes handlers, so clearing the list alone wouldn't be enough.
        perkBuddies.ForEach(companion => companion.Kill());
        perkBuddies.Clear();
    }

    void TickPerkBuddies(float dt)
    {
        foreach (var companion in perkBuddies)
            companion.Tick(dt);
    }
}

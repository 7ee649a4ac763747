namespace Emberway;

/// <summary>Those who run with him.</summary>
public sealed partial class Player
{
    public void SpawnInPerkBuddies() => KillPerkBuddies();

    public void KillPerkBuddies() { }
}

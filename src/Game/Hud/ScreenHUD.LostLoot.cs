namespace Emberway;

/// <summary>The row of things that the player loses with his hero.</summary>
public sealed partial class ScreenHUD
{
    const float LossInterval = 0.045f;

    public IEnumerator KillUnclaimedGearDroplets()
    {
        for (var i = 0; i < unclaimedLootDropInlets.Count; i++)
        {
            unclaimedLootDropInlets[i].SetDeathPalette();
            unclaimedLootDropInlets[i].Die();
            Audio.PlaySound(SoundFXType.MinigameChestPoof, Game.Def.dropletDefs.chestDeathPitchOffset * i);
            yield return Wait.Seconds(LossInterval);
        }
    }

    public void CleanUpUnclaimedGearDroplets()
    {
        foreach (var droplet in unclaimedLootDropInlets)
        {
            droplet.Transform.SetParent(null);
            droplet.Transform.LocalScale = Vector3.One;
            ObjectPooling.Despawn(droplet);
        }
        unclaimedLootDropInlets.Clear();
    }
}

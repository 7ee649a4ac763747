namespace Emberway;

/// <summary>Notices about picked up loot, one at a time. They are shown below the hero's feet, where they cover nothing of the fight.</summary>
public sealed partial class ScreenHUD
{
    Transform LootSlideoutContainer_T = null!;
    CmpLootSlideout? lootNotice;

    void TickLootNotices(float dt)
    {
        lootNotice?.Tick(dt);
        if (Game.pendingLootDrops.Count == 0)
            return;
        if (lootNotice is null)
            ShowNextLoot();
        else if (lootNotice.WasRead)
            lootNotice.SlideOut();
    }

    void ShowNextLoot()
    {
        Audio.PlaySound(SoundFXType.UiItemAppear);
        lootNotice = CmpLootSlideout.Spawn(LootSlideoutContainer_T);
        lootNotice.SetContent(Game.pendingLootDrops.Dequeue(), () => lootNotice = null);
        RefreshLootCounter();
    }

    void RemoveLootNotice()
    {
        lootNotice?.Destroy();
        lootNotice = null;
    }
}

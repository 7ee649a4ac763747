using Emberway.Utils;

namespace Emberway;

/// <summary>The row of loot that the player would lose. The items drop in one by one and are counted.</summary>
public sealed partial class ScreenHUD
{
    const float UNCLAIMED_LOOT_DROPIN_TIME = 0.1f;
    const float UNCLAIMED_LOOT_DROPIN_DELAY = 0.06f;
    const float DropHeight = 60;
    const float LossInterval = 0.045f;
    const int RowWidth = 146;
    const int WidestCell = 26;

    /// <summary>The scale at which the pixels of loot are as large as those of the interface.</summary>
    const float UNCLAIMED_LOOT_SCALE = 32;

    UIGrid UnclaimedLootDropInGrid_UIGrid = null!;
    UILabel UnclaimedLootAmount_UILabel = null!;

    public readonly List<LootDroplet> unclaimedLootDropInlets = [];

    void ShowMysteryAmount()
    {
        UnclaimedLootAmount_UILabel.Text = Game.TEXT("ui_number_mystery");
        foreach (var icon in unclaimedLootDropInlets)
            icon.Object.SetActive(false);
    }

    IEnumerator UnclaimedLootDropIn()
    {
        var icons = unclaimedLootDropInlets;
        icons.Sort(Game.SortLootDroplets);
        foreach (var icon in icons)
        {
            icon.Object.SetActive(true);
            icon.ShowInInterface(UnclaimedLootDropInGrid_UIGrid.Transform, UNCLAIMED_LOOT_SCALE);
        }
        UnclaimedLootDropInGrid_UIGrid.CellWidth = int.Min(WidestCell, RowWidth / int.Max(icons.Count, 1));
        UnclaimedLootDropInGrid_UIGrid.Reposition();
        var count = 0;
        for (var i = icons.Count - 1; i >= 0; i--)
        {
            var place = icons[i].Transform.LocalPosition;
            Routines.Start(TweenRoutines.Move(icons[i].Transform, place, place.ModY(-DropHeight), UNCLAIMED_LOOT_DROPIN_TIME, UI.curves.transIn), Object);
            yield return Wait.Seconds(UNCLAIMED_LOOT_DROPIN_DELAY);
            Audio.PlaySound(SoundFXType.BattleDropletBounce);
            UnclaimedLootAmount_UILabel.Text = $"{++count}";
            TweenRoutines.Pop(UnclaimedLootAmount_UILabel.Transform);
        }
    }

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

/*
 * Joins the inventory with the lists of classes, chests and abilities on one hub page. OnMade
 * wires the three tabs and makes their icon tweens; Init subscribes to inventory changes and fills
 * both halves, Tick drives them, and Cleanup unsubscribes and removes the cards and chest slots.
 */
namespace Emberway;

/// <summary>All that belongs to the hero: the things in his bags, the classes that he can play, the chests that he has found, and his abilities.</summary>
public sealed partial class SubScreenPlayer_V3 : HubPage
{
    InnerScreenInventory InnerScreenInventory_InnerScreenInventory = null!;

    protected override void OnMade()
    {
        base.OnMade();
        ClassTab_OrvButton.Subscribe(() => Show(List.Classes), SoundFXType.UiTabSwitch);
        ChestTab_OrvButton.Subscribe(() => Show(List.Chests), SoundFXType.UiTabSwitch);
        AbilityTab_OrvButton.Subscribe(() => Show(List.Abilities), SoundFXType.UiTabSwitch);
        abilityTween = UI.AddTweenFromTo(AbilityTabIcon_T.Object, new Vector2(0, 10), new Vector2(0, 12), UI.curves.playerStatArrow);
        classTween = UI.AddTweenFromTo(ClassTabIcon_T.Object, new Vector2(0, 10), new Vector2(0, 12), UI.curves.playerStatArrow);
        chestTween = UI.AddTweenFromTo(ChestTabIcon_T.Object, new Vector2(0, 10), new Vector2(0, 12), UI.curves.playerStatArrow);
    }

    public override void Init()
    {
        base.Init();
        // OnChanged belongs to the type and not to this screen, so each Init needs the removal in
        // Cleanup. Without it a closed screen would still be called, and a reopened one twice.
        CmpInventoryItem.OnChanged += ThingsChanged;
        InnerScreenInventory_InnerScreenInventory.Init();
        ShowLists();
    }

    void ThingsChanged(bool listChanged)
    {
        InnerScreenInventory_InnerScreenInventory.RefreshUI(listChanged);
        // The list is filled again only when listChanged says so; other changes refresh the
        // inventory alone.
        if (listChanged)
            FillList();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        InnerScreenInventory_InnerScreenInventory.Tick(dt);
        InnerScreenInventory_InnerScreenInventory.CheckForNewNotifications();
        TickLists(dt);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        CmpInventoryItem.OnChanged -= ThingsChanged;
        UIComponents.CleanupOrvCmpList(cards);
        UIComponents.CleanupOrvCmpList(chestSlots);
    }
}

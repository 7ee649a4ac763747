namespace Emberway;

/// <summary>All that belongs to the hero: the things in his bags, the classes that he can play, and the chests that he has found.</summary>
public sealed partial class SubScreenPlayer_V3 : UIBase
{
    InnerScreenInventory InnerScreenInventory_InnerScreenInventory = null!;
    UIWidget Page_UIWidget = null!;
    OrvButton Close_OrvButton = null!;

    protected override void OnMade()
    {
        Close_OrvButton.Subscribe(TryClose, SoundFXType.UiClickNegative);
        ClassTab_OrvButton.Subscribe(() => Show(List.Classes), SoundFXType.UiTabSwitch);
        ChestTab_OrvButton.Subscribe(() => Show(List.Chests), SoundFXType.UiTabSwitch);
        classTween = UI.AddTweenFromTo(ClassTabIcon_T.Object, new Vector2(0, 10), new Vector2(0, 12), UI.curves.playerStatArrow);
        chestTween = UI.AddTweenFromTo(ChestTabIcon_T.Object, new Vector2(0, 10), new Vector2(0, 12), UI.curves.playerStatArrow);
    }

    public override void Init()
    {
        base.Init();
        CmpInventoryItem.OnChanged += ThingsChanged;
        InnerScreenInventory_InnerScreenInventory.Init();
        ShowLists();
    }

    void ThingsChanged(bool listChanged)
    {
        InnerScreenInventory_InnerScreenInventory.RefreshUI(listChanged);
        if (listChanged)
            FillList();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        InnerScreenInventory_InnerScreenInventory.Tick(dt);
        InnerScreenInventory_InnerScreenInventory.CheckForNewNotifications();
        TickLists(dt);
        if (BackPressed())
            TryClose();
    }

    void TryClose()
    {
        if (CanClick())
            Close();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        CmpInventoryItem.OnChanged -= ThingsChanged;
        UIComponents.CleanupOrvCmpList(classCards);
        UIComponents.CleanupOrvCmpList(chestSlots);
    }

    protected override IEnumerator TransInCR()
    {
        StartMotion(FadeInCR(Page_UIWidget));
        yield return Utils.TweenRoutines.Move(Page_UIWidget.Transform, new Vector3(0, -UI.cachedSize.Y, 0), Vector3.Zero, windowTransSpeed, UI.curves.transIn);
    }

    protected override IEnumerator TransOutCR()
    {
        yield return Utils.TweenRoutines.Move(Page_UIWidget.Transform, Page_UIWidget.Transform.LocalPosition, new Vector3(0, -UI.cachedSize.Y, 0), windowTransSpeed, UI.curves.transOut);
    }
}

namespace Emberway;

/// <summary>
/// The wide card of a thing that the player owns or could own: gear, an ability, a class, an item or a tool. Each type has its own panel, and buttons
/// that act at once.
/// </summary>
public sealed partial class CmpInventoryItem : OrvCmp
{
    public const string CMP_NAME = "CmpInventoryItem";

    const int CardHeight = 40;
    const int ToolHeight = 65;

    static readonly List<CmpInventoryItem> shown = [];

    OrvButton Bg_OrvButton = null!;
    UISprite Bg_UISprite = null!;
    UIDragScrollView Bg_UIDragScrollView = null!;
    UISprite BgFlashOL_UISprite = null!;
    UISprite ItemFrame_UISprite = null!;
    UISprite FrameFlash_UISprite = null!;
    UISprite ItemIcon_UISprite = null!;
    OrvLabel ItemName_OrvLabel = null!;
    OrvLabel ItemLevel_OrvLabel = null!;
    OrvUIAnim NewNotif_OrvUIAnim = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;
    OrvButton UpgradeButton_OrvButton = null!;
    UISprite UpgradeCurrencyIcon_UISprite = null!;
    OrvLabel UpgradeCost_OrvLabel = null!;
    OrvButton EquipButton_OrvButton = null!;
    OrvButton UnlockButton_OrvButton = null!;
    UISprite UnlockCurrencyIcon_UISprite = null!;
    OrvLabel UnlockCost_OrvLabel = null!;
    Transform DisabledOverlay_T = null!;
    Transform GearContainer_T = null!;
    Transform AbilityContainer_T = null!;
    Transform ClassContainer_T = null!;
    Transform ItemContainer_T = null!;
    Transform ToolContainer_T = null!;

    public IInventoryItem? inventoryItem;
    public GearInstance? gear;
    public AbilityInventoryItem? ability;
    public CharacterClassDef? characterClassDef;
    public ItemInst? itemInst;
    public ToolInst? toolInst;

    /// <summary>Null while the class hasn't learnt the ability.</summary>
    public AbilityInst? abilityInst;

    /// <summary>The thing is sold: the card stays in its list during the animation, but can't be used any more.</summary>
    bool sold;

    public bool flashOnRefresh;
    public bool quickFlashOnRefresh;

    /// <summary>The index in the owner's list.</summary>
    public int index;

    /// <summary>Raised when a thing was equipped, upgraded or sold, so that screens update their numbers. True when it has left the list.</summary>
    public static event Action<bool>? OnChanged;

    /// <summary>Raised when the player has looked at a new thing.</summary>
    public static event Action? OnSeen;

    static CharacterClassInst Current => PlayerManager.CurrentClassInst!;

    public bool isGear => gear is not null;

    public bool isAbility => ability is not null;

    public bool isCharClass => characterClassDef is not null;

    public bool isItem => itemInst is not null;

    public bool isTool => toolInst is not null;

    public int Height => isTool ? ToolHeight : CardHeight;

    public static CmpInventoryItem Spawn(Transform parent)
    {
        var card = UIComponents.ObjFromTemplate<CmpInventoryItem>(CMP_NAME, parent)!;
        card.flashOnRefresh = card.quickFlashOnRefresh = false;
        shown.Add(card);
        return card;
    }

    public void SetContent(IInventoryItem item, int position)
    {
        (inventoryItem, sold) = (item, false);
        (gear, ability, characterClassDef) = (item as GearInstance, item as AbilityInventoryItem, item as CharacterClassDef);
        (itemInst, toolInst, abilityInst) = (item as ItemInst, item as ToolInst, null);
        transform.SiblingIndex = index = position;
        Refresh();
    }

    public void EnableScrolling(bool enableScrolling)
    {
        Bg_UIDragScrollView.Enabled = enableScrolling;
        foreach (var mod in _cmpToolMods)
            mod.EnableScrolling(enableScrolling);
    }

    /// <summary>Scrolls a long list until the card is in the middle, or as near to it as the list's ends allow.</summary>
    public void BringIntoSight()
    {
        if (Bg_UIDragScrollView is not { Enabled: true, ScrollView: { } list })
            return;
        var above = list.Transform.InverseTransformPoint(transform.Position).Y - list.Panel.ClipArea.Center.Y;
        list.MoveBy(new Vector2(0, -MathF.Round(above)));
        list.Restrict();
    }

    public void ClearNewFlag()
    {
        inventoryItem!.DO_NOT_USE_ClearNewFlag(Current);
        Refresh();
        OnSeen?.Invoke();
    }

    /// <summary>The card that currently shows the thing.</summary>
    public static CmpInventoryItem? Of(IInventoryItem thing) => shown.Find(card => card.inventoryItem == thing && card.gameObject.ActiveInTree);

    /// <summary>Plays the animation for a sold thing.</summary>
    public void PlaySale(int gold)
    {
        sold = true;
        Wait();
        UIComponents.HideSpinner(Spinner_OrvUIAnim);
        Bg_OrvButton.clickCallback = null;
        Game.StartCR(SellJuiceCR(ItemIcon_UISprite, gold));
    }

    /// <summary>The owner's list, in order.</summary>
    public CmpInventoryItem[] Neighbours => [.. shown.Where(card => card.transform.Parent == transform.Parent).OrderBy(card => card.index)];

    /// <summary>Refreshes all cards and informs the screens.</summary>
    /// <param name="listChanged">True when a thing was added or removed.</param>
    public static void Changed(bool listChanged)
    {
        foreach (var card in shown.ToArray())
            card.Refresh();
        OnChanged?.Invoke(listChanged);
    }

    public override void Destroy()
    {
        base.Destroy();
        shown.Remove(this);
        Game.StopCRs(flashes);
        UIComponents.CleanupOrvCmpList(_cmpToolMods);
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    [StaticReset]
    internal static void ResetStatics()
    {
        shown.Clear();
        (OnChanged, OnSeen) = (null, null);
    }
}

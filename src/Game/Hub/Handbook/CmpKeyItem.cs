namespace Emberway;

/// <summary>A key item of the handbook, with a switch where it can be turned off.</summary>
public sealed class CmpKeyItem : OrvCmp
{
    public const string cmpName = "CmpKeyItem";

    UISprite icon_UISprite = null!;
    Transform ActivateButtonOnIcon_T = null!;
    UILabel Title_UILabel = null!;
    UILabel Desc_UILabel = null!;
    Transform new_Icon_T = null!;
    Transform Unknown_T = null!;

    public OrvButton bg_OrvButton = null!;
    public OrvButton ActivateButton_OrvButton = null!;
    public int selectionIndex;
    public KeyItemDef? keyItemDef;
    public KeyItemInst? keyItemInst;

    public static CmpKeyItem Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpKeyItem>(cmpName, parent)!;

    public static void Populate(List<CmpKeyItem> list, Transform parent, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var row = Spawn(parent);
            row.transform.SiblingIndex = row.selectionIndex = i;
            list.Add(row);
        }
    }

    public void SetContent(KeyItemDef shown)
    {
        keyItemDef = shown;
        Refresh();
    }

    public void Refresh()
    {
        if (keyItemDef is not { } def)
            return;
        keyItemInst = PlayerManager.keyItems.GetInst(def.id);
        var owned = keyItemInst is not null;
        gameObject.SetActive(owned || def.showIfUnowned);
        Title_UILabel.Text = def.Name;
        icon_UISprite.Atlas = Game.Def.miscAtlas;
        icon_UISprite.Sprite = owned ? def.Icon : "";
        Unknown_T.SetActive(!owned);
        ActivateButton_OrvButton.Object.SetActive(owned && def.canToggle);
        ActivateButtonOnIcon_T.SetActive(def.canToggle && keyItemInst is { status: 1 });
        Desc_UILabel.Text = (owned ? def.Desc : Game.TEXT("keyitem_notfound")).Replace("{VALUE}", $"{def.value}");
        new_Icon_T.SetActive(keyItemInst is { isNew: true });
    }

    public void NotNew()
    {
        if (keyItemInst is not null)
            keyItemInst.isNew = false;
        new_Icon_T.SetActive(false);
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}

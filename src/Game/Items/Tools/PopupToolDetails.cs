/*
 * Shows a tool's icon, texts and non-default modifications in a card popup whose height follows
 * the number of rows. SetContent takes the card, remembers the tool instance and calls Refresh,
 * which rebuilds the rows and lays out the upgrade button. ShowUpgrade later uses the remembered
 * instance to open the upgrade screen.
 */
namespace Emberway;

/// <summary>The details of a tool and its modifications.</summary>
public sealed class PopupToolDetails : CardWindow
{
    const int HeightWithoutMods = 108;
    const int ModHeight = 36;
    const int UpgradeHeight = 24;
    const int BottomEdge = 9;

    Transform Content_T = null!;
    UISprite BG_UISprite = null!;
    UISprite Icon_UISprite = null!;
    UILabel Name_UILabel = null!;
    UILabel Description_UILabel = null!;
    UIGrid ModGrid_UIGrid = null!;
    OrvButton Close_OrvButton = null!;
    OrvButton Upgrade_OrvButton = null!;

    readonly List<CmpToolModDetails> cmpToolMods = [];
    ToolInst? tool;

    protected override void OnMade()
    {
        base.OnMade();
        transInPos = transOutPos = UIPosition.MidLeft;
        Close_OrvButton.Subscribe(Close);
        Upgrade_OrvButton.Subscribe(ShowUpgrade);
        CloseOnDim();
    }

    public override void SetContent(UIRequest request)
    {
        // Requests of another type, or whose tool has no definition, are ignored and leave the
        // popup's content unchanged.
        if (request is not UIShowToolDetailsRequest { toolInst.ToolDef: { } def } details)
            return;
        TakeCard(details.cmpInventory, details.cards);
        tool = details.toolInst;
        Refresh(def);
    }

    protected override UIRequest RequestFor(CmpInventoryItem other, CmpInventoryItem[] list) =>
        new UIShowToolDetailsRequest
        {
            toolInst = other.toolInst,
            cmpInventory = other,
            cards = list,
        };

    /// <summary>
    /// The parameter is the definition and hides the field of the same name, which holds the
    /// player's instance.
    /// </summary>
    void Refresh(ToolDef tool)
    {
        Icon_UISprite.Sprite = tool.Icon;
        Icon_UISprite.MakePixelPerfect();
        (Name_UILabel.Text, Description_UILabel.Text) = (tool.LocalizedName, tool.LocalizedDescription);
        // Old rows go first, because the popup can be filled again for another card and the height
        // below counts this list.
        UIComponents.CleanupOrvCmpList(cmpToolMods);
        for (var i = 0; i < tool.modificationDefIds.Length; i++)
        {
            // Skips ids without a definition and the default modification, so there can be fewer
            // rows than ids.
            if (DefManager.GetToolModDef<ToolModDef>(tool.modificationDefIds[i]) is not { isDefaultMod: false } mod)
                continue;
            var box = CmpToolModDetails.Spawn(ModGrid_UIGrid.Transform);
            box.SetContent(mod, i);
            cmpToolMods.Add(box);
        }
        ModGrid_UIGrid.Reposition();
        // Two rows give 108 + 2 * 36 = 180. The button then sits at 9 - 180 - 12 = -183, and the
        // background becomes 204 high with the button or 180 without.
        var height = HeightWithoutMods + cmpToolMods.Count * ModHeight;
        // The button depends on the player owning a tool with this id, not on the instance in the
        // request, so a tool that is only being looked at can't be upgraded.
        var raises = PlayerManager.GetToolInst(tool.id) is not null;
        Upgrade_OrvButton.Object.SetActive(raises);
        Upgrade_OrvButton.Transform.LocalPosition = new Vector3(0, BottomEdge - height - UpgradeHeight / 2f, 0);
        SetHeight(BG_UISprite, height + (raises ? UpgradeHeight : 0), Content_T);
    }

    /// <summary>The upgrade screen replaces the open sub-screen and returns to it when closed.</summary>
    void ShowUpgrade()
    {
        if (!CanClick() || tool is null)
            return;
        Close();
        UI.ShowUpgradeSubscreen(new UpgradeSubScreenRequest(tool) { returnTo = UISubType.SubScreenPlayer_V3 });
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(cmpToolMods);
    }
}

/*
 * Shows a tool with one box for each modification that isn't its default. SetContent passes the
 * card and its list to TakeCard and the tool's definition to Refresh, which rebuilds the boxes and
 * sets the height by their number. The boxes live in cmpToolMods and are cleared before each
 * rebuild and in Cleanup.
 */
namespace Emberway;

/// <summary>A tool and what can be made of it.</summary>
public sealed class PopupToolDetails : CardWindow
{
    const int HeightWithoutMods = 108;
    const int ModHeight = 36;

    Transform Content_T = null!;
    UISprite BG_UISprite = null!;
    UISprite Icon_UISprite = null!;
    UILabel Name_UILabel = null!;
    UILabel Description_UILabel = null!;
    UIGrid ModGrid_UIGrid = null!;
    OrvButton Close_OrvButton = null!;

    readonly List<CmpToolModDetails> cmpToolMods = [];

    protected override void OnMade()
    {
        base.OnMade();
        transInPos = transOutPos = UIPosition.MidLeft;
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
    }

    public override void SetContent(UIRequest request)
    {
        // Without a tool definition nothing changes, and Refresh can count on getting one.
        if (request is not UIShowToolDetailsRequest { toolInst.ToolDef: { } def } details)
            return;
        TakeCard(details.cmpInventory, details.cards);
        Refresh(def);
    }

    protected override UIRequest RequestFor(CmpInventoryItem other, CmpInventoryItem[] list) =>
        new UIShowToolDetailsRequest
        {
            toolInst = other.toolInst,
            cmpInventory = other,
            cards = list,
        };

    void Refresh(ToolDef tool)
    {
        Icon_UISprite.Sprite = tool.Icon;
        Icon_UISprite.MakePixelPerfect();
        (Name_UILabel.Text, Description_UILabel.Text) = (tool.LocalizedName, tool.LocalizedDescription);
        UIComponents.CleanupOrvCmpList(cmpToolMods);
        for (var i = 0; i < tool.modificationDefIds.Length; i++)
        {
            // Skips default modifications as well as ids that yield no definition.
            if (DefManager.GetToolModDef<ToolModDef>(tool.modificationDefIds[i]) is not { isDefaultMod: false } mod)
                continue;
            var box = CmpToolModDetails.Spawn(ModGrid_UIGrid.Transform);
            // i is the place in modificationDefIds, not the row: if the first of three is the
            // default, the two boxes get 1 and 2.
            box.SetContent(mod, i);
            cmpToolMods.Add(box);
        }
        ModGrid_UIGrid.Reposition();
        // Counts the boxes really spawned, so two of them give 108 + 2 * 36 = 180.
        SetHeight(BG_UISprite, HeightWithoutMods + cmpToolMods.Count * ModHeight, Content_T);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(cmpToolMods);
    }
}

using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Views;

/// <summary>The running hub, with a panel above it for the widgets that are tested.</summary>
public abstract class WidgetTest : IDisposable
{
    protected readonly TestGame game = new();
    protected readonly Transform board;

    protected WidgetTest()
    {
        game.UntilInHub();
        // The largest tables are still being loaded.
        game.Steps(30);
        UI.PopupRequests.Clear();
        var item = new SceneObject("Board", UI.Main_T);
        item.Add<UIPanel>().SortingOrder = 50;
        board = item.Transform;
        PlayerManager.ModifyGold(-PlayerManager.Gold, false);
        game.Complaints.Clear();
    }

    protected static CharacterClassInst Wearer => PlayerManager.CurrentClassInst!;

    /// <summary>The text or sprite that the player sees on that part; null while the part is hidden.</summary>
    protected static string? Seen(OrvCmp widget, string part)
    {
        var item = Find(widget, part);
        if (!item.ActiveInTree || item.Get<UIWidget>() is not { FinalAlpha: > 0 } shown)
            return null;
        return shown switch
        {
            UILabel label => label.Text,
            UISprite sprite => sprite.Sprite,
            _ => "",
        };
    }

    /// <summary>Finds a part by its name, or by a path of names.</summary>
    static SceneObject Find(OrvCmp widget, string part)
    {
        var item = widget.gameObject;
        foreach (var name in part.Split('/'))
            item = item?.GetAllInChildren<Transform>().FirstOrDefault(child => child.Name == name)?.Object;
        Assert.True(item is not null, $"{widget.gameObject.Name} has no {part}");
        return item!;
    }

    protected static T Part<T>(OrvCmp widget, string part)
        where T : Component => Find(widget, part).Get<T>()!;

    protected static void Press(OrvCmp widget, string part) => Part<OrvButton>(widget, part).OnClick();

    protected static GearInstance Gear(int id, Rarity rarity = Rarity.Basic, int level = 1) =>
        new()
        {
            id = 100 + id,
            gearDefId = id,
            rarity = rarity,
            level = level,
        };

    protected static void Own(params GearInstance[] pieces)
    {
        foreach (var gear in pieces)
            PlayerManager.AddGearInstance(gear);
    }

    public virtual void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }
}

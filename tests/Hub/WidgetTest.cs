using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Hub;

/// <summary>The running hub, with a panel of the test's own over it for widgets.</summary>
public abstract class WidgetTest : IDisposable
{
    protected readonly TestGame game = new();
    protected readonly Transform board;

    protected WidgetTest()
    {
        game.Until(() => UI.IsInScreenGame() && !UI.TransitionInProgress() && !UI.IsShowingPopup());
        // The largest tables still come in one by one.
        game.Steps(30);
        UI.PopupRequests.Clear();
        var item = new SceneObject("Board", UI.Main_T);
        item.Add<UIPanel>().SortingOrder = 50;
        board = item.Transform;
        PlayerManager.ModifyGold(-PlayerManager.Gold, false);
        game.Complaints.Clear();
    }

    protected static CharacterClassInst Wearer => PlayerManager.CurrentClassInst!;

    /// <summary>What the player sees on the part of that name; null while it is hidden.</summary>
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

    /// <summary>By its name, or by a path of names.</summary>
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

using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Hub;

/// <summary>The running hub of a player who has nothing but the first gear, ready to open popups.</summary>
public abstract class PopupTest : IDisposable
{
    protected TestGame game = new();

    readonly HashSet<string> left = [];

    protected PopupTest()
    {
        game.Until(() => UI.IsInScreenGame() && !UI.TransitionInProgress() && !UI.IsShowingPopup());
        PlatformManager.saveData!.finishedTutorial = true;
        PlayerManager.ModifyGold(-PlayerManager.Gold, false);
        PlayerManager.ModifyGems(-PlayerManager.Gems);
    }

    protected static CharacterClassInst Wearer => PlayerManager.CurrentClassInst!;

    /// <summary>A plain piece of gear for the bags.</summary>
    protected static GearInstance Own(int gearDefId)
    {
        PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(DefManager.GetGearDef(gearDefId)!, Rarity.Basic, 1));
        return PlayerManager.GetGearById(gearDefId)!;
    }

    /// <summary>Waits until that popup can be touched.</summary>
    protected void Opened(UISubType popup) => game.Until(() => UI.IsPopupActive(popup) && UI.activePopup!.state == UIBase.State.Active);

    protected void Closed() => game.Until(() => !UI.IsShowingPopup());

    /// <summary>What the open popup says there; null while that part is hidden.</summary>
    protected static string? Seen(string part)
    {
        var item = UI.activePopup!.Object.Find(part) ?? UI.activePopup.Object.GetAllInChildren<Transform>().FirstOrDefault(child => child.Name == part)?.Object;
        Assert.True(item is not null, $"{UI.activePopup.subType} has no {part}");
        if (!item!.ActiveInTree || item.Get<UIWidget>() is not { FinalAlpha: > 0 } shown)
            return null;
        return shown switch
        {
            UILabel label => label.Text,
            UISprite sprite => sprite.Sprite,
            _ => "",
        };
    }

    /// <summary>Kills the process and starts the next one: only what was saved is there.</summary>
    protected void Restart()
    {
        var folder = game.Folder;
        game.Kill();
        game = new TestGame(folder);
        left.Add(folder);
    }

    public virtual void Dispose()
    {
        game.Dispose();
        foreach (var folder in left)
            Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }
}

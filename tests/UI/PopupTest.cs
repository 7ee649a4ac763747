using System.Globalization;
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Views;

/// <summary>The running hub of a player who has only the first gear, ready to open popups.</summary>
public abstract class PopupTest : IDisposable
{
    protected TestGame game = new();

    readonly HashSet<string> left = [];

    protected PopupTest()
    {
        game.UntilInHub();
        PlatformManager.saveData!.finishedTutorial = true;
        PlayerManager.ModifyGold(-PlayerManager.Gold, false);
        PlayerManager.ModifyGems(-PlayerManager.Gems);
    }

    protected static CharacterClassInst Wearer => PlayerManager.CurrentClassInst!;

    /// <summary>Adds a plain piece of gear to the bags.</summary>
    protected static GearInstance Own(int gearDefId)
    {
        PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(DefManager.GetGearDef(gearDefId)!, Rarity.Basic, 1));
        return PlayerManager.GetGearById(gearDefId)!;
    }

    /// <summary>Waits until that popup is open and accepts taps.</summary>
    protected void Opened(UISubType popup) => game.Until(() => UI.IsPopupActive(popup) && UI.activePopup!.state == UIBase.State.Active);

    protected void Closed() => game.Until(() => !UI.IsShowingPopup());

    /// <summary>The text in that part of the open popup; null while the part is hidden.</summary>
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

    protected static int GoldOnBar() =>
        int.Parse(
            CmpTopInfo.instance!.Object.GetAllInChildren<UILabel>().Single(label => label.Name == "GoldVal").Text,
            NumberStyles.AllowThousands,
            CultureInfo.InvariantCulture
        );

    /// <summary>Kills the game and starts it again: only saved data remains.</summary>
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

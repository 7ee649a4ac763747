using Emberway.Tests.Run;

namespace Emberway.Tests.Bosses;

/// <summary>A boss fight in the real game, set up in the same way as in the exhibit.</summary>
public abstract class BossFightTest : RunTest
{
    /// <summary>Enters the arena, and waits until the entrance and the dialogue are over.</summary>
    protected BossHandler Meet(int id)
    {
        Game.MiniCleanup();
        BossExhibit.GoTo(id);
        game.Until(() => BossExhibit.HasMet(justNow: true), 60);
        var boss = Game.currentBoss!;
        Listen(() => boss.playedIntro, 30);
        Assert.True(Game.playerCanUseInput);
        Assert.Equal(id, boss.monsterDef.id);
        return boss;
    }

    /// <summary>Reads all dialogues and taps them away.</summary>
    protected void Listen(Func<bool> until, float seconds)
    {
        for (var left = seconds; !until(); left -= 0.1f)
        {
            Assert.True(left > 0, $"The game said: {string.Join(" | ", game.Complaints)}");
            if (UI.activePopup is PopupDialog { state: UIBase.State.Active } && PopupDialog.showingDialogEnd)
                game.Tap("PopupDialog/NextButton");
            game.Seconds(0.1f);
        }
    }
}

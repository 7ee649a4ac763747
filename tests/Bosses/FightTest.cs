using Emberway.Tests.Run;

namespace Emberway.Tests.Bosses;

/// <summary>A fight in the real game, as the exhibit brings it about.</summary>
public abstract class FightTest : RunTest
{
    /// <summary>In the arena, after the entrance and whatever is said there.</summary>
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

    /// <summary>Whatever is said is read and tapped away.</summary>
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

/*
 * Starts a real run through the showroom and plays it without a player. Show picks the class and
 * the level; Tick advances the game until it has loaded, begins the run once, and from then on
 * hands each step to Play. Play mixes weapon taps and button presses by means of two countdowns.
 * The chosen class stays in its field only until the run has begun, so the field also tells
 * whether that is still to be done.
 */
namespace Emberway;

/// <summary>A class in a real run, with every button pressed in turn. MORE: the hero's level.</summary>
public sealed class ChampionExhibit : Exhibit
{
    const float BetweenTaps = 0.25f;
    const float BetweenButtons = 1.6f;

    /// <summary>Seconds between two presses: buttons don't react during a chain of hits.</summary>
    const float Rest = 0.7f;

    Champion? champion;
    int level = 10;
    float untilTap;
    float untilButton;
    int next;

    public override string Kind => "play";

    public override IEnumerable<string> Names => Champion.All.Select(entry => entry.Class.ToString());

    public override float Moment => 5;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        // A name that matches no class gives null, and then Tick never calls Begin.
        champion = Array.Find(Champion.All, entry => entry.Class.ToString() == name);
        if (more.Count > 0 && int.TryParse(more[0], out var wanted))
            level = wanted;
        Showroom.Start(more);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        if (!Game.loadComplete)
            return;
        if (champion is not null)
            Begin(champion);
        // Cleared in the first loaded step, so that Begin runs once and not in every tick.
        champion = null;
        if (Game.state == GameState.Playing && ScreenHUD.instance.OrNone() is { } hud && !Game.startingGame)
            Play(hud, dt);
    }

    void Begin(Champion one)
    {
        one.Enter(level);
        ScreenGame.StartFirstRun(0);
        Game.player.ModSuper(float.MaxValue);
    }

    void Play(ScreenHUD hud, float dt)
    {
        untilTap -= dt;
        untilButton -= dt;
        var hero = Game.player;
        // A press sets untilButton to 1.6, so taps fall into the first 0.9 seconds after it, about
        // four of them at 0.25 seconds apart. During super they go on without a rest.
        if (untilTap <= 0 && (untilButton > Rest || hero.IsSuperActive()))
        {
            untilTap = BetweenTaps;
            if (hero.IsSuperActive())
                hero.SuperHandleTouch(ActorFactory.currentOnScreenMonsters.FirstOrDefault()?.BodyPos ?? hero.Transform.Position.ModY(4));
            else
                hero.UseWeapon();
        }
        // The countdown goes on below zero while super lasts, so the next button follows in the
        // first tick after it.
        if (untilButton > 0 || !hero.IsSuperNotActive())
            return;
        untilButton = BetweenButtons;
        // The counter isn't reset; its remainder picks the button, so the seventh press, 6 % 6 =
        // 0, is the first ability again.
        switch (next++ % 6)
        {
            case 0:
                hud.AbilityButtonClicked(0);
                break;
            case 1:
                hud.ToolButtonClicked();
                break;
            case 2:
                hud.ItemButtonClick(0);
                break;
            case 3:
                hud.AbilityButtonClicked(1);
                break;
            case 4:
                hud.ItemButtonClick(1);
                break;
            case 5:
                hud.SuperButtonClicked();
                break;
        }
    }
}

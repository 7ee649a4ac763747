namespace Emberway;

/// <summary>
/// Moments of a run that are hard to come by, in the real game: <c>Look moment fall -at 6 out.png</c> shows a hero who fell after three
/// seconds, at any time from then on.
/// </summary>
public sealed class MomentExhibit : Exhibit
{
    const float Beginning = 3;

    static readonly Dictionary<string, Action> moments = new()
    {
        ["fall"] = () => Game.player.SetCurrentHP(0),
        ["rise"] = () => Game.player.AddStatusEffect(new StatusEffect(StatusEffectType.Life, Game.player, 1)),
        ["ember"] = () => Game.StartRunCR(Game.LastDitchCR(Game.player)),
        ["advert"] = () => OrvADS.ShowInterstitialAd(OrvADS.DEFAULT_PLACEMENT),
        ["end"] = Game.FinishLevel,
        ["leave"] = () => Game.StartCR(Game.VoluntaryExitCR(false, false)),
    };

    string wanted = "";
    float time = -1;

    public override string Kind => "moment";

    public override IEnumerable<string> Names => moments.Keys;

    public override float Moment => 6;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        wanted = name;
        Showroom.Start(more);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        if (!Game.loadComplete || wanted == "")
            return;
        if (time < 0)
            ScreenGame.StartFirstRun(0);
        time = MathF.Max(time, 0) + dt;
        if (time < Beginning)
            return;
        moments[wanted]();
        if (wanted == "rise")
            Game.player.SetCurrentHP(0);
        wanted = "";
    }
}

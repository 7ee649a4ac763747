namespace Emberway;

/// <summary>A real run in which an event is triggered after three seconds.</summary>
public abstract class RunExhibit(IReadOnlyDictionary<string, Action<ScreenHUD>> moments) : LiveExhibit
{
    const float Beginning = 3;

    Action<ScreenHUD>? happen;
    float time = -1;

    public override IEnumerable<string> Names => moments.Keys;

    public override float Moment => 6;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        happen = moments[name];
        Showroom.Start(more);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (!Game.loadComplete || happen is null)
            return;
        if (time < 0)
            ScreenGame.StartFirstRun(0);
        time = MathF.Max(time, 0) + dt;
        if (time < Beginning || ScreenHUD.instance.OrNone() is not { } hud)
            return;
        happen(hud);
        happen = null;
    }
}

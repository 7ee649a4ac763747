namespace Emberway.Forge;

/// <summary>An effect that flashes, bursts or glows. Its frames stay at the effect's position.</summary>
public abstract class Effect : Figure
{
    protected override string Folder => "effects";

    protected override int PivotY => Height / 2;

    /// <summary>A clip on a stage of its own size. Time stays between 0 and 1, so that the first and the last frame both show something.</summary>
    protected Clip Burst(string name, int frames, int steps, int size, Action<Stage, float> draw) => Burst(name, frames, steps, size, size, null, draw);

    protected Clip Burst(string name, int frames, int steps, int width, int height, int? below, Action<Stage, float> draw) =>
        Once(name, frames, steps, t => Draw(width, height, below, (t * (frames - 1) + 0.4f) / frames, draw)).Still();

    protected Clip Endless(string name, int frames, int steps, int size, Action<Stage, float> draw) => Endless(name, frames, steps, size, size, null, draw);

    protected Clip Endless(string name, int frames, int steps, int width, int height, int? below, Action<Stage, float> draw) =>
        Loop(name, frames, steps, t => Draw(width, height, below, t, draw)).Still();

    static Picture Draw(int width, int height, int? below, float t, Action<Stage, float> draw)
    {
        var stage = new Stage(width, height, below);
        draw(stage, t);
        return stage.Picture;
    }
}

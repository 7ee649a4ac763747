using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>All animations of the interface. Frames are numbered: "mini_coin_0", "mini_coin_1" ...</summary>
public sealed partial class UIAnims : Atlas
{
    protected override void Plan()
    {
        Sprite("white", () => new Picture(4, 4).Rect(0, 0, 4, 4, White[5]));
        Treasure();
        Chests();
        Balls();
        Taps();
        Flashes();
        Marks();
        Banners();
        Wipes();
        Rays();
        TopBar();
        Hub();
        People();
        Fish();
        Rating();
        Secrets();
    }

    /// <summary>An animation that repeats: the last frame leads back to the first.</summary>
    void Loop(string name, int frames, int width, int height, Action<Stage, float> draw) => Frames(name, frames, width, height, draw, 0);

    /// <summary>An animation that plays once and has nearly vanished in its last frame.</summary>
    void Once(string name, int frames, int width, int height, Action<Stage, float> draw) => Frames(name, frames, width, height, draw, 0.5f);

    void Frames(string name, int frames, int width, int height, Action<Stage, float> draw, float within)
    {
        for (var i = 0; i < frames; i++)
        {
            var t = (i + within) / frames;
            Sprite($"{name}_{i}", () =>
            {
                var stage = new Stage(width, height);
                draw(stage, t);
                return stage.Picture;
            });
        }
    }

    /// <summary>Draws a solid model in the middle of the stage, seen from the front and unscaled.</summary>
    static void Thing(Stage stage, Action<Solids> build) => stage.Model(build, 0);
}

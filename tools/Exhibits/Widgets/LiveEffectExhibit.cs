/*
 * Lays out one star for each motion of UILiveEffect, with its name below. Each entry of the table
 * pairs a word with a function that sets the fields for that motion, so a new motion needs only a
 * new entry.
 */
namespace Emberway;

/// <summary>The idle motions of widgets. The last one ends after a second and leaves its colour.</summary>
public sealed class LiveEffectExhibit : WidgetExhibit
{
    const float RedAfter = 1;

    protected override string Name => "motions";

    protected override void Fill()
    {
        (string Word, Action<UILiveEffect> Choose)[] all =
        [
            ("spin", effect => (effect.rotateConstant, effect.rotSpeedConstant) = (true, 90)),
            ("swing", effect => (effect.rotate, effect.rotationSpeed) = (true, 3)),
            ("float", effect => (effect.floatUpDown, effect.floatAmount, effect.floatSpeed) = (true, 6, 3)),
            ("sideways", effect => (effect.floatLeftRight, effect.floatAmount, effect.floatSpeed) = (true, 6, 3)),
            ("bulge", effect => (effect.bulge, effect.bulgeAmount, effect.bulgeSpeed) = (true, new Vector2(0.3f), new Vector2(3, 5))),
            ("alpha", effect => (effect.useAlphaPulse, effect.alphaMin, effect.alphaMax, effect.alphaPulseSpeed) = (true, 0.2f, 1, 4)),
            ("colour", effect => (effect.useColorPulse, effect.color1) = (true, Color.Red)),
        ];
        foreach (var (i, (word, choose)) in all.Index())
        {
            // Three columns, filled row by row: i = 4 is column 1 of row 1, so x = 85 and y = 130.
            var (x, y) = (30 + 55 * (i % 3), 60 + 70 * (i / 3));
            var star = new SceneObject("Star", Board).Add<UISprite>();
            (star.Sprite, star.Size) = ("icon_star", new Vector2(22, 22));
            // Turns board coordinates, with y growing downwards, into local ones around the
            // centre: (85, 130) becomes (0, 20).
            star.Transform.LocalPosition = new Vector3(x - 85, 150 - y, 0);
            var effect = star.Object.Add<UILiveEffect>();
            // Stays off while the fields are set, so that enabling it starts with the chosen
            // values.
            effect.Enabled = false;
            choose(effect);
            effect.Enabled = true;
            if (effect.useColorPulse)
                Game.DelayedFunction(() => effect.Enabled = false, RedAfter);
            Write(word, x, y + 25);
        }
    }
}

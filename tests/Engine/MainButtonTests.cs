using System.Numerics;
using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway.Tests.Engine;

public sealed class MainButtonTests
{
    /// <summary>
    /// In the scripts, a digit moves the mouse there, d presses its button, u releases it, and | ends a frame. What follows a comma happens after the window
    /// library has looked at the mouse, and before the presses are counted.
    /// </summary>
    [Theory]
    [InlineData("1d|u|", "d1 u1")]
    [InlineData("1du2||", "d1 u1")]
    [InlineData("1d|u2|", "d1 u1")]
    [InlineData("1du2du3||", "d1 u1 d2 u2")]
    [InlineData("1du2d|3|4u|", "d1 u1 d2 u4")]
    [InlineData("1d|u2d|3||u|", "d1 u1 d2 u3")]
    [InlineData("1d|2|3u4|", "d1 u3")]
    [InlineData("1|,d|u||1du||", "d1 u1 d1 u1")]
    [InlineData("1|,du2|||", "d1 u1")]
    public void Each_click_arrives_once_and_at_its_own_place_however_slow_a_frame_is(string script, string expected)
    {
        var counter = new Counter();
        var button = new MainButton(counter, place => place);
        var events = new List<InputEvent>();
        var (place, down, before) = (Vector2.Zero, false, false);
        foreach (var frame in script.Split('|')[..^1])
        {
            var parts = frame.Split(',');
            Play(parts[0]);
            var (seen, was, at) = (down, before, place);
            before = down;
            Play(parts.ElementAtOrDefault(1) ?? "");
            button.Collect(events, seen, seen && !was, !seen && was, true, at);
        }
        Assert.Equal(expected, string.Join(' ', events.Select(item => (item.Kind == InputKind.PointerPressed ? "d" : "u") + item.Position.X)));

        void Play(string moves)
        {
            foreach (var move in moves)
            {
                if (char.IsDigit(move))
                    place = new Vector2(move - '0', 0);
                else if (down = move == 'd')
                    counter.Places.Add((place, null));
                else
                    counter.Places[^1] = (counter.Places[^1].Press, place);
            }
        }
    }

    sealed class Counter : ClickCounter
    {
        public readonly List<(Vector2? Press, Vector2? Release)> Places = [];

        public override int Read() => Places.Count;

        public override (Vector2? Press, Vector2? Release) PlacesOf(int press) => Places.ElementAtOrDefault(press);
    }
}

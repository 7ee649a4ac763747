using System.Numerics;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>The scripted player's single finger, and the Escape key. Positions are interface pixels from the middle of the screen.</summary>
public sealed class Hand(ScriptedGame play)
{
    Vector2 held;

    public bool IsDown { get; private set; }

    public void Tap(Vector2 place)
    {
        Lift();
        play.Tap(place);
    }

    /// <summary>Taps the widget as soon as a player would have seen it.</summary>
    public void Tap(SceneObject widget)
    {
        Lift();
        play.Tap(widget);
    }

    /// <summary>The finger stays there until it is lifted or needed elsewhere.</summary>
    public void Hold(Vector2 place)
    {
        Lift();
        (held, IsDown) = (place, true);
        play.Press(place);
    }

    public void Lift()
    {
        if (!IsDown)
            return;
        IsDown = false;
        play.Release(held);
    }

    public void Drag(Vector2 from, Vector2 to, int steps = 12)
    {
        Lift();
        play.Drag(from, to, steps);
    }

    /// <summary>Drags a list by this distance, and pauses before lifting the finger, so that the list doesn't keep gliding.</summary>
    public void Scroll(Vector2 from, Vector2 by)
    {
        const int Steps = 10;
        Hold(from);
        for (var i = 1; i <= Steps; i++)
            play.Move(held = from + by * i / Steps);
        play.Step(Steps);
        Lift();
    }

    public void Escape() => play.Tap(Key.Escape);

    /// <summary>Switches to another window and back.</summary>
    public void LookAway()
    {
        IsDown = false;
        Input.Feed(new InputEvent(InputKind.FocusLost));
        play.Wait(0.5f);
        Input.Feed(new InputEvent(InputKind.FocusGained));
        play.Step();
    }
}

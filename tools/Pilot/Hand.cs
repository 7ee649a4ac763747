using System.Numerics;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>The player's one finger. It goes by steps, so that he can look while it rests on the glass.</summary>
public sealed class Hand(ScriptedGame play)
{
    const int TapSteps = 3;

    Vector2 place;
    int left;

    public bool IsDown { get; private set; }

    /// <summary>Begins a touch that ends by itself; a held one ends with <see cref="Lift"/>. Places are interface pixels from the middle.</summary>
    public void Touch(Vector2 where, bool hold = false)
    {
        (place, left, IsDown) = (where, hold ? int.MaxValue : TapSteps, true);
        Feed(InputKind.PointerPressed);
    }

    public void Lift()
    {
        if (!IsDown)
            return;
        IsDown = false;
        Feed(InputKind.PointerReleased);
    }

    /// <summary>One step of the game.</summary>
    public void Step()
    {
        if (IsDown && left != int.MaxValue && --left <= 0)
            Lift();
        play.Step();
    }

    void Feed(InputKind kind)
    {
        var scale = (float)Screen.Height / Screen.ArtHeight;
        Input.Feed(new InputEvent(kind, (place + new Vector2(Screen.ArtWidth, Screen.ArtHeight) / 2) * scale));
    }

    /// <summary>Taps the middle of what he sees, and waits for it.</summary>
    public void Tap(SceneObject item)
    {
        Lift();
        play.Tap(item);
    }

    public void Press(Key key) => play.Tap(key);

    public void Drag(Vector2 from, Vector2 to) => play.Drag(from, to);
}

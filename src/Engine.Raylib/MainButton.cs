using System.Numerics;

namespace Emberway.Engine.Raylib;

/// <summary>
/// All presses and releases of the main mouse button, in their order and each at its own place, however slow a frame was. The window library only tells
/// the button's state and the mouse's place at the end of a frame.
/// </summary>
/// <param name="toPicture">Converts a place on the desktop to pixels of the screen.</param>
sealed class MainButton(ClickCounter counter, Func<Vector2, Vector2> toPicture)
{
    /// <summary>The number of presses that had been made by the last frame, and of those that were passed on.</summary>
    int made,
        told;

    /// <summary>Called once a frame.</summary>
    /// <param name="pressed">The button is down, and was up in the last frame.</param>
    /// <param name="released">The button is up, and was down in the last frame.</param>
    /// <param name="isOurs">False while the mouse is used outside the game's area of the window.</param>
    /// <param name="place">Where the mouse is now.</param>
    public void Collect(List<InputEvent> events, bool down, bool pressed, bool released, bool isOurs, Vector2 place)
    {
        if (released)
            Release();
        if (!isOurs)
            told = made;
        if (pressed)
            Press();
        // The library has missed these. One that is still down was pressed again within a frame.
        while (told < made)
        {
            if (down)
                Release();
            Press();
            if (!down)
                Release();
        }
        // The library only knows the latest of these presses in the next frame.
        made = counter.Read();

        void Press() => events.Add(new InputEvent(InputKind.PointerPressed, At(counter.PlacesOf(told++).Press)));
        void Release() => events.Add(new InputEvent(InputKind.PointerReleased, At(counter.PlacesOf(told - 1).Release)));
        Vector2 At(Vector2? known) => known is { } spot ? toPicture(spot) : place;
    }
}

namespace Emberway;

/// <summary>
/// Buttons that appear where the player is still tapping for another reason. They are dim and do nothing until the player has touched nothing else for
/// a moment; the touch that presses them must begin after that.
/// </summary>
/// <param name="paid">Taps that go on without a pause, as in a fight, never pay, even where this button has appeared under them.</param>
public sealed class GuardedButtons(OrvButton paid, params OrvButton[] free)
{
    const float DimAlpha = 0.4f;

    /// <summary>Seconds.</summary>
    const float Calm = 0.8f;

    /// <summary>Seconds without a touch after which a tap on the paid button is meant for it.</summary>
    const float Pause = 0.5f;

    readonly OrvButton paid = paid;
    readonly OrvButton[] buttons = [paid, .. free];
    float calmFor;
    bool touchesButton;

    public void Restart()
    {
        (calmFor, touchesButton) = (0, false);
        Dim(true);
    }

    /// <param name="ready">False keeps the buttons dim while they have no function yet.</param>
    public void Tick(float dt, bool ready = true)
    {
        if (Input.Touches is [{ Phase: TouchPhase.Began }, ..])
            touchesButton = System.Array.Exists(buttons, button => button.Object == UIPointer.Pressed && (button != paid || calmFor > Pause));
        var untouched = Input.Touches.Count == 0;
        calmFor = untouched || touchesButton ? calmFor + dt : 0;
        if (untouched)
            Dim(!ready || calmFor < Calm);
    }

    void Dim(bool dim)
    {
        foreach (var button in buttons)
        {
            button.isDim = dim;
            button.sprite?.Alpha = dim ? DimAlpha : 1;
        }
    }
}

namespace Emberway;

/// <summary>
/// Buttons that appear where the player is still tapping for another reason. They are dim and do nothing until the player has touched nothing else for
/// a moment; the touch that presses them must begin after that.
/// </summary>
public sealed class GuardedButtons(params OrvButton[] buttons)
{
    const float DimAlpha = 0.4f;

    /// <summary>Seconds.</summary>
    const float Calm = 0.8f;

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
            touchesButton = System.Array.Exists(buttons, button => button.Object == UIPointer.Pressed);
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

namespace Emberway;

/// <summary>An arrow over something at an outpost that reacts to a tap. It shows while the hero waits there, until the first tap.</summary>
public sealed class TapMark : Component
{
    /// <summary>The distance from the top of the picture that the arrow keeps, in world units: the top bar lies there.</summary>
    const float BelowTop = 1.2f;

    /// <summary>Seconds without a tap after which the next one isn't part of the fight or the talk before.</summary>
    const float Pause = 0.6f;

    /// <summary>Seconds after which even a player who never stops tapping means what stands there.</summary>
    const float Patience = 5;

    bool wasTapped;
    float withinReachFor;

    /// <summary>False for taps that only go on from something else. To be asked in the step of a tap.</summary>
    public bool IsMeant => UIPointer.PauseBeforePress >= Pause || withinReachFor >= Patience;

    public void Restart()
    {
        (wasTapped, withinReachFor) = (false, 0);
        Object.SetActive(false);
    }

    public void NoteTap() => wasTapped = true;

    public void Tick(float dt, SpriteRenderer thing)
    {
        var rests = Game.player.OrNone() is { IsResting: true };
        withinReachFor = rests && UI.sceneStuffCanBeClicked ? withinReachFor + dt : 0;
        var shows = !wasTapped && rests;
        if (shows && !Object.ActiveSelf)
        {
            var picture = thing.PaintedBounds;
            Transform.Position = picture.Center with { Y = MathF.Min(picture.Max.Y, CameraController.Max.Y - BelowTop) };
        }
        Object.SetActive(shows);
    }
}

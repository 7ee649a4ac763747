namespace Emberway;

/// <summary>An arrow over something at an outpost that reacts to a tap. It shows while the hero waits there, until the first tap.</summary>
public sealed class TapMark : Component
{
    /// <summary>The distance from the top of the picture that the arrow keeps, in world units: the top bar lies there.</summary>
    const float BelowTop = 1.2f;

    bool wasTapped;

    public void Restart()
    {
        wasTapped = false;
        Object.SetActive(false);
    }

    public void NoteTap() => wasTapped = true;

    public void Tick(SpriteRenderer thing)
    {
        var shows = !wasTapped && Game.player.OrNone() is { reachedOutpostCenter: true, leavingOutpost: false };
        if (shows && !Object.ActiveSelf)
        {
            var picture = thing.PaintedBounds;
            Transform.Position = picture.Center with { Y = MathF.Min(picture.Max.Y, CameraController.Max.Y - BelowTop) };
        }
        Object.SetActive(shows);
    }
}

/*
 * Gives tests of single objects a run that stands still, and the means to act on it. The
 * constructor writes one section and starts a map whose only area uses it as start, loop and end.
 * Tests then place things, let time pass with Seconds and act as the player through Swing and Tap.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.World;

/// <summary>Objects on a plain road, with definitions that each test creates.</summary>
public abstract class ThingTest : WorldTest
{
    protected static readonly Vector2 Here = new(0, 0);

    protected static string[] Dropped => [.. Game.currentDroplets.Select(droplet => $"{droplet.Type} for {droplet.AreaId}")];

    protected ThingTest()
    {
        // The section has to be on disk before EnterOwn starts a map that names it.
        Draw("test/only", 32);
        EnterOwn(
            """
            area 1
                folder test
                start only
                loop only
                end only
            zone 1
                area 1
            """
        );
        // Begin has put the hero on the lane and aimed the camera at him; this moves only the
        // hero, three units below Here.
        Game.player.Transform.Position = new Vector3(0, -3, 0);
    }

    /// <summary>A clip with frames of a tenth of a second.</summary>
    protected static OrvAnimationClip Clip(string name, int frames = 1, bool loop = false, string message = "") =>
        new()
        {
            Name = name,
            loop = loop,
            frames =
            [
                .. Enumerable
                    .Range(0, frames)
                    .Select(i => new OrvAnimationFrame
                    {
                        time = 0.09f,
                        alpha = -1,
                        enterData = new() { stringValue = i == frames - 1 ? message : null },
                    }),
            ],
        };

    protected static string? Shown(Component thing) => thing.Object.GetInChildren<OrvAnimator>()!.CurrentAnimationKey;

    /// <summary>
    /// Rounding matters: the quotient of two floats can fall just under a whole number, and a bare
    /// cast would then drop a step.
    /// </summary>
    protected static void Seconds(float seconds) => Steps((int)MathF.Round(seconds / Clock.StepLength));

    /// <summary>Starts a new swing that hits everything near the hero.</summary>
    protected static void Swing(float reach = 5)
    {
        var weapon = Game.player.Object.Find("WeaponCollider")!;
        (weapon.Get<CircleCollider2D>() ?? weapon.Add<CircleCollider2D>()).Radius = reach;
        weapon.SetActive(true);
        // The raised number sets this swing apart from the one before, which used the same
        // collider.
        Game.player.weaponSwingId++;
    }

    protected static void Tap(Vector2 place)
    {
        var pixel = CameraController.mainCam!.WorldToScreen(new Vector3(place, 0));
        Input.Feed(new InputEvent(InputKind.PointerPressed, pixel));
        Input.Feed(new InputEvent(InputKind.PointerReleased, pixel));
    }
}

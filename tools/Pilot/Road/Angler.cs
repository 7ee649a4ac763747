using System.Numerics;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>
/// Fishes with one finger: casts beside a fish, waits, strikes and reels. A careful player stops reeling while the fish pulls and the line is tight;
/// any other player keeps reeling until the line breaks or the fish is caught.
/// </summary>
public sealed class Angler(Session session, bool careful = true)
{
    /// <summary>Seconds without a bite after which the player tries another place.</summary>
    const float Patience = 25;

    const float Pause = 0.7f;

    /// <summary>The number of casts for a short stay.</summary>
    const int Stay = 4;

    /// <summary>The bait lands this far in front of the fish, not on it.</summary>
    const float Lead = 1;

    const float TightLine = 0.7f;
    const float SlackLine = 0.45f;

    readonly Hand hand = session.Hand;
    double actsAt;
    double castAt;
    int leavesAfter = Stay;

    static double Now => Clock.Time;

    public int Casts { get; private set; }

    /// <summary>Makes a few casts, and continues the run.</summary>
    public void PlayAWhile()
    {
        if (Casts < leavesAfter || !FishingManager.IsIdle())
            Play();
        else if (Now >= actsAt && Eyes.Button("FishingControlButton") is { } leave)
        {
            session.Hand.Tap(leave);
            actsAt = Now + Pause;
            leavesAfter = Casts + Stay;
        }
    }

    public void Play()
    {
        if (FishingManager.LineIsOut)
        {
            Reel();
            return;
        }
        if (hand.IsDown)
            hand.Lift();
        if (!FishingManager.IsIdle() || Now < actsAt)
            return;
        actsAt = Now + Pause;
        if (Target() is not { } place)
            return;
        hand.Tap(place);
        Casts++;
        castAt = Now;
    }

    /// <summary>A position in the water that no button covers.</summary>
    Vector2? Target()
    {
        foreach (var fish in FishingManager.Fishies.OrderBy(_ => session.Luck.Next()))
        {
            var wanted = fish.Transform.Position.Vec2() + fish.Transform.Right * Lead;
            var place = Eyes.PlaceInWorld(new Vector3(FishingManager.worldBounds.ClampedPositionInBounds(wanted), 0));
            if (!Eyes.IsCovered(place))
                return place;
        }
        return null;
    }

    void Reel()
    {
        var bobber = FishingManager.bobber;
        if (!bobber.bite)
        {
            if (hand.IsDown)
                hand.Lift();
            if (Now <= castAt + Patience || Eyes.Button("FishingControlButton") is not { } back)
                return;
            hand.Tap(back);
            castAt = Now;
            return;
        }
        var rests =
            careful && bobber.currentOccupier is { state: FishBehavior.HookedFighting } && bobber.TensionPercent > (hand.IsDown ? TightLine : SlackLine);
        if (rests)
            hand.Lift();
        else if (!hand.IsDown)
            hand.Hold(new Vector2(0, -20));
    }
}

/*
 * Shows a splatter that grows, hangs, then drips down and fades before it is killed. The routine
 * belongs to the run, so the clean-up of the scene ends it too. Stick ties the effect to the
 * camera, and IsWiped lets a touch cut the hanging short.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A monster that bursts leaves something on the glass. The player can wipe it off.</summary>
public sealed partial class Game
{
    public static void SpawnScreenSplatter(Vector3 worldPos, ScreenSplatterData data, int variation, float radius) => StartRunCR(SpawnScreenSplatterCR(worldPos, data, variation, radius));

    static IEnumerator SpawnScreenSplatterCR(Vector3 worldPos, ScreenSplatterData data, int variation, float radius)
    {
        // Each axis is drawn on its own, so the spot lies in a square: a radius of 2 allows up to
        // about 2.8 at the corners.
        var place = worldPos.Vec2() + new Vector2(Rng.Range(-radius, radius), Rng.Range(-radius, radius));
        var splatter = new Living<GenEffect>(CreateGenEffect(place, GenEffectType.ScreenSplatter, variation));
        Stick(splatter.Value!);
        splatter.Value!.SetAlpha(data.alpha);
        var dripSpeed = Rng.Range(data.dripSpeedMin, data.dripSpeedMax);
        yield return TweenRoutines.Scale(splatter.Value!.Transform, new Vector3(data.startScale, data.startScale, 1), new Vector3(data.endScale, data.endScale, 1), data.scaleTime, data.scaleCurve);
        // A wipe only ends the hanging; the dripping below follows either way. The value is asked
        // for again on each step, because the effect may be gone after a yield.
        for (var left = Rng.Range(data.hangTimeMin, data.hangTimeMax); left > 0 && splatter.Value is { } hanging && !IsWiped(hanging); left -= dt)
        {
            // The slide follows the hero's speed: a dripSpeed of 0.1 at velocity 5 gives half a
            // unit a second, and none while he stands.
            hanging.Transform.LocalPosition = hanging.Transform.LocalPosition.ModY(-dripSpeed * player.finalVelocity * dt);
            yield return null;
        }
        // The drip is measured from this fixed start, so steps don't add up. If the effect is
        // gone, the loop below doesn't run.
        var from = splatter.Value?.Transform.LocalPosition ?? default;
        for (var time = 0f; time < data.dripTime && splatter.Value is { } dripping; time += dt)
        {
            var part = time / data.dripTime;
            // Without curves both go linearly: a quarter through, a dripDist of 4 has lowered it
            // by 1 and an alpha of 0.8 is down to 0.6.
            dripping.Transform.LocalPosition = from.ModY(-data.dripDist * (data.dripCurve is { Length: > 0 } drip ? drip.Evaluate(part) : part));
            dripping.SetAlpha(data.alpha * (data.fadeCurve is { Length: > 0 } fade ? fade.Evaluate(part) : 1 - part));
            yield return null;
        }
        splatter.Value?.Kill();
    }

    /// <summary>It moves with the picture and not with the road.</summary>
    static void Stick(GenEffect splatter)
    {
        splatter.AddRandomClips();
        splatter.useCustomSortOrder = true;
        splatter.SpriteRenderer.SortingLayer = SortingLayer.PropsOverall;
        // The counter is shared by all splatters, so a newer one is drawn over the older ones.
        splatter.SpriteRenderer.SortingOrder = ScreenSplatterData.splatterOrder++;
        splatter.Transform.SetParent(mainCamera.Transform);
    }

    static bool IsWiped(GenEffect splatter)
    {
        var bounds = splatter.SpriteRenderer.Bounds;
        // The touch borrows the depth of the bounds, so only its place on the plane decides.
        return GameInput.GetTouches().Any(touch => touch.Phase == TouchPhase.Began && bounds.Contains(new Vector3(mainCamera.ScreenToWorld(touch.Position).Vec2(), bounds.Center.Z)));
    }
}

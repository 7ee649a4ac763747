using Emberway.Utils;

namespace Emberway;

/// <summary>Some monsters leave a splash on the screen when they burst. The player can wipe it off.</summary>
public sealed partial class Game
{
    public static void SpawnScreenSplatter(Vector3 worldPos, ScreenSplatterData data, int variation, float radius) =>
        StartRunCR(SpawnScreenSplatterCR(worldPos, data, variation, radius));

    static IEnumerator SpawnScreenSplatterCR(Vector3 worldPos, ScreenSplatterData data, int variation, float radius)
    {
        var place = worldPos.Vec2() + new Vector2(Rng.Range(-radius, radius), Rng.Range(-radius, radius));
        var splatter = new Living<GenEffect>(CreateGenEffect(place, GenEffectType.ScreenSplatter, variation));
        Stick(splatter.Value!, variation);
        splatter.Value!.SetAlpha(data.alpha);
        var dripSpeed = Rng.Range(data.dripSpeedMin, data.dripSpeedMax);
        yield return TweenRoutines.Scale(
            splatter.Value!.Transform,
            new Vector3(data.startScale, data.startScale, 1),
            new Vector3(data.endScale, data.endScale, 1),
            data.scaleTime,
            data.scaleCurve
        );
        for (var left = Rng.Range(data.hangTimeMin, data.hangTimeMax); left > 0 && splatter.Value is { } hanging && !IsWiped(hanging); left -= dt)
        {
            hanging.Transform.LocalPosition = hanging.Transform.LocalPosition.ModY(-dripSpeed * player.finalVelocity * dt);
            yield return null;
        }
        var from = splatter.Value?.Transform.LocalPosition ?? default;
        for (var time = 0f; time < data.dripTime && splatter.Value is { } dripping; time += dt)
        {
            var part = time / data.dripTime;
            dripping.Transform.LocalPosition = from.ModY(-data.dripDist * (data.dripCurve is { Length: > 0 } drip ? drip.Evaluate(part) : part));
            dripping.SetAlpha(data.alpha * (data.fadeCurve is { Length: > 0 } fade ? fade.Evaluate(part) : 1 - part));
            yield return null;
        }
        splatter.Value?.Kill();
    }

    /// <summary>Attaches the splash to the screen instead of the road, with a shape of its own.</summary>
    static void Stick(GenEffect splatter, int variation)
    {
        splatter.AddRandomClips();
        var shapes = splatter.currentDef?.randomClips.randomClips.Count ?? 0;
        splatter.PlayClipIndex(Rng.Range(0, shapes), variation, null, Utils.Random.Bool(), Utils.Random.Bool());
        splatter.useCustomSortOrder = true;
        splatter.SpriteRenderer.SortingLayer = SortingLayer.PropsOverall;
        splatter.SpriteRenderer.SortingOrder = ScreenSplatterData.splatterOrder++;
        splatter.Transform.SetParent(mainCamera.Transform);
    }

    static bool IsWiped(GenEffect splatter)
    {
        var bounds = splatter.SpriteRenderer.Bounds;
        return GameInput
            .GetTouches()
            .Any(touch => touch.Phase == TouchPhase.Began && bounds.Contains(new Vector3(mainCamera.ScreenToWorld(touch.Position).Vec2(), bounds.Center.Z)));
    }
}

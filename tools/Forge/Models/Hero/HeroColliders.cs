using System.Numerics;
using System.Text.Json;

namespace Emberway.Forge;

/// <summary>Writes the hit areas of the hero's weapons for each frame, calculated from the same trails that are drawn.</summary>
public sealed class HeroColliders : Work
{
    // Extends the hit area a little, so that whatever the trail touches is hit.
    const float Margin = 0.12f;
    const float CraterRadius = 0.8f;
    const string ChainClip = "chain_";

    public override void Make(Outputs outputs) => outputs.AddJson("defs/weaponColliders.json", json =>
        {
            json.WriteStartObject();
            json.WriteStartArray("weaponColliders");
            foreach (var kind in Enum.GetValues<WeaponKind>())
            {
                json.WriteStartObject();
                json.WriteNumber("weaponType", (int)kind);
                json.WriteStartArray("animations");
                var leastOfChains = LeastReachOfChains(kind);
                foreach (var clip in HeroMoves.Clips.Where(clip => clip.Beats.Any(beat => beat.Cuts && !beat.Unarmed)))
                    Write(json, clip, kind.BladeLength(), clip.Name.StartsWith(ChainClip, StringComparison.Ordinal) ? leastOfChains : 0);
                json.WriteEndArray();
                json.WriteEndObject();
            }
            json.WriteEndArray();
            json.WriteStartArray("abilityColliders");
            foreach (var clip in HeroMoves.Clips.Where(clip => clip.Name is "gut_shot" or "pierce_strike"))
                Write(json, clip, WeaponKind.Sword.BladeLength());
            json.WriteEndArray();
            json.WriteStartArray("superAbilityColliders");
            WriteSuper(json, 1, "ANIM_ATTACK");
            WriteSuper(json, 2, "ANIM_ATTACK_2");
            json.WriteEndArray();
            json.WriteEndObject();
        });

    static void WriteSuper(Utf8JsonWriter json, int type, string name)
    {
        var move = SuperForm.Moves.First(move => move.Name == name).Move;
        Write(json, HeroMoves.Clips.First(clip => clip.Name == move), type, FurySpirit.Reach, FurySpirit.Scale);
    }

    /// <summary>
    /// A chain only continues when it hits. So with the shortest weapons each of its strikes reaches at least as far as a plain swing, otherwise some
    /// bosses would stand too far away for all of them.
    /// </summary>
    static float LeastReachOfChains(WeaponKind kind) =>
        kind is WeaponKind.Dagger or WeaponKind.Rod
            ? HeroMoves
                .Clips.Where(clip => clip.Name is "Attack" or "attack_2")
                .Min(clip => HitAreas(clip, kind.BladeLength(), 1).Max(area => area?.Reach ?? 0))
            : 0;

    static void Write(Utf8JsonWriter json, HeroClip clip, float length, float leastReach = 0) =>
        Write(json, clip, Array.IndexOf(HeroMoves.Names, clip.Name), length, 1, leastReach);

    static void Write(Utf8JsonWriter json, HeroClip clip, int type, float length, float scale, float leastReach = 0)
    {
        var areas = HitAreas(clip, length, scale);
        Lengthen(areas, clip, leastReach);
        json.WriteStartObject();
        json.WriteNumber("type", type);
        json.WriteStartArray("frames");
        for (var i = 0; i < clip.Beats.Length; i++)
        {
            json.WriteStartObject();
            if (clip.Beats[i].Again)
                json.WriteBoolean("additionalHit", true);
            areas[i]?.Write(json);
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }

    /// <summary>One for each frame; null where the weapon doesn't hit.</summary>
    static HitArea?[] HitAreas(HeroClip clip, float length, float scale) =>
        [.. clip.Beats.Select((beat, i) => beat.Cuts && !beat.Unarmed ? Find(HeroMoves.Frames[clip.Frames[i]], length, scale) : (HitArea?)null)];

    // The hit area of a sweep is a circle around its trail, that of a smash a circle around its crater, and that of a thrust a narrow box along the
    // blade.
    static HitArea Find(HeroFrame frame, float length, float scale)
    {
        var place = Hero.Place(frame).At(Vector3.Zero, null, scale);
        if (frame.From.Smashes)
            return new(new(0, place.Seen(Cut.Crater).Y), CraterRadius * scale, Vector2.Zero);
        var points = Weapon.Trail(frame, length).Select(edge => place.Seen(edge.Outer)).ToArray();
        var hand = place.Seen(new Hero(frame).Rig.RightArm.End);
        if (Weapon.IsThrust(frame))
            return new((points[^1] + hand) / 2, 0, points[^1] - hand);
        var (low, high) = (points.Aggregate(hand, Vector2.Min), points.Aggregate(hand, Vector2.Max));
        var centre = (low + high) / 2;
        return new(centre, points.Max(point => (point - centre).Length()) + Margin, Vector2.Zero);
    }

    /// <summary>Moves the farthest hit area of each strike forward, if it doesn't reach that far.</summary>
    static void Lengthen(HitArea?[] areas, HeroClip clip, float leastReach)
    {
        for (int first = 0, next; first < areas.Length; first = next)
        {
            next = first + 1;
            while (next < areas.Length && !clip.Beats[next].Again)
                next++;
            var farthest = Enumerable.Range(first, next - first).MaxBy(i => areas[i]?.Reach ?? 0);
            if (areas[farthest] is { } area && area.Reach < leastReach)
                areas[farthest] = area.Forward(leastReach - area.Reach);
        }
    }

    /// <param name="Thrust">From the hand to the blade's point; zero for a circle.</param>
    readonly record struct HitArea(Vector2 Centre, float Radius, Vector2 Thrust)
    {
        bool IsCircle => Thrust == Vector2.Zero;

        public float Reach => IsCircle ? Centre.Y + Radius : (Centre + Thrust / 2 + Vector2.Normalize(Thrust) * Margin).Y;

        /// <summary>The hand stays where it is.</summary>
        public HitArea Forward(float by) =>
            IsCircle
                ? this with
                {
                    Centre = Centre + new Vector2(0, by),
                }
                : this with
                {
                    Centre = Centre + new Vector2(0, by / 2),
                    Thrust = Thrust + new Vector2(0, by),
                };

        public void Write(Utf8JsonWriter json)
        {
            if (IsCircle)
            {
                HeroColliders.Write(json, "circleCollider", ("radius", Radius), ("offsetX", Centre.X), ("offsetY", Centre.Y));
                return;
            }
            var angle = MathF.Atan2(-Thrust.X, Thrust.Y) * 180 / MathF.PI;
            // The game rotates the box about the hero, including its offset.
            var offset = Vector2.Transform(Centre, Matrix3x2.CreateRotation(-angle * MathF.PI / 180));
            HeroColliders.Write(
                json,
                "boxCollider",
                ("width", 0.4f),
                ("height", Thrust.Length() + 2 * Margin),
                ("offsetX", offset.X),
                ("offsetY", offset.Y),
                ("angle", angle)
            );
        }
    }

    static void Write(Utf8JsonWriter json, string name, params ReadOnlySpan<(string Name, float Value)> values)
    {
        json.WriteStartObject(name);
        json.WriteBoolean("enabled", true);
        foreach (var (key, value) in values)
            json.WriteNumber(key, MathF.Round(value, 3));
        json.WriteEndObject();
    }
}

using System.Numerics;
using System.Text.Json;

namespace Emberway.Forge;

/// <summary>Writes the hit areas of the hero's weapons for each frame, calculated from the same trails that are drawn.</summary>
public sealed class HeroColliders : Work
{
    // Extends the hit area a little, so that whatever the trail touches is hit.
    const float Margin = 0.12f;
    const float CraterRadius = 0.8f;

    public override void Make(Outputs outputs) => outputs.AddJson("defs/weaponColliders.json", json =>
        {
            json.WriteStartObject();
            json.WriteStartArray("weaponColliders");
            foreach (var kind in Enum.GetValues<WeaponKind>())
            {
                json.WriteStartObject();
                json.WriteNumber("weaponType", (int)kind);
                json.WriteStartArray("animations");
                foreach (var clip in HeroMoves.Clips.Where(clip => clip.Beats.Any(beat => beat.Cuts && !beat.Unarmed)))
                    Write(json, clip, kind.BladeLength());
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

    static void Write(Utf8JsonWriter json, HeroClip clip, float length) => Write(json, clip, Array.IndexOf(HeroMoves.Names, clip.Name), length, 1);

    static void Write(Utf8JsonWriter json, HeroClip clip, int type, float length, float scale)
    {
        json.WriteStartObject();
        json.WriteNumber("type", type);
        json.WriteStartArray("frames");
        for (var i = 0; i < clip.Beats.Length; i++)
        {
            json.WriteStartObject();
            if (clip.Beats[i].Again)
                json.WriteBoolean("additionalHit", true);
            if (clip.Beats[i].Cuts && !clip.Beats[i].Unarmed)
                WriteShape(json, HeroMoves.Frames[clip.Frames[i]], length, scale);
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }

    // The hit area of a sweep is a circle around its trail, that of a smash a circle around its crater, and that of a thrust a narrow box along the
    // blade.
    static void WriteShape(Utf8JsonWriter json, HeroFrame frame, float length, float scale)
    {
        var place = Hero.Place(frame).At(Vector3.Zero, null, scale);
        if (frame.From.Smashes)
        {
            Write(json, "circleCollider", ("radius", CraterRadius * scale), ("offsetY", place.Seen(Cut.Crater).Y));
            return;
        }
        var trail = Weapon.Trail(frame, length);
        var points = trail.Select(edge => place.Seen(edge.Outer)).ToArray();
        var hand = place.Seen(new Hero(frame).Rig.RightArm.End);
        var (low, high) = (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        if (!Weapon.IsThrust(frame))
        {
            (low, high) = (Vector2.Min(low, hand), Vector2.Max(high, hand));
            var centre = (low + high) / 2;
            Write(json, "circleCollider", ("radius", points.Max(point => (point - centre).Length()) + Margin), ("offsetX", centre.X), ("offsetY", centre.Y));
            return;
        }
        var along = points[^1] - hand;
        var middle = (points[^1] + hand) / 2;
        var angle = MathF.Atan2(-along.X, along.Y) * 180 / MathF.PI;
        // The game rotates the box about the hero, including its offset.
        var offset = Vector2.Transform(middle, Matrix3x2.CreateRotation(-angle * MathF.PI / 180));
        Write(json, "boxCollider", ("width", 0.4f), ("height", along.Length() + 2 * Margin), ("offsetX", offset.X), ("offsetY", offset.Y), ("angle", angle));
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

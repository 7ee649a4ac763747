namespace Emberway;

/// <summary>
/// Monsters that attack the hero from the same spot are drawn side by side and in rows, so that the face of each one is visible. Only sprites and bars
/// are moved: walking, attacks and the hero's weapon use the real positions. Projectiles and blasts hit a monster in both places.
/// </summary>
public sealed partial class Monster
{
    /// <summary>The part of two widths that lies between the monsters of a row. Weapons and wings may overlap.</summary>
    const float Beside = 0.95f;

    /// <summary>The part of a monster's height that the one in front may hide.</summary>
    const float Hidden = 0.2f;

    const float LeastBehind = 0.3f;

    /// <summary>The greatest distance between a sprite and its real position. Sprites aren't moved towards the hero, because they would cover the hero.</summary>
    const float MostBehind = 2;
    const float MostBeside = 1.3f;

    /// <summary>Sprites aren't moved further than this from the middle of the road.</summary>
    const float HalfRoad = 1.25f;

    const int Rounds = 6;
    const float Stiffness = 0.5f;
    const float Return = 1;
    const float Ease = 15;

    static readonly float goldenAngle = MathF.PI * (3 - MathF.Sqrt(5));
    static readonly List<Monster> heap = [];

    Transform stance = null!;
    Transform lunge = null!;

    /// <summary>The painted part of the standing monster, around its position.</summary>
    Rect figure;

    /// <summary>The monster's position, and the one at which its sprite has enough room.</summary>
    Vector2 home;
    Vector2 place;

    /// <summary>The sprite's distance from the monster's position.</summary>
    Vector2 aside;

    public static void StandApart(List<Monster> crowd, float dt)
    {
        foreach (var monster in crowd)
        {
            if (!monster.IsBoss && !monster.appearing && monster._currentState == MonsterState.Alive)
                heap.Add(monster);
        }
        foreach (var monster in heap)
        {
            monster.home = monster.Position.Vec2();
            monster.place = monster.home + monster.aside * (1 - Return * dt);
        }
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 1; i < heap.Count; i++)
            {
                for (var j = 0; j < i; j++)
                    Part(heap[i], heap[j]);
            }
            foreach (var monster in heap)
                monster.StayOnRoad();
        }
        foreach (var monster in heap)
            monster.StepAside(dt);
        foreach (var monster in crowd)
            monster.HoldBack();
        heap.Clear();
    }

    static void Part(Monster one, Monster other)
    {
        var between = one.place - other.place;
        var (back, front) = between.Y > 0 ? (one, other) : (other, one);
        var room = new Vector2(
            (one.figure.Width + other.figure.Width) / 2 * Beside,
            MathF.Max(LeastBehind, front.figure.Top - back.figure.Y - back.figure.Height * Hidden)
        );
        if (MathF.Abs(between.X) >= room.X || MathF.Abs(between.Y) >= room.Y)
            return;
        var way = between / room;
        var distance = way.Length();
        if (distance >= 1)
            return;
        // At exactly the same position, each pair is moved apart in another direction.
        if (distance < 0.01f)
            way = new Vector2(MathF.Cos(one.monsterId * goldenAngle), MathF.Sin(one.monsterId * goldenAngle));
        else
            way /= distance;
        way *= room * ((1 - distance) / 2 * Stiffness);
        one.place += way;
        other.place -= way;
    }

    void StayOnRoad()
    {
        // Whoever is caught by an effect is drawn where the effect is.
        if (positionContrained)
            place = home;
        if (!targetPlayer.Exists())
            return;
        var road = targetPlayer.Position.X;
        place.X = Math.Clamp(place.X, home.X - MostBeside, home.X + MostBeside);
        place.X = Math.Clamp(place.X, MathF.Min(home.X, road - HalfRoad), MathF.Max(home.X, road + HalfRoad));
        place.Y = Math.Clamp(place.Y, home.Y, home.Y + MostBehind);
    }

    void StepAside(float dt)
    {
        aside += (place - home - aside) * MathF.Min(1, Ease * dt);
        stance.Position = Transform.Position + new Vector3(aside, 0);
    }

    /// <summary>Monsters step forward when they strike. Those in the back rows would vanish behind the others, so they strike from where they are.</summary>
    void HoldBack() => lunge.LocalPosition = new Vector3(0, MathF.Max(0, -spriteTransform.LocalPosition.Y) * MathF.Min(1, aside.Length()), 0);

    void ResetStance()
    {
        aside = Vector2.Zero;
        stance.LocalPosition = lunge.LocalPosition = Vector3.Zero;
    }

    /// <summary>The figure takes as much room as the largest frames of its walk: slimes are flat between two jumps.</summary>
    void MeasureFigure()
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        if ((anims?.walk ?? anims?.idle) is { } clip)
        {
            foreach (var frame in clip.frames)
            {
                if (frame.sprite is { PaintedRect: var painted })
                    (min, max) = (Vector2.Min(min, painted.Min), Vector2.Max(max, painted.Max));
            }
        }
        var scale = Transform.LocalScale.Vec2();
        figure = min.X < max.X ? Rect.FromMinMax(min * scale, max * scale) : new Rect(-Width / 2, 0, Width, Height);
    }
}

namespace Emberway;

/// <summary>
/// Monsters that attack the hero from the same spot are drawn side by side, so that all of them are visible. Only sprites and bars are moved: hits
/// use the real positions.
/// </summary>
public sealed partial class Monster
{
    // The space that a sprite needs beside and behind another one.
    const float RoomBeside = 0.7f;
    const float RoomBehind = 0.5f;

    // The greatest distance between a sprite and its real position. Sprites aren't moved towards the hero, because they would cover the hero.
    const float MostBeside = 1;
    const float MostBehind = 1.4f;

    const float Push = 5;
    const float Return = 1.5f;

    Transform stance = null!;
    Vector2 aside;
    Vector2 push;

    public static void StandApart(List<Monster> crowd, float dt)
    {
        for (var i = 0; i < crowd.Count; i++)
        {
            for (var j = 0; j < i && crowd[i].JoinsCrowd; j++)
            {
                if (crowd[j].JoinsCrowd)
                    Part(crowd[i], crowd[j]);
            }
        }
        foreach (var monster in crowd)
            monster.StepAside(dt);
    }

    bool JoinsCrowd => !IsBoss && !appearing && _currentState == MonsterState.Alive;

    static void Part(Monster one, Monster other)
    {
        var between = (one.Position.Vec2() + one.aside - other.Position.Vec2() - other.aside) / new Vector2(RoomBeside, RoomBehind);
        var distance = between.Length();
        if (distance >= 1)
            return;
        // At exactly the same position, the sprites are moved apart sideways.
        var way = distance > 0.01f ? between / distance : Vector2.UnitX;
        way *= (1 - distance) / 2;
        one.push += way;
        other.push -= way;
    }

    void StepAside(float dt)
    {
        // A dying monster stays where its sprite was last drawn.
        if (!JoinsCrowd)
            return;
        aside += (push * Push - aside * Return) * dt;
        aside = Vector2.Clamp(aside, new Vector2(-MostBeside, 0), new Vector2(MostBeside, MostBehind));
        push = Vector2.Zero;
        stance.LocalPosition = new Vector3(aside, 0);
    }

    void ResetStance()
    {
        aside = push = Vector2.Zero;
        stance.LocalPosition = Vector3.Zero;
    }
}

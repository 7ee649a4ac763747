using System.Numerics;
using Emberway.Engine;

namespace Emberway;

/// <summary>Something to look at until the game itself begins: marching goblins in their palettes.</summary>
sealed class Demonstration : IGame
{
    readonly SpriteSet goblins = Resources.Load<SpriteSet>("Sprites/monsters/goblin") ?? throw new ContentException("Sprites/monsters/goblin.json", 0, "it is missing");
    readonly List<SpriteRenderer> crowd = [];

    public Demonstration()
    {
        new SceneObject("Camera").Add<Camera>().Background = Color.FromBytes(31, 20, 25);
        for (var i = 0; i < 60; i++)
        {
            var goblin = new SceneObject("Goblin").Add<SpriteRenderer>();
            goblin.Look.Row = i % 3;
            goblin.Transform.Position = new Vector3(Rng.Range(-2.6f, 2.6f), Rng.Range(-5f, 5f), 0);
            crowd.Add(goblin);
        }
    }

    public void Tick(float dt)
    {
        for (var i = 0; i < crowd.Count; i++)
        {
            var place = crowd[i].Transform.Position;
            place.Y = place.Y < -5.5f ? 5 : place.Y - dt;
            crowd[i].Transform.Position = place;
            crowd[i].SortingOrder = -(int)MathF.Round(place.Y * 25);
            crowd[i].Sprite = goblins.Sprites[(int)(Clock.Steps / 6 + i) % 6];
        }
    }

    public void LateTick(float dt) { }
}

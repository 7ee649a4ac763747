namespace Emberway;

/// <summary>Sparks, leaves or snow: a few small sprites that drift around the widget on the same object, each on its own path.</summary>
public sealed class SceneMotes : UIMotion
{
    readonly record struct Mote(UISprite Sprite, float Phase, float Life, Vector2 From, Vector2 Speed, float Sway);

    public SpriteSet? atlas;

    /// <summary>Sprite names, separated by spaces; each particle keeps one of them.</summary>
    public string sprites = "spark";
    public int count = 12;
    public float life = 3;
    public Vector2 speed = new(0, 14);

    /// <summary>The random variation of the speed.</summary>
    public Vector2 spread = new(4, 4);

    /// <summary>The sideways movement in pixels.</summary>
    public float sway = 3;
    public int depth = 5;

    /// <summary>The place to which the particles are drawn at the end.</summary>
    public Vector2 goal;
    public bool gather;

    Mote[] motes = [];
    float time;

    protected override void OnCreate()
    {
        var names = sprites.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var area = Object.Get<UIWidget>()?.Size ?? Vector2.Zero;
        motes = new Mote[count];
        for (var i = 0; i < count; i++)
        {
            var sprite = new SceneObject("Mote", Transform).Add<UISprite>();
            (sprite.Atlas, sprite.Sprite, sprite.Depth) = (atlas, names[i % names.Length], depth);
            sprite.MakePixelPerfect();
            var from = new Vector2(Rng.Range(-0.5f, 0.5f), Rng.Range(-0.5f, 0.5f)) * area;
            motes[i] = new Mote(
                sprite,
                Rng.Value,
                life * Rng.Range(0.7f, 1.3f),
                from,
                speed + new Vector2(Rng.Range(-1f, 1f), Rng.Range(-1f, 1f)) * spread,
                sway * Rng.Range(0.5f, 1.5f)
            );
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        time = 0;
        Advance(0);
    }

    protected override void Advance(float dt)
    {
        time += dt;
        foreach (var mote in motes)
        {
            var age = (time / mote.Life + mote.Phase) % 1;
            var place = mote.From + mote.Speed * (age * mote.Life) + new Vector2(mote.Sway * MathF.Sin((age + mote.Phase) * 2 * MathF.PI), 0);
            if (gather)
                place = Vector2.Lerp(mote.From, goal, age * age);
            mote.Sprite.Transform.LocalPosition = new Vector3(place, 0);
            mote.Sprite.Alpha = Math.Clamp(MathF.Min(age * 6, (1 - age) * 3), 0, 1);
        }
    }
}

/*
 * Plays sprite effects in a bare scene that has a camera and still goblins, but no map or hero.
 * Show turns the name into a list of effect types, Place gives each its spot, and Tick starts the
 * whole list again whenever the countdown runs out. The running effects are kept in a list, so
 * that Begin can end them before it creates the next set.
 */
namespace Emberway;

/// <summary>
/// Sprite effects as they play in a run, with a goblin for scale: one effect by its name, or all defined ones, a dozen on each page. MORE: the
/// palette row.
/// </summary>
public sealed class EffectExhibit : Exhibit
{
    const int Columns = 3;
    const int Rows = 4;

    /// <summary>Effects that have ended are restarted after this many seconds.</summary>
    const float Round = 1.5f;

    readonly List<Living<GenEffect>> shown = [];
    List<GenEffectType> types = [];
    int row = -1;
    float left;

    public override string Kind => "effect";

    public override float Moment => 0.1f;

    static List<GenEffectType> Defined => [.. Enum.GetValues<GenEffectType>().Where(type => Game.Def.genericEffectDefs.GetDef(type) is not null)];

    /// <summary>
    /// The page count is rounded up: 12 effects give 11 / 12 + 1 = 1 page, and 13 give 12 / 12 + 1
    /// = 2.
    /// </summary>
    public override IEnumerable<string> Names =>
        Defined.Select(type => type.ToString()).Concat(Enumerable.Range(0, (Defined.Count - 1) / (Columns * Rows) + 1).Select(page => $"page{page}"));

    public override void Show(string name, IReadOnlyList<string> more)
    {
        Game.state = GameState.Playing;
        row = more.Count > 0 && int.TryParse(more[0], out var number) ? number : -1;
        // "page2" skips 24 types and takes up to 12. Any other name has to parse as one effect
        // type, or Enum.Parse throws.
        types = name.StartsWith("page", StringComparison.Ordinal)
            ? [.. Defined.Skip(int.Parse(name[4..]) * Columns * Rows).Take(Columns * Rows)]
            : [Enum.Parse<GenEffectType>(name)];
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Background = Color.FromBytes(88, 130, 72);
        CameraController.worldBounds = camera.ToWorldBounds();
        for (var i = 0; i < types.Count; i++)
            ShowGoblin(Place(i));
    }

    /// <summary>
    /// A lone effect stands at the origin. In a longer list, index 4 is in column 1 and row 1, so x
    /// = 1.75 * 0 = 0 and y = 3.2 - 2.3 = 0.9.
    /// </summary>
    Vector3 Place(int index) => types.Count == 1 ? Vector3.Zero : new Vector3(1.75f * (index % Columns - 1), 3.2f - 2.3f * (index / Columns), 0);

    static void ShowGoblin(Vector3 place)
    {
        var goblin = new SceneObject("Goblin").Add<SpriteRenderer>();
        goblin.Sprite = Resources.Load<SpriteSet>("Sprites/monsters/goblin")!.Find("idle_0");
        goblin.Transform.Position = place;
        Game.SetSortOrderDepending(goblin, goblin.Transform);
    }

    public override void Tick(float dt)
    {
        Game.dt = dt;
        OrvAnimator.UpdateActiveAnimators(dt);
        // The countdown starts at zero, so the first tick already begins the effects.
        left -= dt;
        if (left <= 0)
            Begin();
        Game.UpdateGenEffects(dt);
    }

    void Begin()
    {
        left = Round;
        GenEffect.IfNotNullKill(shown);
        shown.Clear();
        for (var i = 0; i < types.Count; i++)
            shown.Add(Game.CreateGenEffect(Place(i).Vec2(), types[i], row));
    }
}

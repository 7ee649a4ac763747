using System.Numerics;
using Emberway.Engine;

namespace Emberway.Look;

/// <summary>A picture of everything that the engine can do: "all" with 2,000 marching sprites, "form" without them.</summary>
public sealed class DemonstrationExhibit : Exhibit
{
    const int Crowd = 2000;
    const float Height = 16;

    static readonly string[] greetings =
    [
        "English: the way is long",
        "Deutsch: Der Weg ist weit",
        "Français : la route est longue",
        "Español: ¡el camino es largo!",
        "Italiano: la via è lunga",
        "Português: o caminho é longo",
        "Русский: путь далёк",
        "日本語：道は遠い",
        "한국어: 길은 멀다",
        "简体中文：路很远",
    ];

    readonly List<SpriteRenderer> crowd = [];
    Sprite[] frames = [];
    SceneObject? window;
    int clicks;

    public override string Kind => "demonstration";

    public override IEnumerable<string> Names => ["all", "form"];

    public override void Show(string name, IReadOnlyList<string> more)
    {
        var world = new SceneObject("Camera").Add<Camera>();
        (world.Background, world.Mask) = (Board.Ground, ~(1 << Layer.Interface));
        if (name == "all")
            AddCrowd(world);
        var root = new SceneObject("UIRoot").Add<UIRoot>();
        var eye = new SceneObject("UICamera", root.Transform);
        var camera = eye.Add<Camera>();
        (camera.HalfHeight, camera.Depth, camera.Mask) = (1, 1, 1 << Layer.Interface);
        eye.Add<UICamera>();
        var panel = new SceneObject("Panel", root.Transform).Add<UIPanel>();
        AddButton(panel.Transform);
        AddField(panel.Transform);
        AddList(panel.Transform);
        AddWindow(panel.Transform);
    }

    void AddCrowd(Camera world)
    {
        world.HalfHeight = Height;
        frames = [.. Resources.Load<SpriteSet>("Sprites/monsters/goblin")!.Sprites.Where(sprite => sprite.Name.StartsWith("walk_", StringComparison.Ordinal))];
        Rng.Seed(1);
        for (var i = 0; i < Crowd; i++)
        {
            var goblin = new SceneObject("Goblin").Add<SpriteRenderer>();
            goblin.Look.Row = i % 3;
            goblin.Transform.Position = new Vector3(Rng.Range(-Height / 2, Height / 2), Rng.Range(-Height, Height), 0);
            crowd.Add(goblin);
        }
    }

    void AddButton(Transform parent)
    {
        var button = Place("Button", parent, 0, 120);
        Picture(button, "button_small_green", 120, 20);
        button.Add<BoxCollider2D>().Size = new Vector2(120, 20);
        var label = Text(Place("Text", button.Transform, 0, 0), "Click me");
        var sound = button.Add<SoundSource>();
        sound.Clip = Resources.Load<AudioClip>("Audio/fx/coin_1");
        UIEventListener.On(button).Click += () =>
        {
            sound.Play();
            label.Text = $"{++clicks} clicks";
        };
    }

    static void AddField(Transform parent)
    {
        var field = Place("Field", parent, 0, 92);
        Picture(field, "frame_3", 120, 20);
        field.Add<BoxCollider2D>().Size = new Vector2(120, 20);
        Text(Place("Text", field.Transform, 0, 0), "Write here");
        field.Add<UIInput>();
    }

    static void AddList(Transform parent)
    {
        var list = Place("List", parent, 0, -20).Add<UIPanel>();
        list.Clip = new Vector4(0, 0, 160, 160);
        var grid = new SceneObject("Rows", list.Transform).Add<UIGrid>();
        (grid.Cell, grid.Columns) = (new Vector2(160, 24), 1);
        for (var i = 0; i < 50; i++)
        {
            var row = new SceneObject("Row", grid.Transform);
            Picture(row, "frame_3", 156, 22);
            row.Add<BoxCollider2D>().Size = new Vector2(156, 22);
            row.Add<UIDragScrollView>();
            Text(Place("Text", row.Transform, 0, 0), greetings[i % greetings.Length]);
        }
        grid.Reposition();
        list.Object.Add<UIScrollView>().ResetPosition();
    }

    void AddWindow(Transform parent)
    {
        window = Place("Window", parent, 0, -125);
        Picture(window, "panel_frame_brown", 150, 24);
        Text(Place("Text", window.Transform, 0, 0), "Escape closes this");
    }

    static SceneObject Place(string name, Transform parent, float x, float y)
    {
        var item = new SceneObject(name, parent);
        item.Transform.LocalPosition = new Vector3(x, y, 0);
        return item;
    }

    static void Picture(SceneObject item, string name, int width, int height)
    {
        var sprite = item.Add<UISprite>();
        (sprite.Sprite, sprite.Type, sprite.Size) = (name, UISpriteType.Sliced, new Vector2(width, height));
    }

    static UILabel Text(SceneObject item, string text)
    {
        var label = item.Add<UILabel>();
        (label.Text, label.Outline, label.Depth) = (text, Color.Black, 1);
        return label;
    }

    public override void Tick(float dt)
    {
        for (var i = 0; i < crowd.Count; i++)
        {
            var place = crowd[i].Transform.Position;
            place.Y = place.Y < -Height - 1 ? Height : place.Y - dt;
            crowd[i].Transform.Position = place;
            crowd[i].SortingOrder = -(int)MathF.Round(place.Y * 25);
            crowd[i].Sprite = frames[(Clock.Steps / 5 + i) % frames.Length];
        }
        if (window!.ActiveSelf && UIBackKey.UsePress())
            window.SetActive(false);
    }
}

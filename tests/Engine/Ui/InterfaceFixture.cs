using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Engine.Ui;

/// <summary>
/// A root with a panel, an atlas of plain colours, a font whose letters are all 5 wide and 6 apart, and a painter that draws the result.
/// </summary>
public abstract class InterfaceFixture : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("emberway-").FullName;

    protected InterfaceFixture()
    {
        EngineState.Reset();
        Log.Written += Listen;
        EngineAssets.Register();
        Resources.AddRoot(folder);
        MakeAtlas();
        MakeFont("text", 9, 5);
        MakeFont("small", 5, 3);
        Root = new SceneObject("UIRoot").Add<UIRoot>();
        var camera = new SceneObject("UICamera", Root.Transform);
        camera.Add<Camera>().HalfHeight = 1;
        camera.Add<UICamera>();
        Panel = new SceneObject("View", Root.Transform).Add<UIPanel>();
    }

    sealed class NoGame : IGame
    {
        public void Tick(float dt) { }

        public void LateTick(float dt) { }
    }

    readonly GameLoop loop = new(new NoGame());

    protected void Steps(int count = 1)
    {
        for (var i = 0; i < count; i++)
            loop.Step();
    }

    /// <summary>Sends a pointer event at an interface pixel, and runs the step that handles it.</summary>
    protected void Point(InputKind kind, float x, float y)
    {
        Input.Feed(new InputEvent(kind, (new Vector2(x, y) + new Vector2(85, 150)) * 3));
        Steps();
    }

    protected void Press(float x, float y) => Point(InputKind.PointerPressed, x, y);

    protected void Move(float x, float y) => Point(InputKind.PointerMoved, x, y);

    protected void Release(float x, float y) => Point(InputKind.PointerReleased, x, y);

    protected void Click(float x, float y)
    {
        Press(x, y);
        Release(x, y);
    }

    protected UIRoot Root { get; }

    protected UIPanel Panel { get; }

    protected List<string> Complaints { get; } = [];

    void Listen(LogLevel level, string message)
    {
        if (level >= LogLevel.Warning)
            Complaints.Add(message);
    }

    public virtual void Dispose()
    {
        Log.Written -= Listen;
        EngineState.Reset();
        Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }

    /// <summary>"red" is 4 x 4; "frame" 6 x 6 with a blue border of 2 around green; "arrow" 4 x 2, left half red, right half blue.</summary>
    void MakeAtlas()
    {
        Directory.CreateDirectory(Path.Combine(folder, "Atlases"));
        var pixels = new Pixels(16, 8);
        for (var y = 0; y < 6; y++)
        {
            for (var x = 0; x < 14; x++)
            {
                var inside = x is >= 6 and < 8 && y is >= 2 and < 4;
                var color =
                    x < 4 ? 'r'
                    : x < 10
                        ? inside ? 'g'
                            : 'b'
                    : x < 12 ? 'r'
                    : 'b';
                pixels.Data.AsSpan((y * 16 + x) * 4)["rgb".IndexOf(color)] = 255;
                pixels.Data[(y * 16 + x) * 4 + 3] = 255;
            }
        }
        Png.Write(Path.Combine(folder, "Atlases/UI.png"), pixels);
        File.WriteAllText(
            Path.Combine(folder, "Atlases/UI.json"),
            """
            { "sprites": [ { "n": "red", "r": [0, 0, 4, 4] }, { "n": "frame", "r": [4, 0, 6, 6], "b": [2, 2, 2, 2] }, { "n": "arrow", "r": [10, 0, 4, 2] } ] }
            """
        );
    }

    /// <summary>Every letter is a full block above the baseline.</summary>
    void MakeFont(string name, int size, int width)
    {
        Directory.CreateDirectory(Path.Combine(folder, "Fonts"));
        var pixels = new Pixels(width, size);
        Array.Fill(pixels.Data, (byte)255);
        Png.Write(Path.Combine(folder, $"Fonts/{name}.png"), pixels);
        var letters = Enumerable
            .Range(33, 94)
            .Concat("漢字、。おのすカ".Select(letter => (int)letter))
            .Select(code => $"\"{code}\":[0,0,{width},{size},0,-{size},{width + 1}]");
        File.WriteAllText(
            Path.Combine(folder, $"Fonts/{name}.json"),
            $"{{\"size\":{size},\"lineHeight\":{size + 3},\"ascent\":{size},\"glyphs\":{{\"32\":[0,0,0,0,0,0,{width + 1}],{string.Join(',', letters)}}}}}"
        );
    }

    protected T Make<T>(string name = "Item", Transform? parent = null, Vector2 at = default)
        where T : Component, new()
    {
        var item = new SceneObject(name, parent ?? Panel.Transform);
        item.Transform.LocalPosition = new Vector3(at, 0);
        return item.Add<T>();
    }

    protected UISprite MakeSprite(string sprite, int width = 0, int height = 0, Vector2 at = default, int depth = 0, Transform? parent = null)
    {
        var made = Make<UISprite>(sprite, parent, at);
        made.Depth = depth;
        made.Sprite = sprite;
        if (width > 0)
            made.SetSize(width, height);
        return made;
    }

    protected static Painting Paint() => new();
}

using System.Diagnostics;
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Benches;

/// <summary>
/// Measures a list of 500 rows, each with a frame, two sprites and two texts: the time of a step at rest, while scrolling, with a moving pointer, and
/// with changing texts.
/// </summary>
static class InterfaceBench
{
    const int Rows = 500;
    const int Steps = 600;

    sealed class NoGame : IGame
    {
        public void Tick(float dt) { }

        public void LateTick(float dt) { }
    }

    public static void Run()
    {
        EngineState.Reset();
        GameContent.Open();
        var root = new SceneObject("UIRoot").Add<UIRoot>();
        var camera = new SceneObject("UICamera", root.Transform);
        camera.Add<Camera>().HalfHeight = 1;
        camera.Add<UICamera>();
        // The first run also compiles the code and loads the font, so it isn't measured.
        Build(camera.Transform).List.Object.DestroyNow();
        var watch = Stopwatch.StartNew();
        var (list, labels) = Build(camera.Transform);
        Console.WriteLine($"interface: {Rows} rows made in {watch.Elapsed.TotalMilliseconds:0} ms");

        var loop = new GameLoop(new NoGame());
        var picture = new DrawList();
        void Step()
        {
            loop.Step();
            picture.Clear();
            for (var i = 0; i < Renderer.Active.Count; i++)
                Renderer.Active[i].Draw(picture);
        }
        Measure("at rest", Step);
        var down = true;
        Measure("scrolling", () =>
        {
            list.MoveBy(new Vector2(0, down ? 7 : -7));
            down = list.Restrict() ? !down : down;
            Step();
        });
        var x = 0;
        Measure("pointer moving", () =>
        {
            Input.Feed(new InputEvent(InputKind.PointerMoved, new Vector2(200 + ++x % 100, 450)));
            Step();
        });
        Measure("all texts set again", () =>
        {
            foreach (var label in labels)
                label.SetText("Level 12");
            Step();
        });
        Console.WriteLine($"interface: {picture.Count} pieces in the last picture");
    }

    static (UIScrollView List, List<UILabel> Labels) Build(Transform parent)
    {
        var panel = new SceneObject("List", parent).Add<UIPanel>();
        panel.Clip = new Vector4(0, 0, 160, 200);
        var grid = new SceneObject("Rows", panel.Transform).Add<UIGrid>();
        (grid.Cell, grid.Columns) = (new Vector2(160, 24), 1);
        var labels = new List<UILabel>();
        for (var i = 0; i < Rows; i++)
        {
            var row = new SceneObject("Row", grid.Transform);
            AddSprite(row, "frame_3", Vector2.Zero, new Vector2(158, 22));
            row.Add<BoxCollider2D>().Size = new Vector2(158, 22);
            row.Add<UIDragScrollView>();
            AddSprite(new SceneObject("Icon", row.Transform), "frame_rare", new Vector2(-66, 0), new Vector2(18, 18));
            AddSprite(new SceneObject("Button", row.Transform), "button_small_green", new Vector2(56, 0), new Vector2(40, 16));
            labels.Add(AddLabel(row, -50));
            labels.Add(AddLabel(row, 20));
        }
        grid.Reposition();
        var view = panel.Object.Add<UIScrollView>();
        view.ResetPosition();
        return (view, labels);
    }

    static void AddSprite(SceneObject item, string name, Vector2 place, Vector2 size)
    {
        item.Transform.LocalPosition = new Vector3(place, 0);
        var sprite = item.Add<UISprite>();
        (sprite.Sprite, sprite.Size) = (name, size);
    }

    static UILabel AddLabel(SceneObject row, float x)
    {
        var item = new SceneObject("Text", row.Transform);
        item.Transform.LocalPosition = new Vector3(x, 0, 0);
        var label = item.Add<UILabel>();
        (label.Text, label.Outline, label.Depth, label.Pivot) = ("Level 12", Color.Black, 1, UIPivot.Left);
        return label;
    }

    static void Measure(string what, Action step)
    {
        for (var i = 0; i < Steps; i++)
            step();
        var (builds, before, watch) = (UIWidget.Builds, GC.GetAllocatedBytesForCurrentThread(), Stopwatch.StartNew());
        for (var i = 0; i < Steps; i++)
            step();
        var time = watch.Elapsed.TotalMicroseconds / Steps;
        Console.WriteLine(
            $"interface, {what}: {time:0} us a step, {(GC.GetAllocatedBytesForCurrentThread() - before) / Steps} bytes, {(float)(UIWidget.Builds - builds) / Steps:0.0} widgets built anew"
        );
    }
}

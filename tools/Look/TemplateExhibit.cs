using System.Numerics;
using Emberway.Engine;

namespace Emberway.Look;

/// <summary>A template as the game builds it: interface objects on their canvas, everything else in the world.</summary>
sealed class TemplateExhibit : Exhibit
{
    public override string Kind => "template";

    public override IEnumerable<string> Names => Files("", ".xml");

    public override void Show(string name, IReadOnlyList<string> more)
    {
        var template = Resources.Load<SceneObject>(name)!;
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Background = Board.Ground;
        Transform? parent = null;
        if (name.StartsWith("UI/", StringComparison.Ordinal))
        {
            camera.HalfHeight = 1;
            camera.Mask = 1 << Layer.Interface;
            var root = new SceneObject("Canvas");
            root.Add<UIRoot>();
            root.Add<UIPanel>();
            parent = root.Transform;
        }
        var shown = Scene.Instantiate(template, Vector3.Zero, 0, parent);
        if (!shown.ActiveSelf)
            shown.SetActive(true);
    }
}

namespace Emberway;

/// <summary>A section as it lies in the world, from its middle or from the height that is asked for.</summary>
public sealed class SectionExhibit : Exhibit
{
    public override string Kind => "section";

    public override IEnumerable<string> Names => Files(LevelFiles.Folder, ".txt").Where(name => name.Count(letter => letter == '/') > 1);

    /// <param name="more">The mood, and the height in units.</param>
    public override void Show(string name, IReadOnlyList<string> more)
    {
        var plan = Resources.Load<SectionPlan>($"{name}#{more.ElementAtOrDefault(0) ?? "0"}")!;
        var section = Scene.Instantiate(plan.Template);
        section.MoveTo(Vector3.Zero);
        section.SetCurrentPath(MapPathType.Straight);
        var height = more.Count > 1 && ValueReader.TryRead(typeof(float), more[1], out var value) ? (float)value! : plan.Size.Y / 2;
        var place = section.PosOnPathFromWorldPos(new Vector3(0, height, 0), LanePosition.CenterLane, out _);
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = place with { Y = height };
    }
}

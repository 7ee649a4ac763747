namespace Emberway;

/// <summary>
/// Shows a section with everything on it: <c>Look section levels/fields/mill 1 12 out.png</c> shows its second mood at a height of 12 units; "whole"
/// instead of the height shows all of it.
/// </summary>
public sealed class SectionExhibit : Exhibit
{
    public override string Kind => "section";

    public override IEnumerable<string> Names =>
        Files(LevelFiles.Folder, ".txt")
            .Where(name => name.Count(letter => letter == '/') > 1 && !name.EndsWith(LevelFiles.LegendName, StringComparison.Ordinal));

    /// <param name="more">The number of the mood, and the height in units.</param>
    public override void Show(string name, IReadOnlyList<string> more)
    {
        var plan = Resources.Load<SectionPlan>($"{name}#{more.ElementAtOrDefault(0) ?? "0"}")!;
        DefManager.LoadAllDefs(true);
        Game.player = ActorFactory.CreatePlayer();
        Game.player.Object.SetActive(false);
        Game.currentStats = new GameStats();
        Game.state = GameState.Playing;
        var section = Scene.Instantiate(plan.Template);
        section.MoveTo(Vector3.Zero);
        section.SetCurrentPath(MapPathType.Straight);
        if (more.ElementAtOrDefault(1) == "whole")
            ShowAll(section, plan.Size);
        else
            ShowPart(section, more.Count > 1 && ValueReader.TryRead(typeof(float), more[1], out var height) ? (float)height! : plan.Size.Y / 2);
        section.InitNodeData(plan.Node);
        section.SpawnAll();
    }

    static void ShowPart(MapSection section, float height)
    {
        var place = section.PosOnPathFromWorldPos(new Vector3(0, height, 0), LanePosition.CenterLane, out _);
        var view = Scene.Instantiate(Game.LoadRes<CameraController>("World/MainCam")!);
        view.Transform.Position = place with { Y = height };
        CameraController.RefreshBounds();
    }

    static void ShowAll(MapSection section, Vector2 size)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Target = new RenderTexture("Section", (int)(size.X * Sprite.PixelsPerUnit), (int)(size.Y * Sprite.PixelsPerUnit));
        camera.HalfHeight = size.Y / 2;
        camera.Transform.Position = section.TilemapWorldBounds.Center;
        CameraController.worldBounds = section.TilemapWorldBounds;
    }

    public override void Tick(float dt)
    {
        Game.UpdateObstacles(dt);
        Game.UpdatePickups(dt);
        Game.UpdateBreakables(dt);
        OrvAnimator.UpdateActiveAnimators(dt);
        Game.UpdateGenEffects(dt);
    }
}

namespace Emberway;

/// <summary>
/// Plays a cut scene at its place on the road: <c>Look scene GobboGates -at 4 -shots 8 -every 1 out.png</c>. Each text stays open for about a second.
/// The first answer is chosen, or the one whose number is given as a further argument, and the hero attacks all the time.
/// </summary>
public sealed class SceneExhibit : Exhibit
{
    const float ReadingTime = 1.2f;
    const int StepsATap = 20;

    MapNodeDef? node;
    int answer;
    int step;
    float read;

    public override string Kind => "scene";

    public override float Moment => 6;

    static IEnumerable<(string Name, MapNodeDef Node)> Scenes =>
        from node in Game.Def.AdventureMap.mapNodeDefs
        from scene in node.cutScenes
        select (scene.toView!.ResourceName, node);

    public override IEnumerable<string> Names => Scenes.Select(scene => scene.Name).Distinct();

    public override void Show(string name, IReadOnlyList<string> more)
    {
        node = Scenes.First(scene => scene.Name == name).Node;
        answer = more.Select(word => int.TryParse(word, out var number) ? number : 0).FirstOrDefault(0);
        Showroom.Start(more);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        if (!Game.loadComplete)
            return;
        if (node is not null)
            Begin(node);
        node = null;
        Play(dt);
    }

    static void Begin(MapNodeDef node)
    {
        RoadExhibit.Begin(node.areaId);
        Game.WarpToNode(node, continueWalking: true, pCanUseInput: true, resetPlayer: false);
    }

    void Play(float dt)
    {
        read = PopupDialog.showingDialogEnd ? read + dt : 0;
        if (read > ReadingTime)
            PopupDialog.Answer(answer);
        else if (Game.state == GameState.Playing && step++ % StepsATap == 0)
            Game.player.UseWeapon();
    }
}

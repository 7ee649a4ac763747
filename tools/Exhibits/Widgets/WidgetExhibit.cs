namespace Emberway;

/// <summary>
/// A group of hub widgets in all their states, on a plain background, for a new player: <c>Look widget slots out.png</c>. A further word is the
/// language. Each group has its own class.
/// </summary>
public abstract class WidgetExhibit : Exhibit
{
    /// <summary>The largest tables are loaded after the hub has opened.</summary>
    const int StepsToLoad = 30;

    SceneObject? board;
    int steps;

    public override string Kind => "widget";

    protected abstract string Name { get; }

    public override IEnumerable<string> Names => [Name];

    public override float Moment => 2;

    protected static CharacterClassInst Wearer => PlayerManager.CurrentClassInst!;

    protected Transform Board => board!.Transform;

    protected abstract void Fill();

    public override void Show(string name, IReadOnlyList<string> more)
    {
        Showroom.Start(more);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        if (board is not null || !Game.loadComplete || steps++ < StepsToLoad)
            return;
        board = new SceneObject("Board", UI.Main_T);
        board.Add<UIPanel>().SortingOrder = 50;
        var ground = new SceneObject("Ground", Board).Add<UISprite>();
        (ground.Sprite, ground.Type, ground.Size, ground.Color, ground.Depth) = (
            "white",
            UISpriteType.Sliced,
            new Vector2(180, 310),
            Colors.HexToColor("2a2444"),
            -10
        );
        Fill();
    }

    /// <summary>Places a widget with a caption below it, in interface pixels from the upper left corner.</summary>
    protected T Put<T>(T widget, float x, float y, string word = "", float below = 19)
        where T : OrvCmp
    {
        widget.transform.LocalPosition = new Vector3(x - 85, 150 - y, 0);
        Write(word, x, y + below);
        return widget;
    }

    protected void Write(string word, float x, float y)
    {
        if (word == "")
            return;
        var label = new SceneObject("Word", Board).Add<UILabel>();
        (label.Text, label.FontSize, label.Color, label.Depth) = (word, 7, Colors.HexToColor("9a93a8"), 100);
        label.Font = Resources.Load<BitmapFont>("counter")!;
        label.Transform.LocalPosition = new Vector3(x - 85, 150 - y, 0);
    }
}

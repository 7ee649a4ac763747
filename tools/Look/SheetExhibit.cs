using Emberway.Engine;

namespace Emberway.Look;

sealed class SheetExhibit : Exhibit
{
    public override string Kind => "sheet";

    public override float Moment => 0;

    public override IEnumerable<string> Names => Files("Sprites", ".json").Concat(Files("Atlases", ".json"));

    public override void Show(string name, IReadOnlyList<string> more)
    {
        var set = Resources.Load<SpriteSet>(name)!;
        var row = more.Count > 0 && int.TryParse(more[0], out var number) ? number : 0;
        var board = new Board(set.Sprites.Length, set.Sprites);
        for (var i = 0; i < set.Sprites.Length; i++)
            board.Add(set.Sprites[i], $"{i} {set.Sprites[i].Name}").Look.Row = row;
    }
}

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
        var row = more.Select(word => int.TryParse(word, out var number) ? number : 0).FirstOrDefault(number => number > 0);
        var part = more.FirstOrDefault(word => !int.TryParse(word, out _)) ?? "";
        var shown = set.Sprites.Index().Where(entry => entry.Item.Name.Contains(part, StringComparison.OrdinalIgnoreCase)).ToArray();
        if (shown.Length == 0)
            throw new LookException($"{name} has no sprite with \"{part}\" in its name.");
        var board = new Board(shown.Length, [.. shown.Select(entry => entry.Item)]);
        foreach (var (i, sprite) in shown)
            board.Add(sprite, $"{i} {sprite.Name}").Look.Row = row;
    }
}

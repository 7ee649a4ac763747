using System.Numerics;
using Emberway.Engine;

namespace Emberway.Look;

/// <summary>A clip's frames side by side, all on the same ground, each with its length in steps.</summary>
sealed class ClipExhibit : Exhibit
{
    public override string Kind => "clip";

    public override float Moment => 0;

    public override IEnumerable<string> Names =>
        Files("Animations", ".clips.json")
            .SelectMany(folder => Resources.Load<OrvAnimationClip.ClipFile>(folder)!.Keys.Order(StringComparer.Ordinal).Select(clip => $"{folder}/{clip}"));

    public override void Show(string name, IReadOnlyList<string> more)
    {
        var clip = Resources.Load<OrvAnimationClip>(name)!;
        var row = more.Select(word => int.TryParse(word, out var number) ? number : 0).LastOrDefault();
        var worn = more.Where(word => !int.TryParse(word, out _))
            .DefaultIfEmpty(GuessSheet(name))
            .Select(sheet =>
                Resources.Load<SpriteSet>(sheet)
                ?? (
                    clip.frames.Exists(frame => frame.sprite is not null)
                        ? null
                        : throw new LookException(
                            $"The frames of {name} are numbers in the wearer's sheet, and \"{sheet}\" is none. Name it: Look clip {name} Sprites/... out.png"
                        )
                )
            )
            .ToList();
        var layers = worn.ConvertAll(sheet => clip.frames.ConvertAll(frame => frame.sprite ?? sheet?.Sprites.ElementAtOrDefault(frame.frame)));
        var board = new Board(clip.frames.Count, [.. layers.SelectMany(layer => layer).OfType<Sprite>()], 16);
        for (var i = 0; i < clip.frames.Count; i++)
        {
            var frame = clip.frames[i];
            var figure = board.Add(layers[0][i], $"{i}: {MathF.Floor(frame.time * 60) + 1} {frame.enterData.stringValue}");
            var place = figure.Transform.Position;
            ApplyAppearance(figure, frame, row);
            foreach (var layer in layers.Skip(1))
                ApplyAppearance(Board.Show(layer[i], place), frame, row);
        }
    }

    static void ApplyAppearance(SpriteRenderer figure, OrvAnimationFrame frame, int row)
    {
        figure.Look.Row = row;
        (figure.FlipX, figure.FlipY) = (frame.flipX, frame.flipY);
        figure.Transform.Position += new Vector3(frame.offset, 0);
        figure.Transform.LocalRotation = frame.rotation;
        if (frame.alpha >= 0)
            figure.Color = Color.White.WithAlpha(1 - frame.alpha);
    }

    /// <summary>A figure's clips and sheets usually have the same path.</summary>
    static string GuessSheet(string clip)
    {
        var folder = "Sprites" + clip[clip.IndexOf('/')..clip.LastIndexOf('/')];
        return Files("Sprites", ".json").FirstOrDefault(sheet => sheet == folder || sheet.StartsWith(folder + '/', StringComparison.Ordinal)) ?? folder;
    }
}

using System.Globalization;

namespace Emberway.Look;

/// <summary>The request that the command line makes.</summary>
sealed record Request(string Kind, string Name, IReadOnlyList<string> More, string File, int Scale, float? Moment, int Shots)
{
    /// <summary>Seconds between two frames.</summary>
    public float Every { get; init; }

    public bool MeasuresLanes { get; init; }

    public const string Help = """
        Look list [WORD]                 everything that can be looked at, or what has the word in its name
        Look open KIND NAME [MORE...]    in a window, to be clicked
        Look album FOLDER [LANGUAGE]     every screen and some moments of a run, a picture each
        Look KIND NAME [MORE...] out.png
            sheet    Sprites/monsters/goblin       every sprite with its index and name; MORE are a part of the names and a palette row
            palette  Palettes/goblin               every row with its colours
            clip     Animations/character/Run      its frames side by side; MORE are the sheets worn, back to front, and a palette row
            template UI/Popups/X                   built and shown as in the game
            demonstration all                      what the engine can do
        Options: -x4 pixels a pixel; -at 1.5 seconds to wait, or to stay open; -shots 6 pictures side by side, -every 0.1 seconds;
                 -lanes tells how much of them the interface covers in a run
        """;

    public static Request? Parse(string[] args)
    {
        var (scale, shots, every, lanes) = (4, 1, 0.1f, false);
        float? moment = null;
        var words = new List<string>();
        for (var i = 0; i < args.Length; i++)
        {
            if (args[i].StartsWith("-x", StringComparison.Ordinal) && int.TryParse(args[i][2..], out var times) && times is > 0 and < 17)
                scale = times;
            else if (args[i] == "-at" && i + 1 < args.Length && float.TryParse(args[i + 1], CultureInfo.InvariantCulture, out var seconds))
                (moment, i) = (seconds, i + 1);
            else if (args[i] == "-shots" && i + 1 < args.Length && int.TryParse(args[i + 1], out var count) && count is > 0 and < 33)
                (shots, i) = (count, i + 1);
            else if (args[i] == "-every" && i + 1 < args.Length && float.TryParse(args[i + 1], CultureInfo.InvariantCulture, out every))
                i++;
            else if (args[i] == "-lanes")
                lanes = true;
            else if (args[i].StartsWith('-'))
                return null;
            else
                words.Add(args[i]);
        }
        if (words is ["list", ..])
            return new Request("list", words.ElementAtOrDefault(1) ?? "", [], "", scale, moment, shots);
        if (words is ["album", var folder, ..])
            return new Request("album", folder, words[2..], "", scale, moment, shots);
        if (words is ["open", var kind, var name, ..])
            return new Request(kind, name, words[3..], "", scale, moment, shots);
        return words.Count >= 3 && words[^1].EndsWith(".png", StringComparison.Ordinal)
            ? new Request(words[0], words[1], words[2..^1], words[^1], scale, moment, shots) { Every = every, MeasuresLanes = lanes }
            : null;
    }
}

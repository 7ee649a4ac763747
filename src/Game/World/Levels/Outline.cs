/*
 * Turns indented text into a tree of lines, which the readers of game content then walk by key.
 * Read builds the tree; the other methods look up child lines and convert words to values. Each
 * line remembers its file and number, so a failed conversion can report where the bad word stands.
 */
namespace Emberway;

/// <summary>A line of a text file with the more deeply indented lines below it. Lines that begin with a double slash are comments.</summary>
public sealed class Outline(string file, int number, string text)
{
    public string File { get; } = file;

    public int Number { get; } = number;

    public string Text { get; } = text;

    public List<Outline> Below { get; } = [];

    /// <summary>The line's first word.</summary>
    public string Key { get; } = text.Split(' ', 2)[0];

    /// <summary>The text after the first word.</summary>
    public string Value { get; } = text.Split(' ', 2) is [_, var rest] ? rest.Trim() : "";

    /// <summary>
    /// Split anew at each call; empty for a line that has only a key.
    /// </summary>
    public string[] Words => Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can write "?? throw
    /// line.Fault(...)".
    /// </summary>
    public ContentException Fault(string reason) => new(File, Number, reason);

    public Outline? Find(string key) => Below.Find(line => line.Key == key);

    public IEnumerable<Outline> All(string key) => Below.Where(line => line.Key == key);

    public float Float(string word) => ValueReader.TryRead(typeof(float), word, out var value) ? (float)value! : throw Fault($"\"{word}\" is no number");

    public int Int(string word) => ValueReader.TryRead(typeof(int), word, out var value) ? (int)value! : throw Fault($"\"{word}\" is no whole number");

    /// <summary>
    /// Ignores case. TryParse also accepts any number, so IsDefined is needed to reject numbers
    /// that name no member.
    /// </summary>
    public T Enum<T>(string word)
        where T : struct, Enum =>
        System.Enum.TryParse<T>(word, true, out var value) && System.Enum.IsDefined(value) ? value : throw Fault($"there is no {typeof(T).Name} \"{word}\"");

    public static Outline Read(string file, string text)
    {
        var root = new Outline(file, 0, "");
        // The root's indent of -1 is below that of any line, so the loop that pops never empties
        // the stack.
        var open = new Stack<(int Indent, Outline Line)>([(-1, root)]);
        var number = 0;
        foreach (var raw in text.Split('\n'))
        {
            // Blank lines and comments count too, so that faults give the line number an editor
            // shows.
            number++;
            var line = raw.TrimEnd();
            var content = line.TrimStart();
            if (content.Length == 0 || content.StartsWith("//", StringComparison.Ordinal))
                continue;
            var indent = line.Length - content.Length;
            // Closes lines that are indented as deeply or deeper; what remains on top is the
            // parent. After indents 0, 2 and 4, a line at 2 closes two lines and joins the one at
            // 0.
            while (open.Peek().Indent >= indent)
                open.Pop();
            var item = new Outline(file, number, content);
            open.Peek().Line.Below.Add(item);
            open.Push((indent, item));
        }
        return root;
    }
}

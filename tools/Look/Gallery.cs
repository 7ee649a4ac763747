using System.Reflection;
using Emberway.Engine;

namespace Emberway.Look;

/// <summary>All exhibits of the engine, the game and this tool.</summary>
static class Gallery
{
    static readonly Exhibit[] exhibits =
    [
        .. new[] { typeof(Exhibit).Assembly, typeof(ViewExhibit).Assembly, Assembly.GetExecutingAssembly() }
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => type.IsSubclassOf(typeof(Exhibit)) && !type.IsAbstract)
            .Select(type => (Exhibit)Activator.CreateInstance(type)!)
            .OrderBy(exhibit => exhibit.Kind, StringComparer.Ordinal),
    ];

    public static void List(string word)
    {
        foreach (var exhibit in exhibits)
        {
            foreach (var name in exhibit.Names.Where(name => name.Contains(word, StringComparison.OrdinalIgnoreCase) || exhibit.Kind == word))
                Console.WriteLine($"{exhibit.Kind} {name}");
        }
    }

    public static IEnumerable<string> Names(string kind) => exhibits.Where(exhibit => exhibit.Kind == kind).SelectMany(exhibit => exhibit.Names);

    /// <summary>Finds the exhibit and its full name. The end of a name is enough when no other name ends like it.</summary>
    public static (Exhibit Exhibit, string Name) Find(string kind, string name)
    {
        var candidates = exhibits.Where(exhibit => exhibit.Kind == kind).SelectMany(exhibit => exhibit.Names.Select(known => (exhibit, known))).ToList();
        if (candidates.Count == 0)
            throw new LookException(
                $"There is no kind \"{kind}\" with anything in it. Kinds: {string.Join(", ", exhibits.Select(exhibit => exhibit.Kind).Distinct())}"
            );
        if (candidates.Find(candidate => candidate.known == name) is { known: not null } exact)
            return exact;
        var alike = candidates.FindAll(candidate => candidate.known.EndsWith('/' + name, StringComparison.OrdinalIgnoreCase));
        if (alike.Count == 1)
            return alike[0];
        if (alike.Count == 0)
            alike = candidates.FindAll(candidate => candidate.known.Contains(name[(name.LastIndexOf('/') + 1)..], StringComparison.OrdinalIgnoreCase));
        throw new LookException(
            $"There is no {kind} \"{name}\"."
                + (
                    alike.Count > 0
                        ? " Did you mean:\n  " + string.Join("\n  ", alike.Take(12).Select(candidate => candidate.known))
                        : $" \"Look list {kind}\" names all."
                )
        );
    }
}

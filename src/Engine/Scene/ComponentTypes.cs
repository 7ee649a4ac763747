using System.Reflection;

namespace Emberway.Engine;

/// <summary>
/// The names by which templates and bound fields refer to component types. They are part of the content format: renaming a class requires renaming it
/// in every template.
/// </summary>
public static class ComponentTypes
{
    static readonly Dictionary<string, Type> byName = Collect(typeof(ComponentTypes).Assembly);

    /// <summary>Registers every component of an assembly. Two with the same name are a programming error.</summary>
    public static void Register(Assembly assembly)
    {
        foreach (var (name, type) in Collect(assembly))
        {
            if (byName.TryGetValue(name, out var known) && known != type)
                throw new InvalidOperationException($"Two component types are called {name}");
            byName[name] = type;
        }
    }

    public static Type? Find(string name) => byName.GetValueOrDefault(name);

    static Dictionary<string, Type> Collect(Assembly assembly) =>
        assembly
            .GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.ContainsGenericParameters)
            .ToDictionary(type => type.Name);
}

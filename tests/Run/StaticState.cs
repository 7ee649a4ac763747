using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;
using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>The values of all static fields of the game and its engine, as short texts by field name.</summary>
static class StaticState
{
    static readonly Assembly[] ours = [typeof(Game).Assembly, typeof(Scene).Assembly];

    public static Dictionary<string, string> Now() => Describe(ours);

    /// <summary>The values in a new process, read from a second copy of both assemblies in which nothing has run yet.</summary>
    public static Dictionary<string, string> Fresh()
    {
        var context = new AssemblyLoadContext("fresh");
        context.Resolving += (loading, name) =>
            ours.FirstOrDefault(own => own.GetName().Name == name.Name) is { } own ? loading.LoadFromAssemblyPath(own.Location) : null;
        return Describe(ours.Select(own => context.LoadFromAssemblyPath(own.Location)));
    }

    static Dictionary<string, string> Describe(IEnumerable<Assembly> assemblies)
    {
        var state = new Dictionary<string, string>();
        foreach (
            var type in assemblies.SelectMany(assembly => assembly.GetTypes()).Where(type => !type.ContainsGenericParameters && !type.Name.StartsWith('<'))
        )
        {
            var fields = type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.IsLiteral && !field.Name.StartsWith("<>", StringComparison.Ordinal))
                .ToArray();
            if (fields.Length > 0)
                RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            foreach (var field in fields)
                state[$"{type.Name}.{field.Name}"] = Describe(field.GetValue(null));
        }
        return state;
    }

    static string Describe(object? value) =>
        value switch
        {
            null or ICollection { Count: 0 } => "none",
            string or bool or Enum => value.ToString()!,
            ICollection many => $"{many.Count} elements",
            _ when value.GetType().IsPrimitive => FormattableString.Invariant($"{value}"),
            _ when value.GetType().GetProperty("Count") is { } count && value is IEnumerable => $"{count.GetValue(value)} elements",
            _ => "something",
        };
}

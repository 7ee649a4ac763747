using System.Reflection;

namespace Emberway;

/// <summary>
/// Marks a method that resets the static fields of its class for a new start in the same process. <see cref="Launcher.Stop"/> calls all of them in
/// any order, so none may read fields that another one resets.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StaticResetAttribute : System.Attribute;

static class StaticResets
{
    const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Action[] all =
    [
        .. from type in typeof(StaticResets).Assembly.GetTypes()
        from method in type.GetMethods(Own)
        where method.IsDefined(typeof(StaticResetAttribute))
        select method.CreateDelegate<Action>(),
    ];

    public static void Run()
    {
        foreach (var reset in all)
            reset();
    }
}

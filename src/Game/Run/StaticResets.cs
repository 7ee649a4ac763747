using System.Reflection;

namespace Emberway;

/// <summary>
/// Puts the class's own static fields back to their beginning, for a new start in one process. <see cref="Launcher.Stop"/> calls every
/// method that is marked so, in no order that counts: none may read what another one resets.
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

using System.Reflection;

namespace Emberway.Engine;

/// <summary>
/// Methods that content can call by name, in animation frames and timelines. Only methods marked with <see cref="MessageAttribute"/> can be called,
/// so a file can't call anything else.
/// </summary>
public static class Messages
{
    static readonly Dictionary<Type, Dictionary<string, Action<Component>>> tables = [];

    public static bool Call(Component receiver, string message)
    {
        if (!Table(receiver.GetType()).TryGetValue(message, out var call))
            return false;
        call(receiver);
        return true;
    }

    public static bool Has(Type component, string message) => Table(component).ContainsKey(message);

    static Dictionary<string, Action<Component>> Table(Type type)
    {
        if (tables.TryGetValue(type, out var table))
            return table;
        table = [];
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (method.GetCustomAttribute<MessageAttribute>() is null)
                continue;
            // An open delegate, created once for each type and called without reflection.
            var open = typeof(Messages).GetMethod(nameof(Open), BindingFlags.Static | BindingFlags.NonPublic)!.MakeGenericMethod(type);
            table[method.Name] = (Action<Component>)open.Invoke(null, [method])!;
        }
        return tables[type] = table;
    }

    static Action<Component> Open<T>(MethodInfo method)
        where T : Component
    {
        var call = method.CreateDelegate<Action<T>>();
        return receiver => call((T)receiver);
    }
}

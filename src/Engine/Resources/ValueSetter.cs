using System.Reflection;

namespace Emberway.Engine;

/// <summary>A public field or property of a component that a template can set, looked up once for each type and name.</summary>
public sealed class ValueSetter
{
    static readonly Dictionary<(Type, string), ValueSetter?> known = [];

    readonly Action<object, object?> apply;

    ValueSetter(Type type, Action<object, object?> apply)
    {
        Type = type;
        this.apply = apply;
    }

    public Type Type { get; }

    public void Apply(object target, object? value) => apply(target, value);

    /// <summary>Ignores case, so that "alpha" finds Alpha: templates write attributes in lower case.</summary>
    public static ValueSetter? Find(Type owner, string name)
    {
        if (known.TryGetValue((owner, name), out var setter))
            return setter;
        const BindingFlags flags = BindingFlags.Instance | BindingFlags.Public;
        var capital = char.ToUpperInvariant(name[0]) + name[1..];
        if (owner.GetField(name, flags) is { } field)
            setter = new ValueSetter(field.FieldType, field.SetValue);
        else if ((owner.GetProperty(name, flags) ?? owner.GetProperty(capital, flags)) is { CanWrite: true } property && property.SetMethod!.IsPublic)
            setter = new ValueSetter(property.PropertyType, property.SetValue);
        return known[(owner, name)] = setter;
    }
}

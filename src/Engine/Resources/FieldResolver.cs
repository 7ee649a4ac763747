using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Emberway.Engine;

/// <summary>
/// Describes a record by its public fields and accesses them by reflection: the accessors that the serializer would compile for every field cost far
/// more time at a cold start than they save later.
/// </summary>
sealed class FieldResolver : IJsonTypeInfoResolver
{
    readonly DefaultJsonTypeInfoResolver others = new();

    public JsonTypeInfo? GetTypeInfo(Type type, JsonSerializerOptions options)
    {
        if (Json.CompiledRecords?.GetTypeInfo(type, options) is { Kind: JsonTypeInfoKind.Object } compiled && Fit(compiled))
            return compiled;
        var info = JsonTypeInfo.CreateJsonTypeInfo(type, options);
        if (info.Kind != JsonTypeInfoKind.Object || type == typeof(object))
            return others.GetTypeInfo(type, options);
        if (!type.IsAbstract)
            info.CreateObject = () => Activator.CreateInstance(type, true)!;
        if (type.IsAssignableTo(typeof(IJsonOnDeserialized)))
            info.OnDeserialized = record => ((IJsonOnDeserialized)record).OnDeserialized();
        foreach (var part in Line(type))
        {
            foreach (var field in part.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
            {
                if (!field.IsInitOnly && !field.IsDefined(typeof(JsonIgnoreAttribute)))
                    info.Properties.Add(Describe(field, info));
            }
        }
        return info;
    }

    /// <summary>
    /// Selects the same fields, with the same empty texts and lists, for compiled records. Returns false for a record that holds assets.
    /// </summary>
    static bool Fit(JsonTypeInfo info)
    {
        for (var i = info.Properties.Count - 1; i >= 0; i--)
        {
            var property = info.Properties[i];
            if (property.AttributeProvider is not FieldInfo { IsInitOnly: false } field || field.IsDefined(typeof(JsonIgnoreAttribute)))
                info.Properties.RemoveAt(i);
            else if (!field.FieldType.IsEnum && (AssetConverter.For(field.FieldType) ?? OwnConverter(field.FieldType)) is not null)
                return false;
            else
            {
                if (property.Get is { } get && EmptyOf(field.FieldType) is { } empty)
                    property.Get = record => get(record) ?? empty();
                if (property.Set is { } set)
                    property.Set = PassingOverNothing(set);
            }
        }
        return true;
    }

    /// <summary>A null is treated like a missing key: the record keeps its default value, so that callers needn't check for null.</summary>
    static Action<object, object?> PassingOverNothing(Action<object, object?> set) =>
        (record, value) =>
        {
            if (value is not null)
                set(record, value);
        };

    /// <summary>The value that is written instead of null; null for types that may be absent.</summary>
    static Func<object>? EmptyOf(Type type)
    {
        if (type == typeof(string))
            return () => "";
        if (type.IsArray)
            return () => Array.CreateInstance(type.GetElementType()!, 0);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return () => Activator.CreateInstance(type)!;
        return null;
    }

    /// <summary>The type's inheritance chain, base class first, in the order of the code.</summary>
    static IEnumerable<Type> Line(Type type)
    {
        var line = new Stack<Type>();
        for (var part = type; part is not null && part != typeof(object); part = part.BaseType)
            line.Push(part);
        return line;
    }

    static JsonPropertyInfo Describe(FieldInfo field, JsonTypeInfo owner)
    {
        var type = field.FieldType;
        var property = owner.CreateJsonPropertyInfo(type.IsEnum ? typeof(object) : type, field.Name);
        property.AttributeProvider = field;
        property.CustomConverter = type.IsEnum ? new EnumField(type) : AssetConverter.For(type) ?? OwnConverter(type);
        property.Set = PassingOverNothing(field.SetValue);
        property.Get = EmptyOf(type) is { } empty ? record => field.GetValue(record) ?? empty() : field.GetValue;
        return property;
    }

    /// <summary>The converter that the type itself declares.</summary>
    static JsonConverter? OwnConverter(Type type) =>
        type.GetCustomAttribute<JsonConverterAttribute>(false)?.ConverterType is { } converter ? (JsonConverter)Activator.CreateInstance(converter)! : null;
}

namespace Emberway;

/// <summary>Reflection helpers for finding the records in a file.</summary>
public static class OD_Extensions
{
    /// <summary>
    /// Reads in the opposite direction to IsAssignableFrom: typeof(int[]).IsA(typeof(IList)) is
    /// true, and a type is also itself.
    /// </summary>
    public static bool IsA(this Type type, Type other) => other.IsAssignableFrom(type);

    public static bool IsA<T>(this Type type) => type.IsA(typeof(T));

    /// <summary>
    /// Takes the type of the indexer, so List&lt;int&gt; gives int; arrays have no public Item
    /// property and would give null.
    /// </summary>
    public static Type? GetListElementType(Type listType) => listType.GetProperty("Item")?.PropertyType;

    public static Type? GetSqeuenceElementType(Type sequenceType) => sequenceType.IsArray ? sequenceType.GetElementType() : GetListElementType(sequenceType);

    public static string OrDefault(this string? text, string fallback) => string.IsNullOrEmpty(text) ? fallback : text;
}

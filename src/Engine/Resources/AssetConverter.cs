/*
 * Lets JSON fields name assets by their path or contain them in full. For picks a converter by the
 * field's type: One for a single asset, Row for an array, Many for a list. These only adapt the
 * serializer's calls to the shared Read, Write, ReadAll and WriteAll, where the list methods
 * handle each element like a single asset. File must be set before reading starts, because errors
 * are reported under its name.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Emberway.Engine;

/// <summary>Reads fields that hold assets, single or in lists. A missing asset is reported and left out, so that the rest can be used.</summary>
static class AssetConverter
{
    /// <summary>The file that is being read, for error messages.</summary>
    public static string File { get; set; } = "";

    /// <summary>
    /// Null means that the field holds no assets. Only List itself counts as a list, not its
    /// interfaces or derived types.
    /// </summary>
    public static JsonConverter? For(Type field)
    {
        if (Resources.CanLoad(field))
            return Make(typeof(One<>), field);
        if (field.IsArray && Resources.CanLoad(field.GetElementType()!))
            return Make(typeof(Row<>), field.GetElementType()!);
        return field.IsGenericType && field.GetGenericTypeDefinition() == typeof(List<>) && Resources.CanLoad(field.GetGenericArguments()[0])
            ? Make(typeof(Many<>), field.GetGenericArguments()[0])
            : null;
    }

    /// <summary>
    /// The converters are closed over a type known only at run time: a field of type T[] gets
    /// Row&lt;T&gt;. The asset type must be a class, or MakeGenericType throws.
    /// </summary>
    static JsonConverter Make(Type converter, Type asset) => (JsonConverter)Activator.CreateInstance(converter.MakeGenericType(asset))!;

    static T? Read<T>(ref Utf8JsonReader reader, JsonSerializerOptions options)
        where T : class
    {
        // Anything but a string is an asset written in place. The options must not offer One<T>
        // for T itself, or this call would come back here with the same token.
        if (reader.TokenType != JsonTokenType.String)
            return JsonSerializer.Deserialize<T>(ref reader, options);
        var path = reader.GetString()!;
        // An empty path means no asset on purpose, so nothing is reported.
        if (path.Length == 0)
            return null;
        var asset = Resources.Load<T>(path);
        if (asset is null)
            Log.Error($"{File}: there is no {typeof(T).Name} \"{path}\"");
        return asset;
    }

    static void Write<T>(Utf8JsonWriter writer, T? asset, JsonSerializerOptions options)
        where T : class
    {
        // Null elements of a list arrive here; Read turns the empty string back into null.
        if (asset is null)
            writer.WriteStringValue("");
        else if (Resources.PathOf(asset) is { } path)
            writer.WriteStringValue(path);
        else
            JsonSerializer.Serialize(writer, asset, options);
    }

    static List<T> ReadAll<T>(ref Utf8JsonReader reader, JsonSerializerOptions options)
        where T : class
    {
        if (reader.TokenType != JsonTokenType.StartArray)
            throw new JsonException("a list stands in [ ]");
        var assets = new List<T>();
        // Read leaves the reader on an element's last token, so this steps to the next element.
        // Elements without an asset are dropped and later ones move up: three paths with the
        // second missing give two assets.
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
        {
            if (Read<T>(ref reader, options) is { } asset)
                assets.Add(asset);
        }
        return assets;
    }

    static void WriteAll<T>(Utf8JsonWriter writer, IEnumerable<T> assets, JsonSerializerOptions options)
        where T : class
    {
        writer.WriteStartArray();
        foreach (var asset in assets)
            Write(writer, asset, options);
        writer.WriteEndArray();
    }

    sealed class One<T> : JsonConverter<T>
        where T : class
    {
        public override T? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Read<T>(ref reader, options);

        /// <summary>
        /// The class name is needed: a plain Write would find this override and call itself without
        /// end.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => AssetConverter.Write(writer, value, options);
    }

    sealed class Row<T> : JsonConverter<T[]>
        where T : class
    {
        public override T[] Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => [.. ReadAll<T>(ref reader, options)];

        public override void Write(Utf8JsonWriter writer, T[] value, JsonSerializerOptions options) => WriteAll(writer, value, options);
    }

    sealed class Many<T> : JsonConverter<List<T>>
        where T : class
    {
        public override List<T> Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => ReadAll<T>(ref reader, options);

        public override void Write(Utf8JsonWriter writer, List<T> value, JsonSerializerOptions options) => WriteAll(writer, value, options);
    }
}

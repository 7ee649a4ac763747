using System.Buffers;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Emberway.Engine;

/// <summary>
/// Reads and writes records as JSON: public fields by name, enums as numbers (names can be read too). Missing keys and nulls keep the constructor's
/// values, and duplicate keys are an error. Unknown keys are ignored in saves and messages, but are an error in content. Missing texts are written as
/// "", missing lists as []. A field that holds an asset contains its path; an asset that is used in one place only may be written there in full.
/// </summary>
public static class Json
{
    /// <summary>
    /// Compiled descriptions of records that are written many times a minute: they avoid boxing every number. Set before the records are first read
    /// or written.
    /// </summary>
    public static IJsonTypeInfoResolver? CompiledRecords { get; set; }

    static readonly JsonSerializerOptions options = Options();
    static readonly JsonSerializerOptions indented = Options(indent: true);
    static readonly JsonSerializerOptions forContent = Options(unknownKeys: JsonUnmappedMemberHandling.Disallow);

    static JsonSerializerOptions Options(bool indent = false, JsonUnmappedMemberHandling unknownKeys = JsonUnmappedMemberHandling.Skip) =>
        new()
        {
            WriteIndented = indent,
            UnmappedMemberHandling = unknownKeys,
            IncludeFields = true,
            AllowTrailingCommas = true,
            AllowDuplicateProperties = false,
            ReadCommentHandling = JsonCommentHandling.Skip,
            NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
            Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
            TypeInfoResolver = new FieldResolver(),
            Converters =
            {
                new VectorConverter<Vector2>(2, n => new(n[0], n[1]), v => [v.X, v.Y]),
                new VectorConverter<Vector3>(2, n => new(n[0], n[1], n.Length > 2 ? n[2] : 0), v => [v.X, v.Y, v.Z]),
                new VectorConverter<Vector4>(4, n => new(n[0], n[1], n[2], n[3]), v => [v.X, v.Y, v.Z, v.W]),
                new ColorConverter(),
                new CurveConverter(),
                new EnumConverter(),
            },
        };

    /// <exception cref="ContentException">The text is no such record; says where and why.</exception>
    public static T Read<T>(string text, string path) => (T)Read(typeof(T), text, path);

    public static object Read(Type type, string text, string path) => Read(type, text, path, options);

    /// <summary>Reads a file of the game's content, in which a misspelt key is an error.</summary>
    /// <exception cref="ContentException">The text is no such record; says where and why.</exception>
    public static T ReadContent<T>(string text, string path) => (T)ReadContent(typeof(T), text, path);

    public static object ReadContent(Type type, string text, string path) => Read(type, text, path, forContent);

    static object Read(Type type, string text, string path, JsonSerializerOptions options)
    {
        var outer = AssetConverter.File;
        AssetConverter.File = path;
        try
        {
            return JsonSerializer.Deserialize(text, type, options) ?? throw new ContentException(path, 0, "it holds nothing");
        }
        catch (JsonException error)
        {
            throw new ContentException(path, (int)(error.LineNumber + 1 ?? 0), error.Message.Split(" | LineNumber")[0]);
        }
        finally
        {
            AssetConverter.File = outer;
        }
    }

    /// <summary>Writes UTF-8.</summary>
    public static void Write<T>(IBufferWriter<byte> writer, T value, bool indent = false)
    {
        var settings = indent ? indented : options;
        using var json = new Utf8JsonWriter(writer, new JsonWriterOptions { Indented = indent, Encoder = settings.Encoder });
        JsonSerializer.Serialize(json, value, settings);
    }

    public static string Write<T>(T value, bool indent = false) => JsonSerializer.Serialize(value, indent ? indented : options);

    sealed class VectorConverter<T>(int atLeast, Func<float[], T> make, Func<T, float[]> split) : JsonConverter<T>
    {
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var numbers = JsonSerializer.Deserialize<float[]>(ref reader, options);
            return numbers?.Length >= atLeast ? make(numbers) : throw new JsonException($"{type.Name} takes {atLeast} numbers in brackets");
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => JsonSerializer.Serialize(writer, split(value), options);
    }

    sealed class ColorConverter : JsonConverter<Color>
    {
        public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Color.TryParseHex(reader.GetString(), out var color) ? color : throw new JsonException("a colour is written \"rrggbb\" or \"rrggbbaa\"");

        public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) =>
            writer.WriteStringValue(
                BitConverter.IsLittleEndian
                    ? System.Buffers.Binary.BinaryPrimitives.ReverseEndianness(value.Pack()).ToString("x8")
                    : value.Pack().ToString("x8")
            );
    }

    /// <summary>Reads a list of keys, each [time, value] or [time, value, slope in, slope out]. Keys without slopes are joined smoothly.</summary>
    sealed class CurveConverter : JsonConverter<Curve>
    {
        public override Curve Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var keys = JsonSerializer.Deserialize<float[][]>(ref reader, options) ?? [];
            if (keys.Any(key => key.Length is not (2 or 4)))
                throw new JsonException("a curve's key is [time, value] or [time, value, slope in, slope out]");
            return keys.All(key => key.Length == 2)
                ? Curve.Through([.. keys.Select(key => (key[0], key[1]))])
                : new Curve([.. keys.Select(key => key.Length == 4 ? new Curve.Key(key[0], key[1], key[2], key[3]) : new Curve.Key(key[0], key[1]))]);
        }

        public override void Write(Utf8JsonWriter writer, Curve value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, value.Keys.Select(key => new[] { key.Time, key.Value, key.In, key.Out }), options);
    }
}

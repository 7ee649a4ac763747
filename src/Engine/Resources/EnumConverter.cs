using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Emberway.Engine;

/// <summary>Enums are written as numbers, which stay valid when a value is renamed. In hand-written files, names can be used too.</summary>
sealed class EnumConverter : JsonConverterFactory
{
    public override bool CanConvert(Type type) => type.IsEnum;

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Typed<>).MakeGenericType(type))!;

    public static object Parse(Type type, string text) =>
        Enum.TryParse(type, text, out var value) ? value : throw new JsonException($"there is no {type.Name} \"{text}\"");

    sealed class Typed<T> : JsonConverter<T>
        where T : struct, Enum
    {
        static readonly bool usual = Enum.GetUnderlyingType(typeof(T)) == typeof(int);
        static readonly bool unsigned = Enum.GetUnderlyingType(typeof(T)) == typeof(ulong);

        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.String)
                return Parse(reader.GetString()!);
            return unsigned ? (T)Enum.ToObject(typeof(T), reader.GetUInt64()) : (T)Enum.ToObject(typeof(T), reader.GetInt64());
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
        {
            if (usual)
                writer.WriteNumberValue(Unsafe.BitCast<T, int>(value));
            else
                writer.WriteRawValue(Number(value));
        }

        public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Parse(reader.GetString()!);

        public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WritePropertyName(Number(value));

        static T Parse(string text) => (T)EnumConverter.Parse(typeof(T), text);

        static string Number(T value) => value.ToString("D");
    }
}

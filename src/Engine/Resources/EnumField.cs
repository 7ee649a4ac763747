using System.Text.Json;
using System.Text.Json.Serialization;

namespace Emberway.Engine;

/// <summary>
/// The same as <see cref="EnumConverter"/> for a single field. One class handles all enums, because a generic one would have to be compiled for each
/// of them.
/// </summary>
sealed class EnumField(Type type) : JsonConverter<object>
{
    readonly bool unsigned = Enum.GetUnderlyingType(type) == typeof(ulong);

    public override object Read(ref Utf8JsonReader reader, Type _, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.String)
            return EnumConverter.Parse(type, reader.GetString()!);
        return unsigned ? Enum.ToObject(type, reader.GetUInt64()) : Enum.ToObject(type, reader.GetInt64());
    }

    public override void Write(Utf8JsonWriter writer, object value, JsonSerializerOptions options) => writer.WriteRawValue(((Enum)value).ToString("D"));
}

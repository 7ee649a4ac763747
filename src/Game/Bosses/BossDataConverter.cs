using System.Text.Json;
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>Only reads the data types of bosses.</summary>
public sealed class BossDataConverter : JsonConverter<BossData>
{
    const string TypeField = "type";

    static readonly Dictionary<string, Type> types = typeof(BossData)
        .Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(BossData)) && !type.IsAbstract)
        .ToDictionary(type => type.Name);

    public override BossData Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        using var record = JsonDocument.ParseValue(ref reader);
        var name = record.RootElement.ValueKind == JsonValueKind.Object && record.RootElement.TryGetProperty(TypeField, out var field) ? field.ToString() : "";
        return types.TryGetValue(name, out var type)
            ? (BossData)record.Deserialize(type, options)!
            : throw new JsonException($"the {TypeField} \"{name}\" is none of {string.Join(", ", types.Keys)}");
    }

    public override void Write(Utf8JsonWriter writer, BossData value, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        writer.WriteString(TypeField, value.GetType().Name);
        foreach (var field in JsonSerializer.SerializeToElement(value, value.GetType(), options).EnumerateObject())
            field.WriteTo(writer);
        writer.WriteEndObject();
    }
}

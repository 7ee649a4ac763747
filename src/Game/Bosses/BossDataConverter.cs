using System.Text.Json;
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>Only reads the data types of bosses.</summary>
public sealed class BossDataConverter : JsonConverter<BossData>
{
    const string TypeField = nameof(BossData.type);

    static readonly Dictionary<string, Type> types = typeof(BossData)
        .Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(BossData)) && !type.IsAbstract)
        .ToDictionary(type => type.Name);

    public override BossData Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        var ahead = reader;
        using var record = JsonDocument.ParseValue(ref ahead);
        var name = record.RootElement.ValueKind == JsonValueKind.Object && record.RootElement.TryGetProperty(TypeField, out var field) ? field.ToString() : "";
        return types.TryGetValue(name, out var type)
            ? (BossData)JsonSerializer.Deserialize(ref reader, type, options)!
            : throw new JsonException($"the {TypeField} \"{name}\" is none of {string.Join(", ", types.Keys)}");
    }

    public override void Write(Utf8JsonWriter writer, BossData value, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, value, value.GetType(), options);
}

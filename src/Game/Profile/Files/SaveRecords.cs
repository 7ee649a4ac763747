using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>What a run saves again and again.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(PlatformSaveData))]
sealed partial class SaveRecords : JsonSerializerContext;

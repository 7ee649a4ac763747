using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>Compiled JSON metadata for the records that are saved often during a run.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(PlatformSaveData))]
sealed partial class SaveRecords : JsonSerializerContext;

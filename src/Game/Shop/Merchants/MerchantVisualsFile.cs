using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The decorations of the shops.</summary>
public sealed class MerchantVisualsFile : OrvData
{
    public MerchantDecorations[] merchantDecorations = [];

    [JsonIgnore]
    public Dictionary<int, MerchantDecorations> _decorationsById = [];

    protected override void OnEnable() => _decorationsById = merchantDecorations.FirstBy(def => def.id);

    public MerchantDecorations? GetMerchantsDecorationsById(int id) => _decorationsById.GetValueOrDefault(id);
}

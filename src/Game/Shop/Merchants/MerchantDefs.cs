namespace Emberway;

/// <summary>The definitions of the merchants on the road.</summary>
public sealed class MerchantDefs : OrvData
{
    /// <summary>The template for all merchants.</summary>
    public Merchant? merchantTemplate;

    public MerchantDef[] data = [];

    Dictionary<MerchantType, MerchantDef> table = [];

    public static MerchantDef? GetDef(MerchantType type) => Game.Def.merchantDefs.table.GetValueOrDefault(type);

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}

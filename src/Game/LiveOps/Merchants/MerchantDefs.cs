namespace Emberway;

/// <summary>The definitions of the merchants on the road.</summary>
public sealed class MerchantDefs : OrvData
{
    /// <summary>The template for all merchants.</summary>
    public Merchant? merchantTemplate;

    public MerchantDef[] data = [];

    Dictionary<MerchantType, MerchantDef> table = [];

    public static Dictionary<MerchantType, MerchantDef> merchantDefs => Game.Def.merchantDefs.table;

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}

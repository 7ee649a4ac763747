namespace Emberway;

/// <summary>The merchants on the road.</summary>
public sealed class MerchantDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public Merchant? merchantTemplate;

    public MerchantDef[] data = [];

    Dictionary<MerchantType, MerchantDef> table = [];

    public static Dictionary<MerchantType, MerchantDef> merchantDefs => Game.Def.merchantDefs.table;

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}

namespace Emberway;

/// <summary>The merchants on the road.</summary>
public sealed partial class MerchantDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string merchantTemplate = "";

    public MerchantDef[] data = [];

    public static Dictionary<MerchantType, MerchantDef> merchantDefs = [];

    protected override void OnEnable() => merchantDefs = data.FirstBy(def => def.type);
}

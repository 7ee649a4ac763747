namespace Emberway;

/// <summary>A trader beside the road.</summary>
public sealed partial class MerchantNC : NodeComponent;

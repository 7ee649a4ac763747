namespace Emberway;

/// <summary>A trader beside the road.</summary>
public sealed class MerchantNC : NodeComponent;

namespace Emberway;

public partial class MinigameDef
{
    /// <summary>On the sign beside the road.</summary>
    public string SignIcon => $"icon_sign_{type.ToString().ToLowerInvariant()}";
}

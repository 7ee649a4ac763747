namespace Emberway;

/// <summary>A plate that the hero steps on.</summary>
public sealed class SwitchNC : NodeComponent
{
    public bool correctChoice;
    public bool wrongChoice;
}

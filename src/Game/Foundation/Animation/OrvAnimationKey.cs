namespace Emberway;

/// <summary>A clip under a name of its owner's choice.</summary>
public partial class OrvAnimationKey
{
    public string name = "";
    public OrvAnimationClip? clip;
}

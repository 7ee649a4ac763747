namespace Emberway;

/// <summary>A clip under a name of its owner's choice.</summary>
public class OrvAnimationKey
{
    public string name = "";
    public OrvAnimationClip? clip;
}

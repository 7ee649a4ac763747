namespace Emberway;

/// <summary>A clip with a name that its owner chooses.</summary>
public class OrvAnimationKey
{
    public string name = "";
    public OrvAnimationClip? clip;
}

using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A sprite that a cut scene can show in the interface.</summary>
public class UIPropDef
{
    public int id;
    public string inSceneName = "";
    public UIAnimationKey[] animations = [];
    public string initialSprite = "";
    public string atlas = "";

    /// <summary>Width in interface pixels.</summary>
    public int width;
    public int height;

    /// <summary>Which of the two animation players plays each animation, and the animation's type for the older player.</summary>
    [JsonIgnore]
    public Dictionary<string, UIAnimator> mixedLookup = [];

    [JsonIgnore]
    public Dictionary<string, UIAnimationType> legacyLookup = [];

    public void SetAnimations(UIOrvAnimator? animator)
    {
        legacyLookup = animations.Where(key => key.uiAnimator == UIAnimator.Legacy).ToDictionary(key => key.name, key => key.legacyType);
        mixedLookup = animations.ToDictionary(key => key.name, key => key.uiAnimator);
        if (animator is null)
            return;
        animator.ClearClips();
        foreach (var key in animations)
            key.AddClip(animator);
    }

    public UIAnimationKey? GetAnimClipByName(string name) => Array.Find(animations, key => key.name == name);

    public string[] GetAnimationNames() => [.. animations.Select(key => key.name)];
}

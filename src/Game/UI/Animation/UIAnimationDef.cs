namespace Emberway;

/// <summary>Sprites of an atlas with the same name and a number that starts at 0, or at <see cref="startIndex"/>.</summary>
public class UIAnimationDef
{
    string[] frameNames = [];

    public string animationName = "";
    public UIAnimationType type;

    /// <summary>An empty name means the atlas that all animations share.</summary>
    public string alternateAtlas = "";

    /// <summary>The duration of each frame in seconds.</summary>
    public float switchRate = 0.2f;

    /// <summary>The number that follows the last frame's number.</summary>
    public int frameCount;

    public Curve? animCurve;
    public bool makePixelPerfect;
    public int startIndex;
    public float startDelay;
    public float finishDelay;
    public bool randomizeStartDelay;
    public UIAnimationDef.FinishType finishType;
    public Color colorTint = Color.White;

    public SpriteSet? Atlas => Game.LoadRes<SpriteSet>(alternateAtlas != "" ? alternateAtlas : Game.Def.animAtlas);

    public string FrameName(int index)
    {
        if (frameNames.Length != frameCount)
            frameNames = [.. Enumerable.Range(0, frameCount).Select(number => animationName + number)];
        return index < frameCount ? frameNames[index] : "";
    }

    public enum FinishType
    {
        Loop = 0,
        FreezeFrame = 1,
        Hide = 2,
        Disable = 3,
        QueuedAnimation = 4,
    }
}

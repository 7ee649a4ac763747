using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>An event at a certain time in an act. It belongs to a figure or to the scene as a whole.</summary>
public abstract class CutSceneKeyFrame(CutsceneKeyFrameType type)
{
    public const int NoFigure = -1;

    public int id;

    /// <summary>Seconds from the beginning of its act.</summary>
    public float timeStamp;

    /// <summary>The id of the act.</summary>
    public int act;

    /// <summary>The id of the figure.</summary>
    public int onDefId = NoFigure;
    public CutsceneKeyFrameType keyFrameType = type;

    /// <summary>The duration in seconds.</summary>
    public float duration;
    public float speedFactor = 1;

    CutSceneObjectDef? figure;

    [JsonIgnore]
    public CutSceneObjectDef? onDef
    {
        get => figure;
        set => (figure, onDefId) = (value, value?.id ?? NoFigure);
    }

    /// <summary>Corrects invalid values to the nearest valid ones.</summary>
    public virtual void Validate() { }

    /// <param name="cache">Null for keyframes that don't belong to a figure.</param>
    public virtual void PerformAction(CutSceneComponentCache? cache) { }

    /// <summary>Called when the act ends before this keyframe has run: applies its final result.</summary>
    public virtual void ForceEnd(CutSceneComponentCache? cache) { }

    public CutSceneKeyFrame Duplicate()
    {
        var copy = (CutSceneKeyFrame)Json.Read(GetType(), Json.Write<object>(this), $"copy of {GetType().Name}");
        copy.onDef = onDef;
        return copy;
    }

    public virtual float EndTime() => timeStamp;
}

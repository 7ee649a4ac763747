using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>Something that happens at a moment of an act: to a figure, or to nobody in particular.</summary>
public abstract class CutSceneKeyFrame(CutsceneKeyFrameType type)
{
    public const int NoFigure = -1;

    public int id;

    /// <summary>Seconds from the beginning of its act.</summary>
    public float timeStamp;

    /// <summary>The number of its act.</summary>
    public int act;

    /// <summary>The number of its figure.</summary>
    public int onDefId = NoFigure;
    public CutsceneKeyFrameType keyFrameType = type;

    /// <summary>Seconds.</summary>
    public float duration;
    public float speedFactor = 1;

    CutSceneObjectDef? figure;

    [JsonIgnore]
    public CutSceneObjectDef? onDef
    {
        get => figure;
        set => (figure, onDefId) = (value, value?.id ?? NoFigure);
    }

    /// <summary>Brings values that make no sense back to the nearest that do.</summary>
    public virtual void Validate() { }

    /// <param name="cache">None for what belongs to no figure.</param>
    public virtual void PerformAction(CutSceneComponentCache? cache) { }

    /// <summary>Its act is over before its time has come, and what it leads to must hold all the same.</summary>
    public virtual void ForceEnd(CutSceneComponentCache? cache) { }

    public CutSceneKeyFrame Duplicate()
    {
        var copy = (CutSceneKeyFrame)Json.Read(GetType(), Json.Write<object>(this), $"copy of {GetType().Name}");
        copy.onDef = onDef;
        return copy;
    }

    public virtual float EndTime() => timeStamp;
}

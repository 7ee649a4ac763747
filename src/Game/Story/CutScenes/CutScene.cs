namespace Emberway;

/// <summary>A played scene: its figures, its acts and what happens when.</summary>
public partial class CutScene : OrvData
{
    public string sceneName = "";

    /// <summary>Remembered on this device once it has been seen.</summary>
    public CutSceneId cutsceneID;
    public bool hideHud = true;

    /// <summary>No area tells its name meanwhile.</summary>
    public bool disableNowEntering;

    /// <summary>Seconds for which the figures stay after the end; 0 leaves them until the road is cleared.</summary>
    public float cutSceneCleanupTimer = 10;
    public List<CutSceneObjectDef> objects = [];
    public List<Act> acts = [];
    public List<ActorDialogueLine> dialogue = [];
    public List<GenEffectKeyFrame> genEffects = [];
    public List<SoundKeyFrame> soundFX = [];
    public List<MusicKeyFrame> musicFrames = [];

    IEnumerable<CutSceneKeyFrame> FramesOfNobody => [.. dialogue, .. genEffects, .. soundFX, .. musicFrames];

    public CutSceneObjectDef? GetObjectById(int id) => objects.Find(figure => figure.id == id);

    protected override void OnEnable()
    {
        foreach (var frame in FramesOfNobody.Concat(objects.SelectMany(figure => figure.Frames)))
            frame.Validate();
        foreach (var fault in Faults())
            Log.Error($"The scene {sceneName}: {fault}");
    }

    /// <summary>What would keep the scene from going on as it is meant.</summary>
    public IEnumerable<string> Faults()
    {
        var known = acts.Select(act => act.identifier).ToHashSet();
        if (known.Count < acts.Count || acts.Count == 0)
            yield return "its acts need a number each";
        if (objects.Select(figure => figure.id).Distinct().Count() < objects.Count)
            yield return "its figures need a number each";
        foreach (var frame in FramesOfNobody.Concat(objects.SelectMany(figure => figure.Frames)).Where(frame => !known.Contains(frame.act)))
            yield return $"{frame.keyFrameType} at {frame.timeStamp} s is in act {frame.act}, which doesn't exist";
        foreach (var line in dialogue.Where(line => line.onDefId >= 0 && GetObjectById(line.onDefId) is null))
            yield return $"{line.localizationToken} is said by figure {line.onDefId}, which doesn't exist";
        foreach (var act in acts)
        {
            if (act.onEnd is ActEndAction.Goto or ActEndAction.SuspendScene && !known.Contains(act.gotoAct))
                yield return $"after act {act.identifier} comes {act.gotoAct}, which doesn't exist";
            if (act.onEnd == ActEndAction.SuspendScene && !CanResume(act))
                yield return $"after act {act.identifier} nothing would let it go on";
        }
    }

    static bool CanResume(Act act) =>
        act.resumeType switch
        {
            CutsceneResumeType.OnMonsterDeath => true,
            CutsceneResumeType.OnNodeWarp => act.warpToNode >= 0,
            // The stone is never announced.
            CutsceneResumeType.OnKeyItem => act.grantOnComplete > KeyItemTypes.RenownStone,
            _ => false,
        };
}

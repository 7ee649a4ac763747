namespace Emberway;

/// <summary>A cut scene: its figures, acts and keyframes.</summary>
public class CutScene : OrvData
{
    public string sceneName = "";

    /// <summary>The id under which this device remembers that the scene has been seen.</summary>
    public CutSceneId cutsceneID;
    public bool hideHud = true;

    /// <summary>Hides the names of areas while the scene is playing.</summary>
    public bool disableNowEntering;

    /// <summary>Seconds until the figures are removed after the end; with 0 they stay until the road is cleared.</summary>
    public float cutSceneCleanupTimer = 10;
    public List<CutSceneObjectDef> objects = [];
    public List<Act> acts = [];
    public List<ActorDialogueLine> dialogue = [];
    public List<GenEffectKeyFrame> genEffects = [];
    public List<SoundKeyFrame> soundFX = [];
    public List<MusicKeyFrame> musicFrames = [];

    IEnumerable<CutSceneKeyFrame> FramesOfNobody => [.. dialogue, .. genEffects, .. soundFX, .. musicFrames];

    /// <summary>Compares the times of two key frames. Those within a hundred-thousandth of a second count as equal.</summary>
    public static int SortKeyFrames(CutSceneKeyFrame frame1, CutSceneKeyFrame frame2) => Compare(frame1.timeStamp, frame2.timeStamp);

    /// <summary>Compares the times at which the effects of two key frames end.</summary>
    public static int SortKeyFramesEnding(CutSceneKeyFrame frame1, CutSceneKeyFrame frame2) => Compare(frame1.EndTime(), frame2.EndTime());

    static int Compare(float time1, float time2) => (int)((time1 - time2) * 100_000);

    /// <summary>Frames of the same time keep their order.</summary>
    public static IEnumerable<T> InOrder<T>(IEnumerable<T> frames)
        where T : CutSceneKeyFrame => frames.Order(Comparer<T>.Create(SortKeyFrames));

    public CutSceneObjectDef? GetObjectById(int id) => objects.Find(figure => figure.id == id);

    protected override void OnEnable()
    {
        foreach (var frame in FramesOfNobody.Concat(objects.SelectMany(figure => figure.Frames)))
            frame.Validate();
        foreach (var fault in Faults())
            Log.Error($"The scene {sceneName}: {fault}");
    }

    /// <summary>Returns the errors in the scene's data that would keep it from playing correctly.</summary>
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
            // No popup announces the Renown Stone, so a scene can't wait for it.
            CutsceneResumeType.OnKeyItem => act.grantOnComplete > KeyItemTypes.RenownStone,
            _ => false,
        };

    // The state of the running scene: its position, its progress and the answers given. Only one scene plays at a time.

    /// <summary>In seconds. The dialogue window stays open when the next line comes sooner than this.</summary>
    const float KEEP_DIALOGUE_OPEN_THRESHOLD = 3;

    /// <summary>If the dialogue window has been closed for this many seconds, the line counts as read.</summary>
    const float LongestSilence = 2;

    const int PanelOrder = 4000;

    /// <summary>The parent of all figures in the world.</summary>
    public static Transform? worldContainer;
    static UIPanel? panel;

    public static Act? currentAct;

    public static int CurrentActId => currentAct?.identifier ?? -1;

    /// <summary>Seconds since the current act began.</summary>
    public static float actRunningTime;

    /// <summary>True while the act waits for the player to continue.</summary>
    public static bool awaitsPlayer;
    static float silence;
    static ActorDialogueLine? currentLine;

    /// <summary>The answers by act and line.</summary>
    static readonly Dictionary<(int Act, int Line), int> answers = [];

    public static List<CutSceneObject> figures = [];

    /// <summary>The parent of all figures in the interface.</summary>
    public static UIPanel Panel => panel.OrNone() ?? (panel = MakePanel());

    static UIPanel MakePanel()
    {
        var made = new SceneObject("CutScenePanel", UI.camera.Transform) { Layer = Layer.Interface }.Add<UIPanel>();
        made.SortingOrder = PanelOrder;
        return made;
    }

    /// <summary>Called at the end of the scene, and when it lets the run go on for a while.</summary>
    Action? onEnd;
    Action? onSuspend;

    public void Initialize(Vector3 worldPos, Action? onEnd, Action? onSuspend)
    {
        (this.onEnd, this.onSuspend) = (onEnd, onSuspend);
        worldContainer = worldContainer.OrNone() ?? new SceneObject("CutSceneWorldContainer").Transform;
        worldContainer.Position = worldPos;
        answers.Clear();
        (currentAct, currentLine, awaitsPlayer) = (null, null, false);
        figures = [.. objects.Select(CutSceneObject.Spawn)];
        foreach (var line in dialogue)
            line.onDef = GetObjectById(line.onDefId);
        foreach (var act in acts)
            act.Init(FramesOfNobody);
    }

    public static void Tick(float dt)
    {
        actRunningTime += dt;
        if (awaitsPlayer && (silence = PopupDialog.IsOpenOrComing ? 0 : silence + dt) > LongestSilence)
            DialogueMoveOn(-1);
        else
            currentAct?.Tick();
        // A figure that is only due now must not take the camera or replace the hero again.
        if (!CutSceneManager.Plays)
            return;
        for (var i = 0; i < figures.Count; i++)
            figures[i].Tick(dt);
    }

    public static void BeginAct(Act act)
    {
        (currentAct, actRunningTime, awaitsPlayer) = (act, 0, false);
        if (!act.SpeaksWithin(KEEP_DIALOGUE_OPEN_THRESHOLD))
            PopupDialog.Dismiss();
        for (var i = 0; i < figures.Count; i++)
            figures[i].ActChange(act.identifier);
    }

    public static void BeginningLine(ActorDialogueLine line)
    {
        (currentLine, awaitsPlayer, silence) = (line, line.dialogType == DialogType.PauseText, 0);
        PopupDialog.Say(
            new DialogueData
            {
                preLocalizedText = line.localizedLine,
                speaker = line.speakerDef?.character ?? Character.None,
                mood = line.mood,
                startDelay = line.leadTime,
                dialogFlag = line.dialogFlag,
                itemTurnInFlag = line.itemTurnInId,
                dialogueChoices = line.choices,
                choiceCallback = DialogueMoveOn,
            }
        );
    }

    /// <summary>Called when the player has read the line. Ignored when the act doesn't wait for the player.</summary>
    static void DialogueMoveOn(int choice)
    {
        if (!awaitsPlayer || currentLine is not { } line || currentAct is not { } act)
            return;
        awaitsPlayer = false;
        RegisterDialogChoice(choice);
        ForceEndCurrentAct(act, line.ChoiceOf(choice));
    }

    static void ForceEndCurrentAct(Act act, DialogueChoice? choice)
    {
        var overrun = Math.Max(actRunningTime - act.runningTime, 0);
        figures.ForEach(figure => figure.ForceEndAct(overrun));
        act.ForceEndAct();
        CutSceneManager.EndAct(act, choice);
    }

    public void SuspendScene() => onSuspend?.Invoke();

    /// <summary>Remembers that the scene has been seen.</summary>
    public void EndScene()
    {
        Game.localDataInstance.SetCutSceneSeen(cutsceneID);
        Game.SaveLocalDataToDisk();
        onEnd?.Invoke();
    }

    static void RegisterDialogChoice(int choice) => answers[(CurrentActId, currentLine!.id)] = choice;

    /// <summary>Returns the chosen answer; -1 when the question wasn't asked or answered.</summary>
    public static int RequestDialogChoice(int act, int dialogId) => answers.GetValueOrDefault((act, dialogId), -1);

    [StaticReset]
    internal static void ResetStatics()
    {
        (worldContainer, panel, currentAct, currentLine, awaitsPlayer) = (null, null, null, null, false);
        (actRunningTime, silence) = (0, 0);
        answers.Clear();
        figures = [];
    }
}

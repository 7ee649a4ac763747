namespace Emberway;

/// <summary>A played scene: its figures, its acts and what happens when.</summary>
public class CutScene : OrvData
{
    public string sceneName = "";
    public CutSceneId cutsceneID;
    public bool hideHud = true;
    public bool disableNowEntering;
    public float cutSceneCleanupTimer = 10;
    public bool emberPrint;
    public int emberNodeId;
    public List<CutSceneObjectDef> objects = [];
    public List<Act> acts = [];
    public List<ActorDialogueLine> dialogue = [];
    public List<GenEffectKeyFrame> genEffects = [];
    public List<SoundKeyFrame> soundFX = [];
    public List<MusicKeyFrame> musicFrames = [];
}

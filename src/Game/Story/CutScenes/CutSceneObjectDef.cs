namespace Emberway;

public class CutSceneObjectDef
{
    public string inSceneName = "";
    public CutSceneObjectType type;
    public int id;
    public int sortOrder;
    public float sortOrderYOffset;
    public WorldSortingLayers sortingLayer;
    public int monsterId;
    public int monsterLevel;
    public bool levelIsOffset;
    public bool enableRewards;
    public bool spawnUsingOrigin;
    public Character character;
    public int propDefId;
    public int uiPropDefId;
    public List<BlockingFrame> blocking = [];
    public List<AnimationFrame> animations = [];
    public List<ActivationFrame> activations = [];
    public List<FadeFrame> fades = [];
    public List<TrailFrame> trails = [];
    public List<ShakeFrame> shakes = [];
    public List<TintFrame> tints = [];
}

using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A figure of a cut scene, with all its key frames.</summary>
public class CutSceneObjectDef
{
    public string inSceneName = "";
    public CutSceneObjectType type;
    public int id;

    /// <summary>The sorting depth of figures in the interface.</summary>
    public int sortOrder;

    /// <summary>Units that are added to the figure's height for sorting.</summary>
    public float sortOrderYOffset;
    public WorldSortingLayers sortingLayer;
    public int monsterId;
    public int monsterLevel;

    /// <summary>The level is relative to the hero's level.</summary>
    public bool levelIsOffset;

    /// <summary>The monster gives rewards when it is killed, once the figure has become a real monster.</summary>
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

    IList[] Lists => [blocking, animations, activations, fades, trails, shakes, tints];

    [JsonIgnore]
    public IEnumerable<CutSceneKeyFrame> Frames => Lists.SelectMany(list => list.Cast<CutSceneKeyFrame>());

    /// <summary>Copies the key frames of one act to another. The copies get new ids.</summary>
    public void DuplicateFramesForActToNewId(ref int keyFrameId, int oldAct, int newAct)
    {
        foreach (var list in Lists)
        {
            foreach (var frame in list.Cast<CutSceneKeyFrame>().Where(frame => frame.act == oldAct).ToArray())
            {
                var copy = frame.Duplicate();
                (copy.act, copy.id, copy.onDef) = (newAct, keyFrameId++, this);
                list.Add(copy);
            }
        }
    }
}

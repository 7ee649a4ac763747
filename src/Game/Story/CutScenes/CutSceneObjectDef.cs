using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A figure of a scene, and all that happens to it.</summary>
public class CutSceneObjectDef
{
    public string inSceneName = "";
    public CutSceneObjectType type;
    public int id;

    /// <summary>The depth of what hangs in the interface.</summary>
    public int sortOrder;

    /// <summary>Units that are added to its height before it is asked what stands in front.</summary>
    public float sortOrderYOffset;
    public WorldSortingLayers sortingLayer;
    public int monsterId;
    public int monsterLevel;

    /// <summary>The level counts from the hero's.</summary>
    public bool levelIsOffset;

    /// <summary>Once it is a real monster, killing it pays.</summary>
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

    /// <summary>Repeats in one act what happens in another. Copies are numbered on.</summary>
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

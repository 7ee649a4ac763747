namespace Emberway;

/// <summary>The parts of one figure, for those who move it. What a kind of figure doesn't have is none.</summary>
public sealed class CutSceneComponentCache
{
    public required Transform transform;
    public required CutSceneObject cutsceneObject;
    public required CutSceneObjectDef cutsceneObjectDef;

    public SpriteRenderer? renderer;
    public PaletteRenderer? paletteRenderer;
    public OrvAnimator? orvAnimator;
    public Transform? spriteTransform;
    public Transform? shadowTransform;

    public UISprite? uiSprite;
    public UIOrvAnimator? uiOrvAnimator;
    public OrvUIAnim? legacyUIAnimator;
    public UIPropDef? uiPropDef;

    /// <summary>The hero's figure.</summary>
    public DisplayPlayer? displayPlayer;

    public readonly List<TrailEmitter> trailEmitters = [];

    public Color lastTintColor = Color.White;
    public Color lastFlashColor = Color.Clear;

    Routine? move;

    public SceneObject gameObject => transform.Object;

    /// <summary>In place of the way it was on.</summary>
    public void Move(IEnumerator way)
    {
        move?.Stop();
        move = Game.StartRunCR(way);
    }

    public void PutAt(Vector3 place)
    {
        move?.Stop();
        transform.LocalPosition = place;
    }

    /// <summary>What a shake moves.</summary>
    public Transform[] Trembling =>
        displayPlayer is { } hero ? [.. Children(hero.Transform)]
        : cutsceneObjectDef.type == CutSceneObjectType.Camera ? [.. Children(transform).Take(1)]
        : [.. new[] { spriteTransform, shadowTransform }.OfType<Transform>()];

    static IEnumerable<Transform> Children(Transform of) => Enumerable.Range(0, of.ChildCount).Select(of.GetChild);
}

namespace Emberway;

/// <summary>The components of one figure, for the keyframes that change it. Those that this kind of figure doesn't have are null.</summary>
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

    /// <summary>Only set for the hero's figure.</summary>
    public DisplayPlayer? displayPlayer;

    public readonly List<TrailEmitter> trailEmitters = [];

    public Color lastTintColor = Color.White;
    public Color lastFlashColor = Color.Clear;

    Routine? move;

    public SceneObject gameObject => transform.Object;

    /// <summary>Starts a movement, which replaces the current one.</summary>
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

    /// <summary>The transforms that a shake moves.</summary>
    public Transform[] Trembling =>
        displayPlayer is { } hero ? [.. Children(hero.Transform)]
        : cutsceneObjectDef.type == CutSceneObjectType.Camera ? [.. Children(transform).Take(1)]
        : [.. new[] { spriteTransform, shadowTransform }.OfType<Transform>()];

    static IEnumerable<Transform> Children(Transform of) => Enumerable.Range(0, of.ChildCount).Select(of.GetChild);
}

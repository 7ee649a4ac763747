namespace Emberway;

/// <summary>The base of the interface's reusable parts: a plain object that owns one scene object, made from a template.</summary>
public class OrvCmp
{
    public SceneObject gameObject = null!;
    public Transform transform = null!;

    public void Spawn() => Own(new SceneObject());

    public void Spawn(SceneObject template) => Own(Scene.Instantiate(template));

    void Own(SceneObject made)
    {
        gameObject = made;
        transform = made.Transform;
    }

    /// <summary>Parts that are pooled hand themselves back here.</summary>
    public virtual void Destroy() { }
}

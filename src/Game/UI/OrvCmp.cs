namespace Emberway;

/// <summary>
/// The base of the interface's reusable components: a plain object that owns one scene object, made from the template of the same name in
/// UI/Components. Each has a static Spawn, and returns itself to its pool in <see cref="Destroy"/>. Fields that are named like parts of the template,
/// such as <c>Title_OrvLabel</c>, are assigned automatically.
/// </summary>
public class OrvCmp
{
    public SceneObject gameObject = null!;
    public Transform transform = null!;

    public void Spawn() => Own(new SceneObject());

    public void Spawn(SceneObject template)
    {
        Own(Scene.Instantiate(template));
        UIComponents.Bind(this, gameObject);
    }

    void Own(SceneObject made)
    {
        gameObject = made;
        transform = made.Transform;
    }

    /// <summary>Pooled components return themselves to their pool here.</summary>
    public virtual void Destroy() { }

    public virtual void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        if (gameObject.Exists())
            OrvLabel.RefreshAll(gameObject);
    }
}

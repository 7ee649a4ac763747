namespace Emberway;

/// <summary>
/// The base of the interface's reusable parts: a plain object that owns one scene object, made from the template of its name in
/// UI/Components. Each has a static Spawn and hands itself back to its pool in <see cref="Destroy"/>. Fields that are called like
/// parts of the template, such as <c>Title_OrvLabel</c>, are filled by themselves.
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

    /// <summary>Parts that are pooled hand themselves back here.</summary>
    public virtual void Destroy() { }

    public virtual void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        if (gameObject.Exists())
            OrvLabel.RefreshAll(gameObject);
    }
}

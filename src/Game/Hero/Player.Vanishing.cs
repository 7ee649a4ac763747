namespace Emberway;

/// <summary>Makes the hero invisible and invulnerable for a time.</summary>
public sealed partial class Player
{
    /// <summary>Each protection lasts until its own owner removes it, whatever else protects the hero.</summary>
    readonly HashSet<object> protectors = [];

    public void Protect(object protector) => protectors.Add(protector);

    public void EndProtection(object protector) => protectors.Remove(protector);

    /// <summary>Until the hero reappears, monsters neither see nor hurt the hero.</summary>
    public void Vanish(object protector)
    {
        Protect(protector);
        SetVisible(false);
    }

    public void Reappear(object protector)
    {
        EndProtection(protector);
        SetVisible(true);
    }

    void SetVisible(bool visible)
    {
        SetAlpha(visible ? 1 : 0);
        Super_SpriteRenderer.Color = Color.White.WithAlpha(visible ? 1 : 0);
        ShowShadow(visible);
    }
}

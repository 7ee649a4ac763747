namespace Emberway;

/// <summary>Being out of reach, and out of sight, for a time.</summary>
public sealed partial class Player
{
    /// <summary>Each protects the hero until it takes its own protection back, whatever else protects him meanwhile.</summary>
    readonly HashSet<object> protectors = [];

    public void Protect(object protector) => protectors.Add(protector);

    public void EndProtection(object protector) => protectors.Remove(protector);

    /// <summary>Nobody sees or harms him until he reappears.</summary>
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

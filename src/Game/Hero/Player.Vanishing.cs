namespace Emberway;

/// <summary>Being out of reach, and out of sight, for a time.</summary>
public sealed partial class Player
{
    /// <summary>Each protects the hero until it removes its own protection, whatever else protects the hero meanwhile.</summary>
    readonly HashSet<object> protectors = [];

    public void Protect(object protector) => protectors.Add(protector);

    public void EndProtection(object protector) => protectors.Remove(protector);

    /// <summary>Until the hero reappears, nothing sees or hurts the hero.</summary>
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

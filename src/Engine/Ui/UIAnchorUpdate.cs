namespace Emberway.Engine;

/// <summary>When a widget follows what its edges are anchored to.</summary>
public enum UIAnchorUpdate
{
    Enable,
    Step,
}

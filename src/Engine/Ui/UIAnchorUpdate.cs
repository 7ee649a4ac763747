namespace Emberway.Engine;

/// <summary>When a widget updates its anchored edges.</summary>
public enum UIAnchorUpdate
{
    Enable,
    Step,
}

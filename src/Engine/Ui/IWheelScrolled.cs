namespace Emberway.Engine;

/// <summary>Scrolls when the mouse wheel is turned over its object, or over anything inside that.</summary>
public interface IWheelScrolled
{
    /// <param name="amount">Above 0 towards the first row.</param>
    void Wheel(float amount);
}

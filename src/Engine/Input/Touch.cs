using System.Numerics;

namespace Emberway.Engine;

/// <summary>A finger, or the mouse's left button as finger 0. The place is in pixels of the screen from its lower left.</summary>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase);

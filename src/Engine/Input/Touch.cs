using System.Numerics;

namespace Emberway.Engine;

/// <summary>A finger, or the mouse's left button as finger 0. The position is in pixels of the screen from its lower left corner.</summary>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase);

namespace Emberway.Engine;

/// <summary>A part of a texture, placed on a widget in the widget's pixels from its pivot. A negative source size mirrors it.</summary>
/// <param name="OwnColor">Uses the tint unchanged; otherwise it is multiplied by the widget's colour.</param>
public readonly record struct UIPiece(Texture Texture, Rect Source, Rect Area, Color Tint, bool OwnColor = false);

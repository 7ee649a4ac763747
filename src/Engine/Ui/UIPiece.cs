namespace Emberway.Engine;

/// <summary>
/// A part of a texture somewhere on a widget, in the widget's pixels from its pivot. A negative size of the source mirrors it.
/// </summary>
/// <param name="OwnColor">The tint is meant as it is; otherwise the widget's colour is laid over it.</param>
public readonly record struct UIPiece(Texture Texture, Rect Source, Rect Area, Color Tint, bool OwnColor = false);

namespace Emberway;

/// <summary>The look of a label: one entry from each list of the style sheet.</summary>
public record struct UILabelStyle(
    UILabelFontType font = UILabelFontType.None,
    UILabelColorType color = UILabelColorType.None,
    UILabelSizeType size = UILabelSizeType.None,
    UILabelStrokeType stroke = UILabelStrokeType.None
);

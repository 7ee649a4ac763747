namespace Emberway;

/// <summary>The look of all letters. Each list has its types in the order of their numbers.</summary>
public partial class UIStyle : OrvData
{
    public List<UILabelFont> fonts = [];
    public List<UILabelColor> labelColors = [];
    public List<UILabelSize> labelSizes = [];
    public List<UILabelStroke> labelStrokes = [];
    public List<UIInGameLabelStyle> dmgLabelStyles = [];
    public float bulgeSpeed = 0.25f;
    public float bulgeSize = 2;
}

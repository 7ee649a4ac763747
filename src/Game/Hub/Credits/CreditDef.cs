namespace Emberway;

public class CreditDef
{
    public float displayTime = 3;
    public string position = "";
    public UILabelStrokeType positionStrokeType = UILabelStrokeType.Black;
    public UILabelColorType positionColorType = UILabelColorType.White;
    public bool isGraphic;

    /// <summary>A name as it is written everywhere, the token of a name, or the sprite of a graphic.</summary>
    public string name = "";

    public UILabelStrokeType nameStrokeType = UILabelStrokeType.Black;
    public UILabelColorType nameColorType = UILabelColorType.White;
}

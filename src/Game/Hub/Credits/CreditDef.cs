namespace Emberway;

public class CreditDef
{
    public float displayTime = 3;
    public string position = "";
    public UILabelStrokeType positionStrokeType = UILabelStrokeType.Black;
    public UILabelColorType positionColorType = UILabelColorType.White;
    public bool isGraphic;
    public string name = "";
    public UILabelStrokeType nameStrokeType = UILabelStrokeType.Black;
    public UILabelColorType nameColorType = UILabelColorType.White;
}

namespace Emberway;

public class UIPropDef
{
    public int id;
    public string inSceneName = "";
    public UIAnimationKey[] animations = [];
    public string initialSprite = "";
    public string atlas = "";
    public int width;
    public int height;
}

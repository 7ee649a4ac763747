namespace Emberway;

public class ShowDungeonNameParams
{
    public Curve? swordEntrance;
    public Curve? swordExit;
    public Curve? shieldEntrance;
    public Curve? shieldExit;
    public float bgFadeAmount = 0.8f;
    public float swordShowTime = 0.3f;
    public float shieldShowTime = 0.3f;
    public float holdShowingTime = 1.5f;
    public UILetterOrder animOrder = UILetterOrder.Random;
    public OrvSprite.HighlightArgs shieldHighlight = new();
    public OrvSprite.HighlightArgs swordHighlight = new();
}

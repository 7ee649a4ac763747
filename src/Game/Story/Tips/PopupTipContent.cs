namespace Emberway;

public partial class PopupTipContent : UIRequest
{
    public float triggerTime;
    public bool pauseGame;
    public float resumeDelay;
    public bool stopPlayer;
    public float stopPlayerDist = 0.5f;
    public float nextTime;
    public List<PopupTipStage> stages = [];
}

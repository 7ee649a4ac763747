namespace Emberway;

public partial class MinigameDef
{
    public int id;
    public MinigameType type;
    public int typeDefId;
    public int areaId;
    public bool instaStart;
    public string propPieceSpriteName = "";
    public MinigamePrizeDef[] oneTimePrizes = [];
    public MinigamePrizeDef[] prizes = [];
    public bool disabled;
}

namespace Emberway;

public partial class BossStateChoice
{
    public string niceName = "";
    public int stateId;
    public int weight;
    public int modifyCooldownSec;
}

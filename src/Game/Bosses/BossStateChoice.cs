namespace Emberway;

/// <summary>A state that a phase can pick.</summary>
public class BossStateChoice
{
    /// <summary>A readable name for those who edit the file.</summary>
    public string niceName = "";
    public int stateId;
    public int weight;
    public int modifyCooldownSec;
}

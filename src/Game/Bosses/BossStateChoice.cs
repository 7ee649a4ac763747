namespace Emberway;

/// <summary>A state that a phase may roll.</summary>
public class BossStateChoice
{
    /// <summary>For editors of the file.</summary>
    public string niceName = "";
    public int stateId;
    public int weight;
    public int modifyCooldownSec;
}

namespace Emberway;

/// <summary>A state that a phase may roll.</summary>
public class BossStateChoice
{
    /// <summary>For whoever edits the file.</summary>
    public string niceName = "";
    public int stateId;
    public int weight;
    public int modifyCooldownSec;
}

namespace Emberway;

/// <summary>The base of all tables in the server's data.</summary>
public abstract class LiveOpsTable
{
    public string creation = "";
    public int id;
    public bool enabled;

    /// <summary>The lowest version that shows a news post.</summary>
    public string requiredVersion = "1.4.03";
}

namespace Emberway;

public sealed class BlessingActivateResponse : BaseServerResponse
{
    public bool success;
    public long gemBalance;
    public long goldBalance;
    public int blessingId;

    /// <summary>The active blessings; they have already been granted.</summary>
    public BlessingInst[] activeBlessings = [];
}

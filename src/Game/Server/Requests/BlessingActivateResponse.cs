/*
 * Reports an activation with both balances, since a blessing may be paid in either currency.
 */
namespace Emberway;

public sealed class BlessingActivateResponse : BaseServerResponse
{
    public bool success;
    public long gemBalance;
    public long goldBalance;
    public int blessingId;

    /// <summary>The player's already.</summary>
    public BlessingInst[] activeBlessings = [];
}

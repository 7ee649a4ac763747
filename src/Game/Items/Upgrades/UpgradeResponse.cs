/*
 * The server's answer to an upgrade, with the gem and gold balances.
 */
namespace Emberway;

public sealed class UpgradeResponse : BaseServerResponse
{
    public UpgradeType upgradeType;
    public int defId;
    public bool success;
    public long gemBalance;
    public long goldBalance;
}

/*
 * Asks for the rewards of the letter whose MailInstance id is mailId.
 */
namespace Emberway;

public sealed class RetrieveMailRewardsRequest : AuthenticatedServerRequest
{
    public long mailId;
}

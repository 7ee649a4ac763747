/*
 * Sorts letters: Admin colours the subject red, and GuildInvite counts as an action even without
 * rewards.
 */
namespace Emberway;

public enum MailType
{
    General = 0,
    Admin = 1,
    GuildInvite = 2,
}

/*
 * Describes a kind of letter; the MailInstances that carry its id take their texts, icon and
 * rewards from it.
 */
namespace Emberway;

public class MailDef
{
    public int id;
    public string niceName = "";
    public MailType type;
    public string subjectToken = "";
    public string bodyToken = "";
    public string iconName = "";
    public RewardDef[] rewards = [];
}

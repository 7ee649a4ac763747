/*
 * Holds the letter templates and the retention time, and finds a template by id.
 */
namespace Emberway;

public class MailDataFile : BaseDataFile
{
    public int mailRetentionDays;
    public MailDef[] mailTemplates = [];

    Dictionary<int, MailDef>? _mailDefLookup;

    public MailDef? GetMailDefById(int id)
    {
        // Built at the first lookup and then kept, so templates replaced later are not found
        // through it.
        _mailDefLookup ??= mailTemplates.FirstBy(mail => mail.id);
        if (_mailDefLookup.TryGetValue(id, out var template))
            return template;
        Log.Error($"Tried to retrieve Mail Def Id:{id} which did not exist");
        return null;
    }

    public override void ProcessDataForDefEditor() => Sort(mailTemplates, def => def.id);
}

namespace Emberway;

public partial class MailDataFile : BaseDataFile
{
    public int mailRetentionDays;
    public MailDef[] mailTemplates = [];
}

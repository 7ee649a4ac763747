namespace Emberway;

public partial class NewsDataFile : BaseDataFile
{
    public NewsDef[] newsTemplates = [];
}

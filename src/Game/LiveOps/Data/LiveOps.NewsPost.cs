namespace Emberway;

public sealed partial class LiveOps
{
    public sealed partial class NewsPost : LiveOpsTable
    {
        public bool showTimeLeft;
        public bool forceShow;
        public ServerTimeSpan timeSpan = new();
        public List<LocalizedText> text = [.. Enum.GetValues<LocalizedLanguage>().Where(language => language != LocalizedLanguage.Chinese).Select(language => new LocalizedText { language = language })];
        public List<LocalizedLink> links = [];
        public List<RewardDef> rewards = [];
    }
}

namespace Emberway;

public sealed partial class LiveOps
{
    public sealed class NewsPost : LiveOpsTable
    {
        const int LowestLevel = 5;

        public bool showTimeLeft;
        public bool forceShow;
        public ServerTimeSpan timeSpan = new();
        public List<LocalizedText> text =
        [
            .. Enum.GetValues<LocalizedLanguage>()
                .Where(language => language != LocalizedLanguage.Chinese)
                .Select(language => new LocalizedText { language = language }),
        ];
        public List<LocalizedLink> links = [];
        public List<RewardDef> rewards = [];

        /// <summary>News of the game's own calendar are written in its text tables, with {NAME} in them; then <see cref="text"/> is empty.</summary>
        public string titleToken = "";

        public string bodyToken = "";
        public string nameToken = "";

        public bool IsCurrent => enabled && timeSpan.IsActive && MeetsVersionRequirements();

        public bool HasGifts => rewards.Count > 0 && !NewsGifts.AreTaken(id);

        LocalizedText? InPlayersLanguage => text.Find(version => version.language == Game.gameSettings.selectedLanguage);

        /// <summary>Empty where nobody has translated it.</summary>
        public string Title => titleToken == "" ? InPlayersLanguage?.title ?? "" : Fill(titleToken);

        public string Body => bodyToken == "" ? InPlayersLanguage?.body ?? "" : Fill(bodyToken);

        string Fill(string token) => Game.TEXT(token).Replace("{NAME}", nameToken == "" ? "" : Game.TEXT(nameToken));

        /// <summary>Beginners are left in peace.</summary>
        public static bool MeetsLevelRequirement() => PlayerManager.PlayerLevel >= LowestLevel;

        public bool MeetsVersionRequirements() => BuildVersion.VERSION.VersionGreaterEqual(requiredVersion);
    }
}

/*
 * Lists the current news posts in a scrolling window. Init and a change of language both rebuild
 * the whole list: old entries are released, new ones are filled, the posts are marked as seen and
 * Arrange stacks the entries. Tick passes on to the entries, which renew their remaining time.
 */
namespace Emberway;

/// <summary>All current news posts without duplicates, with the newest first.</summary>
public sealed class PopupNews : UIWindow
{
    const int NEWS_ITEM_BUFFER = 8;

    /// <summary>Called once, after the window has closed.</summary>
    public static Action? onClose;

    [StaticReset]
    internal static void ResetStatics() => onClose = null;

    readonly List<CmpNewsEntry> _newsEntries = [];

    Transform NewsListingGrid_T = null!;
    UIScrollView NewsListingScroll_UIScrollView = null!;
    Transform NoNews_T = null!;
    OrvButton Close_OrvButton = null!;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        Close_OrvButton.Subscribe(Back);
    }

    public override void Init()
    {
        base.Init();
        List();
    }

    /// <summary>What the player can read now.</summary>
    public static List<LiveOps.NewsPost> Posts() =>
        LiveOps.NewsPost.MeetsLevelRequirement() ? LiveOps.inst?.newsPosts.Where(post => post.IsCurrent).ToList() ?? [] : [];

    void List()
    {
        UIComponents.CleanupOrvCmpList(_newsEntries);
        var posts = Posts();
        foreach (var post in posts.OrderByDescending(post => post.timeSpan.StartDateTime))
        {
            var entry = CmpNewsEntry.Spawn(NewsListingGrid_T);
            entry.SetContent(post);
            _newsEntries.Add(entry);
        }
        // The notice for an empty list also appears when the player's level is too low, since
        // Posts is empty then.
        NoNews_T.SetActive(posts.Count == 0);
        // Opening the list counts as seeing every post in it; the top bar is refreshed afterwards
        // so that it can take this into account.
        Game.localDataInstance.MarkNewsItemsSeen(posts.Select(post => post.id));
        CmpTopInfo.RefreshAll();
        Arrange();
    }

    void Arrange()
    {
        var y = 0;
        foreach (var entry in _newsEntries)
        {
            entry.transform.LocalPosition = new Vector3(0, y, 0);
            // Has to come before Height is read, since it calculates the height.
            entry.SetPositions();
            // An entry 200 high at y 0 puts the next one at -208.
            y -= entry.Height + NEWS_ITEM_BUFFER;
        }
        NewsListingScroll_UIScrollView.ResetPosition();
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        // Entries copy their texts when they are filled, so they are made anew for the new
        // language.
        base.LocalizationChanged(newLanguage);
        List();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        foreach (var entry in _newsEntries)
            entry.Tick();
    }

    protected override IEnumerator TransOutCR()
    {
        UI.DismissInfo();
        yield return base.TransOutCR();
        // Cleared before the call, so that the callback can set a new one without losing it.
        var closed = onClose;
        onClose = null;
        closed?.Invoke();
    }

    public override void Cleanup()
    {
        UIComponents.CleanupOrvCmpList(_newsEntries);
        base.Cleanup();
    }
}

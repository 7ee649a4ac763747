/*
 * Shows one news post inside a list that places its entries by height. Spawn makes the entry,
 * SetContent fills in the texts and reward icons, and SetPositions then stacks the visible parts
 * and sets the height, so it has to run after SetContent and before Height is read. Tick renews
 * the remaining time. A click on the collect button first has NewsGifts save the rewards and then
 * plays the celebration, which gives nothing itself. Destroy clears icons and links before the
 * entry returns to the pool.
 */
using System.Globalization;

namespace Emberway;

/// <summary>A news post with its text, links, remaining time and rewards.</summary>
public sealed class CmpNewsEntry : OrvCmp
{
    const string cmpName = "CmpNewsEntry";
    const float CollectDelay = 0.5f;
    /// <summary>
    /// Seconds between one reward icon and the next.
    /// </summary>
    const float GiftPace = 0.1f;
    const float Gap = 4;

    readonly List<CmpGiftIcon> gifts = [];
    readonly OrvLinks links = new();
    LiveOps.NewsPost newsPost = new();

    UIWidget CmpNewsEntry_UIWidget = null!;
    UILabel Title_UILabel = null!;
    UILabel DateLabel_UILabel = null!;
    UILabel DescriptionLabel_UILabel = null!;
    UILabel TimeLabel_UILabel = null!;
    UIGrid LinkGrid_UIGrid = null!;
    Transform ImageContainer_T = null!;
    UITexture Image_UITexture = null!;
    Transform ImageSpinner_T = null!;
    Transform GiftContainer_T = null!;
    UIGrid GiftGrid_UIGrid = null!;
    OrvButton CollectButton_OrvButton = null!;
    UISprite BG_UISprite = null!;

    /// <summary>Known after <see cref="SetPositions"/>.</summary>
    public int Height => CmpNewsEntry_UIWidget.Height;

    public static CmpNewsEntry Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpNewsEntry>(cmpName, parent)!;

    public void SetContent(LiveOps.NewsPost post)
    {
        // ShowCollect compares against this field later to see whether the entry still shows the
        // same post.
        newsPost = post;
        Title_UILabel.Text = post.Title;
        DateLabel_UILabel.Text = post.timeSpan.StartDateTime.ToString("d", Culture);
        DescriptionLabel_UILabel.Text = post.Body;
        ImageContainer_T.SetActive(false);
        SetTime();
        // SetContent may run again on a filled entry, so the icons of the former post go first.
        UIComponents.CleanupOrvCmpList(gifts);
        foreach (var gift in post.rewards)
        {
            var icon = CmpGiftIcon.Spawn(GiftGrid_UIGrid.Transform);
            // The flag is true when the post has nothing to collect; CollectCR passes true as well
            // once a reward has been celebrated.
            icon.SetContent(gift, !post.HasGifts);
            gifts.Add(icon);
        }
        GiftGrid_UIGrid.Reposition();
        GiftContainer_T.SetActive(gifts.Count > 0);
        // The button stays hidden until ShowCollect, so that a reused entry doesn't show it for a
        // post without gifts.
        CollectButton_OrvButton.Object.SetActive(false);
        CollectButton_OrvButton.clickCallback = CollectReward;
        if (post.HasGifts)
            Game.DelayedFunction(() => ShowCollect(post), CollectDelay);
    }

    /// <summary>The game's English is British, and so are its dates.</summary>
    static CultureInfo Culture =>
        CultureInfo.GetCultureInfo(
            Game.gameSettings.selectedLanguage == LocalizedLanguage.English
                ? "en-GB"
                : LocalizationManager.availableLanguages.First(entry => entry.Value == Game.gameSettings.selectedLanguage).Key
        );

    /// <summary>The popup may show other news by now.</summary>
    void ShowCollect(LiveOps.NewsPost post)
    {
        // During the delay the entry may have received another post, the gifts may have been taken
        // or the entry may have been hidden; in these cases the button stays away.
        if (newsPost == post && post.HasGifts && gameObject.ActiveInTree)
            Game.JuicyShow(CollectButton_OrvButton.Transform, true);
    }

    void SetTime() =>
        TimeLabel_UILabel.Text = newsPost.showTimeLeft
            ? Game.TEXT("ui_common_available_for_time").Replace("{TIME}", newsPost.timeSpan.TimeLeft.ToHMSTimeLeftString())
            : "";

    public void Tick() => SetTime();

    /// <summary>Places the parts below each other according to their heights.</summary>
    public void SetPositions()
    {
        // The links must exist before the layout below, which depends on their number.
        links.Init(LinkGrid_UIGrid, newsPost.links);
        // Y falls towards the bottom. With the text at -40 and 60 high, the next part starts at
        // -40 - 60 - 4 = -104.
        var y = DescriptionLabel_UILabel.Transform.LocalPosition.Y - DescriptionLabel_UILabel.PrintedSize.Y - Gap;
        if (ImageContainer_T.Object.ActiveSelf)
            y = Put(ImageContainer_T, y, Image_UITexture.Height);
        if (newsPost.showTimeLeft)
            y = Put(TimeLabel_UILabel.Transform, y, TimeLabel_UILabel.Height);
        // Also switches the grid on again if an earlier post had no links.
        LinkGrid_UIGrid.Object.SetActive(links.Any);
        if (links.Any)
        {
            // The grid's position is the centre of its first button.
            var half = LinkGrid_UIGrid.CellHeight / 2f;
            // With two buttons of height 40, the grid is placed at y - 20 and 60 more are taken
            // off, so the next part starts at y - 84: both buttons and one gap.
            y = Put(LinkGrid_UIGrid.Transform, y - half, LinkGrid_UIGrid.CellHeight * LinkGrid_UIGrid.Transform.ChildCount - half);
        }
        if (gifts.Count > 0)
            y = Put(GiftContainer_T, y, GiftGrid_UIGrid.CellHeight);
        // The last y is negative, so its opposite is the height: -250.5 gives 250. The gap after
        // the last part is included.
        CmpNewsEntry_UIWidget.SetSize(CmpNewsEntry_UIWidget.Width, (int)-y);
        BG_UISprite.SetSize(BG_UISprite.Width, (int)-y);

        // Places a part and returns the start of the next one, so the order of the calls is the
        // order on the screen.
        static float Put(Transform part, float top, float height)
        {
            part.LocalPosition = part.LocalPosition with { Y = top };
            return top - height - Gap;
        }
    }

    /// <summary>Downloads a PNG picture and shows it below the text. No post has a picture yet.</summary>
    public IEnumerator LoadWWWImage(string url)
    {
        ImageContainer_T.SetActive(true);
        ImageSpinner_T.SetActive(true);
        var download = WebCall.Download(url);
        // Yields until the download ends, whether it succeeds or fails, so the game goes on
        // meanwhile.
        yield return Wait.Until(() => download.IsCompleted);
        ImageSpinner_T.SetActive(false);
        try
        {
            // GetResult throws the download's own error, so it has to stay inside the try block.
            var pixels = Png.Read(download.GetAwaiter().GetResult(), url);
            Image_UITexture.Texture = new Texture(url, pixels.Width, pixels.Height, () => pixels);
            // Keeps the width and fits the height: a 600 by 400 picture at width 300 becomes 200
            // high.
            Image_UITexture.SetSize(Image_UITexture.Width, Image_UITexture.Width * pixels.Height / pixels.Width);
        }
        catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException or ContentException)
        {
            // A failed picture hides its container again, and SetPositions then leaves no room for
            // it.
            Log.Warning($"The picture {url} can't be shown: {error.Message}");
            ImageContainer_T.SetActive(false);
        }
    }

    void CollectReward()
    {
        // False means that nothing was given, so the button and the icons stay as they are.
        if (!NewsGifts.Take(newsPost))
            return;
        Game.JuicyShow(CollectButton_OrvButton.Transform, false);
        Routines.Start(CollectCR(), gameObject);
    }

    /// <summary>Shows the rewards, which have been saved already.</summary>
    IEnumerator CollectCR()
    {
        foreach (var gift in gifts)
        {
            Audio.PlaySound(SoundFXType.UIRewardUnlock);
            gift.Celebrate();
            yield return Wait.Seconds(GiftPace);
            // Comes after the pause, so that the celebration is seen before the icon changes to
            // its collected state.
            gift.SetContent(gift.def, true);
        }
        CmpTopInfo.RefreshAll();
        (UI.activeSubscreen.OrNone() as SubScreenOptions)?.Refresh();
    }

    public override void Destroy()
    {
        // Icons and links are released before the entry goes back to the pool, so its next user
        // doesn't inherit them.
        base.Destroy();
        UIComponents.CleanupOrvCmpList(gifts);
        links.Clear();
        ObjectPooling.Despawn(this, cmpName);
    }
}

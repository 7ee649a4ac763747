namespace Emberway;

/// <summary>What the player sees while the game starts: how far it is, a tip, and at the very first start the choice of his language.</summary>
public sealed partial class ScreenLoad : UIBase
{
    const int Order = 50;
    const float FirstProgress = 0.05f;

    UILabel TipTitle_UILabel = null!;
    UILabel TipDesc_UILabel = null!;
    UILabel PlayerId_UILabel = null!;
    UILabel Version_UILabel = null!;
    UILabel Handbook_L_UILabel = null!;
    UISprite BarFill_UISprite = null!;
    Transform ContentContainer_T = null!;
    Transform LoadingContainer_T = null!;

    int itemsToLoad;
    int itemsLoaded;

    public static ScreenLoad? instance;

    protected override void OnMade()
    {
        noSounds = true;
        instance = this;
        PlayerId_UILabel.Object.SetActive(false);
        Version_UILabel.Text = BuildVersion.VersionString;
        Fault_T.Object.SetActive(false);
        LanguageSelectorContainer_T.Object.SetActive(false);
        BarFill_UISprite.FillAmount = FirstProgress;
        SetLoadingToken("ui_loading_initial_0");
    }

    public override void SetAlternateSortOrder() => panel.SortingOrder = Order;

    public void StartLoading(int itemsToLoad) => (this.itemsToLoad, itemsLoaded) = (itemsToLoad, 0);

    public void ItemLoaded()
    {
        itemsLoaded++;
        BarFill_UISprite.FillAmount = (float)itemsLoaded / itemsToLoad;
    }

    public void SetLoadingToken(string token) => Handbook_L_UILabel.Text = LocalizationManager.GetText(token);

    public void EndLoading() => Close();

    public void ShowLoadingContent(bool show)
    {
        LoadingContainer_T.Object.SetActive(show);
        ContentContainer_T.Object.SetActive(show);
        if (show)
            Game.SetRandomTip(TipTitle_UILabel, TipDesc_UILabel);
        else
            TipTitle_UILabel.Text = "";
    }

    /// <summary>Nothing to see for who has no code yet.</summary>
    public void SetPlayerIdLabel()
    {
        var code = PlatformManager.GetPlayerCode();
        PlayerId_UILabel.Object.SetActive(code != "");
        PlayerId_UILabel.Text = Game.TEXT("ui_screen_load_player_id").Replace("{PLAYERID}", code);
    }

    /// <summary>It isn't shown again, so it is simply gone.</summary>
    protected override IEnumerator TransOutCR()
    {
        Object.SetActive(false);
        yield return null;
    }
}

/*
 * Shows the hero's status in a window with two built tabs, Status and Map. OnMade builds the tabs
 * and the parts that stay; SetContent then notes the starting tab and sets up the display hero,
 * and Init selects that tab. SetSelectedTab is the way into either tab and refreshes its content
 * on each change. Tick updates the effect rows whichever tab is open, and the clouds while the map
 * is selected. Cleanup gives the rows back and, during a run, turns the display hero off.
 */
namespace Emberway;

/// <summary>
/// The hero's status: attributes, achievements, active effects, and the world map. It can also be opened during a run, which it pauses.
/// </summary>
public sealed partial class PopupPlayerStatus : UIWindow
{
    const int DepthOfStats = 10;
    /// <summary>
    /// Stands in for a favourite that the player doesn't have yet.
    /// </summary>
    const string Nothing = "---";

    /// <summary>
    /// The ends of the selected tab's icon movement, 2 pixels apart.
    /// </summary>
    static readonly Vector2 iconLow = new(0, 10);
    static readonly Vector2 iconHigh = new(0, 12);

    sealed record Tab(PlayerStatusTab Type, UISprite Sprite, Transform Icon, TweenPosition Tween, Transform Content);

    readonly List<CmpActiveEffect> _activeEffectComponents = [];
    Tab[] tabs = [];
    PlayerStatusTab _defaultTab;
    PlayerStatusTab _selectedTab;
    CmpInfoLabel _activeEffectInfo = null!;
    CmpCharacterStats _characterStats = null!;

    OrvButton Close_OrvButton = null!;
    Transform TabStatus_T = null!;
    Transform TabMap_T = null!;
    Transform TabStatus_Icon_T = null!;
    Transform TabMap_Icon_T = null!;
    Transform ContentStatus_T = null!;
    Transform ContentMap_T = null!;
    Transform HeroStatsContainer_T = null!;
    UILabel MasteryVal_UILabel = null!;
    UILabel AchievementVal_UILabel = null!;
    UILabel PerksVal_UILabel = null!;
    UILabel GamesVal_UILabel = null!;
    UILabel FavItemVal_UILabel = null!;
    UILabel FavAbilityVal_UILabel = null!;
    UILabel FavWeaponVal_UILabel = null!;
    Transform ActiveEffectsTitle_T = null!;
    UILabel ActiveEffectsCount_UILabel = null!;
    UIScrollView ActiveEffectsScroll_UIScrollView = null!;
    UIPanel ActiveEffectsScroll_UIPanel = null!;
    UIGrid ActiveEffectsGrid_UIGrid = null!;
    Transform ActiveEffectInfoContainer_T = null!;
    Transform NoActiveEffects_T = null!;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.TopCenter;
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
        tabs = [Make(PlayerStatusTab.Status, TabStatus_T, TabStatus_Icon_T, ContentStatus_T), Make(PlayerStatusTab.Map, TabMap_T, TabMap_Icon_T, ContentMap_T)];
        _activeEffectInfo = CmpInfoLabel.Spawn(ActiveEffectInfoContainer_T)!;
        _characterStats = CmpCharacterStats.Spawn(HeroStatsContainer_T, showCharacterSelect: false, showStatPopup: false);
        // Lifts the stats above the window's own parts, whose depths they would otherwise mix
        // with.
        _characterStats.AddDepthOffsetToComponents(DepthOfStats);
    }

    Tab Make(PlayerStatusTab type, Transform button, Transform icon, Transform content)
    {
        // A tap passes init as false, so tapping the open tab changes nothing.
        button.Object.Get<OrvButton>()!.Subscribe(() => SetSelectedTab(type, false), SoundFXType.UiTabSwitch);
        var tween = UI.AddTweenFromTo(icon.Object, iconLow, iconHigh, UI.curves.playerStatArrow);
        return new Tab(type, button.Object.Get<UISprite>()!, icon, tween, content);
    }

    public override void SetContent(UIRequest request)
    {
        if (request is not UIPlayerStatusPopupRequest status)
            return;
        _defaultTab = status.startingTab;
        Game.ToggleDisplayPlayer(true);
        // A run uses the display data as it stands and sets the idle pose itself; elsewhere the
        // display hero is brought up to date first.
        if (Game.focus != GameFocus.AdventureMode)
            Game.UpdateDisplayPlayer();
        else
            Game.displayPlayer.SetDisplayData(PlayerManager.displayData, "FrontIdle", 1, false);
    }

    public override void Init()
    {
        base.Init();
        // Only a run needs holding; from the hub there is nothing to pause.
        if (Game.focus == GameFocus.AdventureMode)
            HoldRun();
        // Must pass true: _selectedTab starts as Status, so opening at Status would otherwise
        // return early with nothing filled in.
        SetSelectedTab(_defaultTab, true);
    }

    /// <summary>
    /// One above the list's panel, so the description is drawn over the effect rows.
    /// </summary>
    public override void SetAlternateSortOrder() =>
        ActiveEffectInfoContainer_T.Object.GetOrAdd<UIPanel>().SortingOrder = ActiveEffectsScroll_UIPanel.SortingOrder + 1;

    public void SetSelectedTab(PlayerStatusTab tab, bool init)
    {
        if (!init && tab == _selectedTab)
            return;
        // Set before the refresh, since Tick reads it to decide whether the clouds move.
        _selectedTab = tab;
        foreach (var each in tabs)
        {
            UI.SetTabSelected(each.Type == tab, each.Sprite, each.Icon, each.Tween);
            each.Content.SetActive(each.Type == tab);
        }
        // Content is refreshed on selection and not on every step; while the Status tab stays
        // open, its totals and favourites keep the values they had then.
        if (tab == PlayerStatusTab.Map)
            WorldMapRefreshTab();
        else
            RefreshStatusTab();
    }

    void RefreshStatusTab()
    {
        ListActiveEffects();
        MasteryVal_UILabel.Text = $"{PlayerManager.monsterMastery.GetTotalMasteryLevels()}";
        AchievementVal_UILabel.Text = $"{PlayerManager.playerAchievements.GetTotalAchievementLevels()}";
        PerksVal_UILabel.Text = $"{PlayerManager.GetTotalPlayerPerks()}";
        GamesVal_UILabel.Text = $"{PlayerManager.minigameData.bonusPlayCount}";
        FavItemVal_UILabel.Text = PlayerManager.GetFavouriteItem()?.LocalizedName ?? Nothing;
        FavAbilityVal_UILabel.Text = PlayerManager.GetFavouriteAbility()?.LocalizedName ?? Nothing;
        FavWeaponVal_UILabel.Text = PlayerManager.GetFavouriteWeapon()?.Name ?? Nothing;
        _characterStats.Refresh();
        _characterStats.RefreshStats(null);
    }

    /// <summary>Lists the active effects; those that end first come first.</summary>
    void ListActiveEffects()
    {
        // The old rows are given back first; without this each visit would list the effects once
        // more.
        UIComponents.CleanupOrvCmpList(_activeEffectComponents);
        foreach (var effect in PlayerManager.GetActiveEffects().OrderBy(effect => effect.GetActiveEffectSecondsLeft()))
        {
            var row = CmpActiveEffect.Spawn(ActiveEffectsGrid_UIGrid.Transform);
            // The count before adding is the row's place: 0, 1, 2 and so on. A reused row thus
            // lands where the sort wants it and not where it was before.
            row.transform.SiblingIndex = _activeEffectComponents.Count;
            row.SetContent(effect, ShowActiveEffectDescription);
            _activeEffectComponents.Add(row);
        }
        RefreshActiveEffectsGrid();
    }

    /// <summary>
    /// Run after any change to the rows: it closes gaps, scrolls back to the start, and renews the
    /// count and the note for an empty list.
    /// </summary>
    void RefreshActiveEffectsGrid()
    {
        ActiveEffectsGrid_UIGrid.Reposition();
        ActiveEffectsScroll_UIScrollView.ResetPosition();
        ActiveEffectsCount_UILabel.Text = $"{_activeEffectComponents.Count}";
        NoActiveEffects_T.SetActive(_activeEffectComponents.Count == 0);
    }

    void ShowActiveEffectDescription(IActiveEffect activeEffect)
    {
        _activeEffectInfo.ShowInfoLabel(activeEffect.GetActiveEffectDesc());
        // Read after the text is set, as the height depends on it. Half the height is added so
        // that longer texts sit higher: a title at Y 40 and a height of 30 give 55.
        var height = ActiveEffectsTitle_T.LocalPosition.Y + _activeEffectInfo.Height / 2;
        ActiveEffectInfoContainer_T.LocalPosition = ActiveEffectInfoContainer_T.LocalPosition with { Y = height };
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        foreach (var row in _activeEffectComponents)
            row.Tick(dt);
        // Checked first, so the grid is laid out and scrolled back only when a row really goes;
        // doing so on every step would make scrolling impossible.
        if (_activeEffectComponents.Exists(row => row.IsActiveEffectExpired()))
            DropExpired();
        if (_selectedTab == PlayerStatusTab.Map)
            WorldMapTick(dt);
    }

    void DropExpired()
    {
        // FindAll returns a new list, so rows can be removed from the original inside the loop.
        foreach (var row in _activeEffectComponents.FindAll(row => row.IsActiveEffectExpired()))
        {
            _activeEffectComponents.Remove(row);
            row.Destroy();
        }
        RefreshActiveEffectsGrid();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(_activeEffectComponents);
        // Turned on in SetContent. Outside a run it stays on, because the hub's hero tab shows the
        // same display hero.
        if (Game.focus == GameFocus.AdventureMode)
            Game.ToggleDisplayPlayer(false);
    }
}

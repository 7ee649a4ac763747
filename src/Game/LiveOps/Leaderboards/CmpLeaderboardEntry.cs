namespace Emberway;

/// <summary>
/// An entry in a ranking: a card with a figure for the first three, a card with the fish for ponds, and a plain row for all others.
/// </summary>
public sealed class CmpLeaderboardEntry : OrvCmp
{
    public const string cmpName = "CmpLeaderboardEntry";

    const float ARROW_TWEEN_OFFSET = 2;
    const int CardsWithFigure = 3;

    UILabel Rank_UILabel = null!;
    UILabel Name_UILabel = null!;
    UILabel Score_UILabel = null!;
    UISprite RankArrow_UISprite = null!;
    TweenPosition RankArrow_TweenPosition = null!;
    Transform LargeContainer_T = null!;
    UISprite BgLarge_UISprite = null!;
    UITexture CharacterImage_UITexture = null!;
    UILabel ClassAndLevel_UILabel = null!;
    Transform SmallContainer_T = null!;
    UISprite BgSmall_UISprite = null!;
    UISprite ClassIcon_UISprite = null!;
    Transform NookContainer_T = null!;
    UISprite BgMedium_UISprite = null!;
    UISprite FishIcon_UISprite = null!;
    UILabel FishName_UILabel = null!;

    Vector3? restingArrow;

    public LeaderboardEntryData _data = null!;

    public int Height { get; private set; }

    public static CmpLeaderboardEntry Spawn(Transform parent)
    {
        var row = UIComponents.ObjFromTemplate<CmpLeaderboardEntry>(cmpName, parent)!;
        row.Initialize();
        return row;
    }

    /// <summary>Resets the arrow, which may have been moved while the entry was used before.</summary>
    void Initialize()
    {
        restingArrow ??= RankArrow_UISprite.Transform.LocalPosition;
        RankArrow_UISprite.Transform.LocalPosition = restingArrow.Value;
        (RankArrow_TweenPosition.From, RankArrow_TweenPosition.Curve) = (restingArrow.Value, UI.curves.playerStatArrow);
    }

    public void SetContent(LeaderboardType leaderboardType, LeaderboardEntryData data)
    {
        _data = data;
        Rank_UILabel.Text = $"{data.rank}";
        Name_UILabel.Text = data.displayData.name != "" ? data.displayData.name : Game.TEXT("ui_leaderboard_unknown");
        Score_UILabel.Text = data.GetScoreString(leaderboardType);
        ShowArrow(RankArrow_UISprite, RankArrow_TweenPosition, restingArrow!.Value, data);
        var fish = leaderboardType == LeaderboardType.Fishing && data.defId >= 0;
        var large = !fish && data.rank is >= 1 and <= CardsWithFigure;
        NookContainer_T.SetActive(fish);
        LargeContainer_T.SetActive(large);
        SmallContainer_T.SetActive(!fish && !large);
        if (fish)
            ShowFish(data.defId);
        else if (large)
            ShowFigure(data);
        else
            ClassIcon_UISprite.Sprite = SmallIconOf(data.displayData.classDefId);
        var ground =
            fish ? BgMedium_UISprite
            : large ? BgLarge_UISprite
            : BgSmall_UISprite;
        ground.Sprite = data.playerId == PlatformManager.saveData!.playerData.playerId ? "frame_blue" : "frame_achievement";
        Height = ground.Height;
    }

    public static void ShowArrow(UISprite arrow, TweenPosition tween, Vector3 resting, LeaderboardEntryData? data)
    {
        var change = data is null ? 0 : Math.Sign(data.prevRank - data.rank);
        arrow.Object.SetActive(change != 0);
        if (change == 0)
            return;
        arrow.Sprite = change > 0 ? CmpStat.Increase : CmpStat.Decrease;
        tween.To = resting + new Vector3(0, change * ARROW_TWEEN_OFFSET, 0);
    }

    public static string SmallIconOf(int classDefId) => ((CharacterClass)classDefId).IconName() + "_sm";

    void ShowFish(int fishId)
    {
        FishIcon_UISprite.Sprite = DefManager.GetFishDefById(fishId)?.IconName ?? "";
        FishName_UILabel.Text = Game.TEXT($"ui_fish_name_{fishId}");
    }

    void ShowFigure(LeaderboardEntryData data)
    {
        var look = data.displayData;
        ClassAndLevel_UILabel.Text = LocalizationManager.GetLevelAndClassString(look.level, look.classDefId);
        var figure = Game.displayPlayers[data.rank - 1];
        figure.SetDisplayData(look, "FrontIdle", 1, false);
        CharacterImage_UITexture.Source = Game.displayCameras[data.rank - 1].Target;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}

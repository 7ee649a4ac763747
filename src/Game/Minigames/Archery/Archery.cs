namespace Emberway;

/// <summary>
/// The archery minigame: targets slide along tracks, and each released touch shoots the top arrow of the pile straight up. The game ends when the
/// time or the arrows have run out.
/// </summary>
public sealed partial class Archery : IMiniGame
{
    /// <summary>The lower edge of the top bar. A touch that is released above it doesn't shoot.</summary>
    const int TOP_BAR_BOT_Y = 128;
    const int ARCHERYBOW_ANIM_START = 0;
    const int ARCHERYBOW_ANIM_HOLD = 1;
    const int ARCHERYBOW_ANIM_RELEASE = 2;
    const int CountdownFrom = 10;
    const float StackingTime = 0.03f;
    const string BowIdle = "bow_start";

    readonly Dictionary<ArcheryTargetRarity, List<ArcheryTargetDef>> currentTargetDefs = [];
    readonly List<Track> tracks = [];
    readonly List<Track> shuffleTracks = [];
    readonly Stack<Arrow> arrowStack = [];

    /// <summary>The positions on the pile; entry k belongs to the arrow with index k + 1.</summary>
    readonly List<Vector2> arrowStackPositions = [];
    readonly List<Arrow> shotArrows = [];

    Player player = null!;
    NPC ludwig = null!;
    MinigameDef miniGameDef = null!;
    MapSection currentSection = null!;
    ArcheryDefs curDataFile = null!;
    ArcheryDef archeryDef = null!;
    ArcheryStreakDef? currentStreakDef;
    Round? currentRound;
    Living<GenEffect> bow;
    int bowClip;

    public Info info = new();

    /// <summary>Targets that can be hit now.</summary>
    public List<Target> OpenTargets => GetTargets(target => !target.hit && !target.offScreen);

    public int ArrowsLeft => arrowStack.Count;

    static ScreenHUD? Hud => ScreenHUD.instance.OrNone();

    Vector2 Origin => currentSection.Transform.Position.Vec2();

    Vector2 ArrowStackBotLeft => Origin + archeryDef.arrowStackBotLeft;

    float BackWallY => Origin.Y + archeryDef.backWallY;

    public IEnumerator Init(MinigameDef def, MapSection minigameSection, Player player, bool instantStart)
    {
        (miniGameDef, currentSection, this.player) = (def, minigameSection, player);
        curDataFile = Game.Def.archeryDefs;
        archeryDef = curDataFile.GetDef(def.id) ?? throw new InvalidOperationException($"Minigame {def.id} has no shooting range");
        currentStreakDef = null;
        GenEffect.IfNotNullKill(ref bow);
        ludwig = new NPC(GenEffectType.NPC_Ludwig, Character.Ludvig);
        ludwig.PlayAnimation("Cheer");
        SetInfo();
        foreach (var trackDef in archeryDef.archeryTracks)
            tracks.Add(new Track(this, trackDef, tracks.Count));
        shuffleTracks.AddRange(tracks);
        foreach (var target in curDataFile.targetData.Where(target => !target.hideFromRandomSpawning && PassTargetAddCondition(target)))
        {
            if (!currentTargetDefs.TryGetValue(target.targetRarity, out var ofRarity))
                currentTargetDefs[target.targetRarity] = ofRarity = [];
            ofRarity.Add(target);
        }
        yield return StackArrowsCR();
        TakeBow();
    }

    void SetInfo() =>
        info = new Info
        {
            bestScore = PlayerManager.minigameData.GetInst(miniGameDef.id)?.highestScore ?? 0,
            timeLeft = archeryDef.totalTime,
            totalTimeLeft = archeryDef.totalTime,
        };

    /// <summary>Some targets show monsters and only appear when the player has defeated these.</summary>
    public static bool PassTargetAddCondition(ArcheryTargetDef target) =>
        target.targetId switch
        {
            3 => PlayerManager.monsterMastery.HasKilledMonster(87),
            5 => PlayerManager.monsterMastery.HasKilledMonster(10),
            7 => PlayerManager.monsterMastery.HasKilledMonster(99),
            8 => PlayerManager.monsterMastery.HasKilledMonster(35),
            _ => true,
        };

    /// <summary>Builds the pile: each row has one arrow less and is shifted by half an arrow. Remaining arrows are placed on the top.</summary>
    IEnumerator StackArrowsCR()
    {
        Audio.PlaySound(SoundFXType.MinigameArcheryArrowsStack);
        var place = ArrowStackBotLeft;
        var spacing = archeryDef.arrowStackSpacing;
        var (width, inRow, rows) = (archeryDef.arrowStackBottomWidth, 0, 0);
        for (var i = 0; i < archeryDef.startingArrowCount; i++)
        {
            arrowStack.Push(new Arrow(this, place, i));
            if (width > 0)
            {
                place.X += spacing.X;
                if (++inRow == width)
                {
                    (width, inRow, rows) = (width - 1, 0, rows + 1);
                    place = ArrowStackBotLeft + new Vector2(spacing.X * 0.5f, spacing.Y) * rows;
                }
            }
            arrowStackPositions.Add(place);
            if (width > 0)
                yield return Wait.SecondsWhile(StackingTime, Game.NotPaused);
        }
    }

    void TakeBow()
    {
        var effect = Game.CreateGenEffect(player.CenterPos + new Vector2(0, curDataFile.bowYOffset), GenEffectType.ArcheryBow);
        effect.AddRandomClips();
        effect.orvSpriteMain.Highlight(curDataFile.bowAppearHighlight);
        (bow, bowClip) = (effect, -1);
        PlayBow(ARCHERYBOW_ANIM_START);
        player.PlayAnimation(BowIdle);
        player.currentIdleAnimName = BowIdle;
    }

    void PlayBow(int clip, Action? then = null)
    {
        if (bowClip == clip && then is null)
            return;
        bowClip = clip;
        bow.Value?.PlayClipIndex(clip, onAnimationFinished: then);
    }

    public void Cleanup()
    {
        info.initialized = false;
        currentRound?.Cleanup();
        currentRound = null;
        GenEffect.IfNotNullKill(ref bow);
        tracks.ForEach(track => track.Cleanup());
        tracks.Clear();
        shuffleTracks.Clear();
        currentTargetDefs.Clear();
        arrowStackPositions.Clear();
        shotArrows.ForEach(arrow => arrow.Cleanup());
        shotArrows.Clear();
        while (arrowStack.TryPop(out var arrow))
            arrow.Cleanup();
    }

    public void Restart()
    {
        Game.StartRunCR(Init(miniGameDef, currentSection, player, false));
        CurtainsHaveOpened();
        ShowUI();
    }

    public bool Quit()
    {
        if (info.gameOver || info.timeLeft <= 0)
            return false;
        info.timeLeft = 0;
        Game.KeepScore(miniGameDef.id, (int)info.currentScore);
        return true;
    }

    public void ShowUI()
    {
        Hud?.UpdateArchery(info);
        Hud?.InsistOnElementBits(ScreenHUD.HUDElementType.Archery);
    }

    public bool FadeCielingOut() => true;

    public void CurtainsHaveOpened() => info.initialized = true;

    public bool RequiresSceneCleanup() => false;
}

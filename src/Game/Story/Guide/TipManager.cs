namespace Emberway;

/// <summary>
/// Help with everything that is new: somebody introduces it, and the hand may lead the player through it. One tip runs at a time,
/// and each one once in the life of a player.
/// </summary>
public static partial class TipManager
{
    static List<TipState> playerTips = [];
    static TipType? activeTipType;

    static readonly TipDef[] tipData =
    [
        .. Enumerable
            .Range(0, (int)TipType.Count)
            .Select(number => (TipType)number)
            .Select(type => new TipDef(type, SpeakerOf(type), [.. Enumerable.Range(0, LinesOf(type)).Select(line => $"tip_{(int)type}_body_{line}")])),
    ];

    static Character SpeakerOf(TipType type) =>
        type switch
        {
            TipType.AlchemyShopIntro
            or TipType.DONT_REUSE_AlchemyUnlockedGoldUp
            or TipType.DONT_REUSE_AlchemyUnlockedChestsUp
            or TipType.DONT_REUSE_AlchemyUnlockedFishUp => Character.Adelyn,
            TipType.ItemShopIntro => Character.Mixy,
            TipType.GearShopIntro => Character.Moxy,
            TipType.FishShopIntro => Character.Halmon,
            TipType.BlacksmithIntro
            or TipType.DONT_REUSE_BlacksmithMagicalUnlocked
            or TipType.DONT_REUSE_BlacksmithRareUnlocked
            or TipType.DONT_REUSE_BlacksmithMythicUnlocked
            or TipType.DONT_REUSE_BlacksmithLegendaryUnlocked => Character.Gus,
            TipType.RuzadoIntro => Character.Ruzado,
            _ => Character.Ember,
        };

    /// <summary>What is said before anything is pointed at. Tips with a walk say their lines on the way.</summary>
    static int LinesOf(TipType type) =>
        type switch
        {
            TipType.BlacksmithIntro => 3,
            TipType.EmberBonusesIntro
            or TipType.AlchemyShopIntro
            or TipType.ItemShopIntro
            or TipType.GearShopIntro
            or TipType.FishShopIntro
            or TipType.RuzadoIntro => 2,
            TipType.MaxGold or TipType.AchievementReady => 1,
            >= TipType.DONT_REUSE_AlchemyUnlockedGoldUp and <= TipType.DONT_REUSE_BlacksmithLegendaryUnlocked => 1,
            _ => 0,
        };

    /// <param name="experienced">The player needs no help with anything.</param>
    public static void Init(List<TipState> playerTipList, bool experienced)
    {
        playerTips = playerTipList;
        for (var i = 0; experienced && i < playerTips.Count; i++)
            playerTips[i] = TipState.Seen;
    }

    /// <summary>Passed over while another tip runs, and when the player has seen this one.</summary>
    /// <param name="forceShow">Even if the player has seen it.</param>
    /// <param name="context">The thing that the walk leads to.</param>
    public static void Check(TipType tipType, bool forceShow = false, object? context = null) => Game.StartCR(CheckCR(tipType, forceShow, context));

    public static IEnumerator CheckCR(TipType tipType, bool forceShow, object? context)
    {
        if (IsTipActive() || GetDef(tipType) is not { } def || !(forceShow || !HasSeenTip(tipType) || def.flags.HasFlag(TipFlags.Repeatable)))
            yield break;
        Log.Info($"Tip: {tipType}");
        activeTipType = tipType;
        try
        {
            if (def.introTokens.Length > 0)
                yield return UI.ShowDialogPopupCR(def.introCharacter, Game.TEXT(def.introTokens));
            yield return WalkCR(tipType, context);
            playerTips[(int)tipType] = TipState.Seen;
            Game.SaveLocalDataToDisk();
        }
        finally
        {
            activeTipType = null;
        }
    }

    /// <summary>Every tip will be seen again.</summary>
    public static void Reset()
    {
        activeTipType = null;
        for (var i = 0; i < playerTips.Count; i++)
            playerTips[i] = TipState.NotSeen;
        Game.SaveLocalDataToDisk();
    }

    public static bool IsTipActive() => activeTipType is not null;

    public static bool IsTipActive(TipType tip) => activeTipType == tip;

    public static bool HasSeenTip(TipType tip) => playerTips.ElementAtOrDefault((int)tip) == TipState.Seen;

    public static TipDef? GetDef(TipType tip) => tipData.ElementAtOrDefault((int)tip);

    [StaticReset]
    internal static void ResetStatics() => (playerTips, activeTipType, follows) = ([], null, false);
}

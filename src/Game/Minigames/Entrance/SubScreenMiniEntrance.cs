/*
 * Fills the card from a request, binds its buttons and reports the player's choice through the
 * request's callbacks. SetContent stores the request and chooses between minigame and dungeon
 * behaviour. The button handlers act only while miniEntranceState is Idle, and move it on before
 * they ask the server or close the screen. TransOutCR reads the final state to decide whether
 * onStart, onLeave or neither is invoked, so a handler must set the state before it calls Close.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>
/// The screen before a minigame, with its host, a prop and its card. The player starts the game or leaves. It opens again after each game.
/// </summary>
public sealed class SubScreenMiniEntrance : UIBase
{
    const float GAME_INFO_Y_MINIGAME = 50;
    const float GAME_INFO_Y_DUNGEON = 72;
    const float HostFade = 0.3f;
    const int CardOrder = 4;
    const float PrizeShownFor = 2.5f;

    UISprite BGDim_UISprite = null!;
    UISprite CharImage_UISprite = null!;
    Transform CharImageParent_T = null!;
    UISprite PropPiece_UISprite = null!;

    /// <summary>
    /// An empty request to begin with, so that Tick and the transitions have something to read
    /// before SetContent has stored one.
    /// </summary>
    UIMiniEntranceRequest currentRequest = new();
    MiniEntranceState miniEntranceState;
    CmpGameInfo gameInfo = null!;

    protected override void OnMade() => gameInfo = CmpGameInfo.Spawn(Transform, CardOrder);

    public override void SetContent(UIRequest request)
    {
        // A request of another type leaves the previous content and callbacks in place.
        if (request is not UIMiniEntranceRequest wanted)
            return;
        currentRequest = wanted;
        var isMinigame = wanted.infoType == CmpGameInfo.Type.MiniGame;
        PropPiece_UISprite.Sprite = (isMinigame ? wanted.minigameDef?.propPieceSpriteName : wanted.dungeonDef?.propPieceSpriteName) ?? "";
        PropPiece_UISprite.MakePixelPerfect();
        CharImageParent_T.SetActive(isMinigame);
        gameInfo.transform.LocalPosition = new Vector3(0, isMinigame ? GAME_INFO_Y_MINIGAME : GAME_INFO_Y_DUNGEON, 0);
        if (isMinigame)
            gameInfo.SetInfo(wanted.minigameDef, wanted.minigameInst, true);
        else
            gameInfo.SetInfo(wanted.dungeonDef, wanted.dungeonInst, true);
        gameInfo.RequestRank();
        // A dungeon has no refresh or ready action here. Its leave button closes the screen while
        // the state is still Idle, so neither callback of the request runs.
        gameInfo.Refresh_OrvButton.clickCallback = isMinigame ? OnRefreshClickMinigame : null;
        gameInfo.Ready_OrvButton.clickCallback = isMinigame ? () => OnClickReadyMinigame(false, 0) : null;
        gameInfo.Leave_OrvButton.clickCallback = isMinigame ? OnLeaveMinigame : Close;
    }

    public override void Init()
    {
        // The last visit may have ended in Starting or Leaving, and in those states the minigame's
        // buttons would ignore every click.
        miniEntranceState = MiniEntranceState.Idle;
        UI.SetMaxDimensions(BGDim_UISprite);
        HoldRun();
        base.Init();
        TellPrizes();
    }

    /// <summary>Above the card, so that the event doesn't cover it.</summary>
    protected override float EventPosition => 137;

    void TellPrizes()
    {
        foreach (var prize in PlayerManager.minigameData.untoldPrizes)
            QueueEvent(Game.TEXT("ui_minigame_prize_won"), prize.Name, UIAnimationType.Achievement, PrizeShownFor);
        // Cleared as soon as they are queued, so that the next opening doesn't announce the same
        // prizes again.
        PlayerManager.minigameData.untoldPrizes.Clear();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        gameInfo.TickCurrentType(dt);
        // The back button is handled here for dungeons only; a minigame is left through its
        // button, which sets Leaving first.
        if (currentRequest.infoType == CmpGameInfo.Type.Dungeon && BackPressed())
            Close();
    }

    void OnRefreshClickMinigame()
    {
        if (miniEntranceState != MiniEntranceState.Idle)
            return;
        // Read once and captured by the callback, so the amount passed on with the start is the
        // one that was compared with the player's gems.
        var price = DefManager.miniGameDataFile.GemCost;
        if (PlayerManager.Gems < price)
        {
            UI.ShowNotEnoughGems(false);
            return;
        }
        miniEntranceState = MiniEntranceState.InServerRequest;
        PlayerManager.SpeedUpMinigameCooldown(success =>
        {
            // Must be Idle again before OnClickReadyMinigame is called, since that method returns
            // at once in any other state.
            miniEntranceState = MiniEntranceState.Idle;
            if (success)
                OnClickReadyMinigame(true, price);
            else
                UI.Tell("ui_request_failed_title", "ui_request_failed_body");
        });
    }

    void OnClickReadyMinigame(bool paid, int amountSpent)
    {
        if (miniEntranceState != MiniEntranceState.Idle)
            return;
        miniEntranceState = MiniEntranceState.InServerRequest;
        PlayerManager.StartMinigame(currentRequest.minigameDef!.id, OnStartMinigame, paid, amountSpent);
    }

    void OnStartMinigame(bool success)
    {
        // A failed start goes back to Idle with the screen still open, so the player can try again
        // or leave.
        miniEntranceState = success ? MiniEntranceState.Starting : MiniEntranceState.Idle;
        if (success)
            Close();
    }

    void OnLeaveMinigame()
    {
        if (miniEntranceState != MiniEntranceState.Idle)
            return;
        miniEntranceState = MiniEntranceState.Leaving;
        Close();
    }

    protected override IEnumerator TransInCR()
    {
        if (currentRequest.infoType == CmpGameInfo.Type.MiniGame)
            StartMotion(TweenRoutines.Fade(CharImage_UISprite, 0, 1, HostFade));
        StartMotion(FadeInDimCR(BGDim_UISprite));
        yield return null;
    }

    protected override IEnumerator TransOutCR()
    {
        yield return null;
        GoOn();
        // Set before the callbacks run, so that a game state chosen by a callback isn't
        // overwritten here.
        Game.SetGameState(GameState.Playing);
        if (miniEntranceState == MiniEntranceState.Starting)
            currentRequest.onStart?.Invoke();
        else if (miniEntranceState == MiniEntranceState.Leaving)
            currentRequest.onLeave?.Invoke();
    }
}

namespace Emberway;

/// <summary>
/// A shell game with nine chests: they show their contents, close and swap places, and the player taps those with coins. A bomb costs a heart; the
/// rounds get faster until no heart is left.
/// </summary>
public sealed partial class ChooseChestMinigame : IMiniGame
{
    public const int NUM_CHESTS = 9;

    const int Columns = 3;
    const string Whistle = "Whistle";
    const string Angry = "Angry";

    readonly List<Chest> _chests = [];
    readonly List<CoinTray> _coinTrays = [];
    ChooseChestGameInfo _info;
    ChooseChestMinigameDef _chooseChestDef = null!;
    ChooseChestRoundDef _roundDef = null!;
    MapSection _minigameSection = null!;
    Player _player = null!;
    MinigameDef _minigameDef = null!;
    ChooseChestVisualDefs _visualDefs = null!;
    NPC _ludwig = null!;
    DecorChest _decorChest = null!;

    public ChooseChestGameInfo Info => _info;

    public IReadOnlyList<Chest> Chests => _chests;

    static ScreenHUD? Hud => ScreenHUD.instance.OrNone();

    /// <summary>Waits for that many seconds, not counting pauses.</summary>
    internal static Wait PlaySeconds(float seconds) => Wait.SecondsWhile(seconds, Game.NotPaused);

    public IEnumerator Init(MinigameDef def, MapSection minigameSection, Player player, bool instantStart)
    {
        (_minigameDef, _minigameSection, _player) = (def, minigameSection, player);
        _chooseChestDef = DefManager.GetChooseChestDef(def.typeDefId)
            ?? throw new InvalidOperationException($"Minigame {def.id} names no game of chests: {def.typeDefId}");
        _visualDefs = Game.Def.chooseChestVisualDefs;
        _ludwig = new NPC(GenEffectType.NPC_Ludwig, Character.Ludvig);
        PlayLudwigAnimation("Cheer");
        _decorChest = new DecorChest(GenEffectType.ChooseChest_ChestDecor);
        SetInfo();
        yield return null;
    }

    void SetInfo() =>
        _info = new ChooseChestGameInfo
        {
            health = _chooseChestDef.numHearts,
            uiDisplayHealth = _chooseChestDef.numHearts,
            round = 1,
            perfectRound = true,
            bestScore = PlayerManager.minigameData.GetInst(_minigameDef.id)?.highestScore ?? 0,
        };

    public void ShowUI()
    {
        if (Hud is { } hud)
        {
            hud.InitializeChooseChestUI(_chooseChestDef);
            hud.UpdateChooseChestUI(_info);
            hud.InsistOnElementBits(ScreenHUD.HUDElementType.ChooseChest);
        }
        Game.StartRunCR(StartRoundCR());
    }

    public void Tick(float dt)
    {
        Hud?.UpdateChooseChestUI(_info);
        switch (_info.state)
        {
            case ChooseChestState.Ready when _info.health < 1:
                _info.state = ChooseChestState.GameOverWaitingForAnimations;
                KeepScore();
                break;
            case ChooseChestState.Ready when _info.coinsCollected == _roundDef.numCoins:
                _info.state = ChooseChestState.RoundOverWaitingForAnimations;
                break;
            case ChooseChestState.Ready:
                CheckForChestClicks();
                break;
            case ChooseChestState.RoundOverWaitingForAnimations when _info.numChestsOpening == 0:
                _info.state = ChooseChestState.RoundOver;
                Game.StartRunCR(StartNextRoundCR());
                break;
            case ChooseChestState.GameOverWaitingForAnimations when _info.numChestsOpening == 0:
                _info.state = ChooseChestState.GameOver;
                Game.StartRunCR(EndGameCR());
                break;
        }
    }

    public bool Quit()
    {
        if (_info.health < 1)
            return false;
        _info.health = 0;
        KeepScore();
        return true;
    }

    public void Restart()
    {
        Cleanup();
        SetInfo();
        ShowUI();
    }

    public void Cleanup()
    {
        Hud?.CleanupChooseChestUI();
        CleanupChests();
    }

    public bool FadeCielingOut() => true;

    public void CurtainsHaveOpened() { }

    public bool RequiresSceneCleanup() => false;

    public void PlayLudwigAnimation(string animation) => _ludwig.PlayAnimation(animation);

    public void CleanupChests()
    {
        foreach (var chest in _chests)
            chest.Cleanup();
        _chests.Clear();
    }

    void CheckForChestClicks()
    {
        foreach (var chest in _chests)
        {
            if (!chest.Closed || !Game.ClickingWithinRadius((chest.WorldPosition + _visualDefs.chestColliderOffset).Vec2(), _visualDefs.chestColliderRadius))
                continue;
            _info.numChestsOpening++;
            chest.Open(() => _info.numChestsOpening--, _roundDef);
        }
        if (!_decorChest.IsTapped(_visualDefs))
            return;
        _decorChest.PlayTapAnimation();
        Audio.PlaySound(SoundFXType.MinigameChestTapDecorChest);
        if (_ludwig.CurrentAnimationKey != Angry)
            PlayLudwigAnimation(Angry);
    }

    /// <summary>The hero's luck increases the chance of regaining a lost heart.</summary>
    public bool CanSpawnHeart()
    {
        if (_info.spawnedHeart || _info.health >= _chooseChestDef.numHearts)
            return false;
        var chance = _player.GetAttributeValue(Attrib.Luck) * _chooseChestDef.heartLuckChanceIncrease + _roundDef.chanceForHeart;
        return _info.spawnedHeart = chance > 0 && Utils.Random.PassesRandomRoll(chance);
    }

    public void OpenedHeart()
    {
        Hud?.PopChooseChestHeart(_info.uiDisplayHealth);
        _info.uiDisplayHealth++;
    }

    /// <summary>Called when a tapped chest has shown its content.</summary>
    public void OpenedChest(Chest chest, int coinIndex)
    {
        if (chest.Content == ChestContentType.Bomb)
        {
            _info.uiDisplayHealth--;
            Hud?.PopChooseChestHeart(_info.uiDisplayHealth);
        }
        else
        {
            Audio.PlaySound(SoundFXType.MinigameBonus);
            _coinTrays.ElementAtOrDefault(coinIndex)?.CollectedCoin();
        }
        _chests.Remove(chest);
    }

    public void CollectedCoin() => _info.coinsCollected++;

    public void AdjustHealth(int amount) => _info.health += amount;

    public void ClearPerfectRoundFlag() => _info.perfectRound = false;

    public int GetRightmostCoinTrayIndex() => _info.coinsCollected;
}

namespace Emberway;

/// <summary>
/// The minecart ride. The cart gets faster with each lap, and the player jumps over obstacles on the track. Collecting emeralds in a row raises the
/// multiplier for the distance score.
/// </summary>
public sealed partial class MinecartMadness : IMiniGame
{
    const int QuartersAHeart = 4;
    const float BeforeStart = 1;
    const float ComboWait = 0.5f;
    const float CheerChance = 0.1f;

    /// <summary>Null while there is no ride.</summary>
    public static MinecartMadness? current;

    Player curPlayer = null!;
    MinigameDef miniGameDef = null!;
    MapNodeDef? entranceNode;
    MapNodeDef? trackStartingNode;
    float laneSwapEnabledY;
    MinecartMadnessDefs defData = null!;
    MinecartMadnessDef mmDef = null!;
    MinecartDef mineCartDef = null!;
    NPC ludwig = null!;

    public Minecart minecart = null!;
    public Info info = new();

    /// <summary>The number of completed laps.</summary>
    public int totalTrackLoops => info.totalTrackLoops;

    [StaticReset]
    internal static void ResetStatics() => current = null;

    static ScreenHUD? Hud => ScreenHUD.instance.OrNone();

    public IEnumerator Init(MinigameDef def, MapSection minigameSection, Player player, bool instantStart)
    {
        (miniGameDef, curPlayer) = (def, player);
        entranceNode = minigameSection.currentNode;
        trackStartingNode = entranceNode is null ? null : Map.CurrentMap?.GetNextNode(entranceNode, MapPathType.Straight, out _);
        laneSwapEnabledY = minigameSection.Max.Y;
        defData = Game.Def.minecartMadnessDefs;
        mmDef = defData.GetDef(def.typeDefId) ?? throw new InvalidOperationException($"Minigame {def.id} names no ride: {def.typeDefId}");
        mineCartDef = mmDef.minecartDef;
        var health = mmDef.maxHearts * QuartersAHeart;
        info = new Info
        {
            currentCartHealth = health,
            currentCartMaxHealth = health,
            bestScore = PlayerManager.minigameData.GetInst(def.id)?.highestScore ?? 0,
        };
        CameraController.speedMod = 100;
        ludwig = new NPC(GenEffectType.NPC_Ludwig, Character.Ludvig);
        ludwig.PlayAnimation("Cheer");
        ListenToHero(true);
        GameInput.SetSwipeThresholds(true);
        current = this;
        minecart = new Minecart(this, minigameSection);
        Audio.PlaySound(SoundFXType.MinigameStart);
        if (instantStart)
        {
            player.ShowShadow(false);
            player.Transform.Position = minecart.PlayerStandPos;
            CameraController.SnapToPlayer();
        }
        else
        {
            yield return minecart.HopPlayerIntoCart();
        }
        player.PlayAnimation("cheer");
        yield return Wait.SecondsWhile(BeforeStart, Game.NotPaused);
        CameraController.CameraShake(0.03f, 0.07f);
        minecart.SetState(Minecart.CartState.Rolling);
        yield return null;
    }

    void ListenToHero(bool listen)
    {
        curPlayer.OnFallInHole -= PlayerFellInHole;
        curPlayer.OnCollisionObstacle -= HitObstacle;
        curPlayer.OnPickupCollected -= CollectedPickup;
        curPlayer.OnCollisionBreakable -= HitBreakable;
        if (!listen)
            return;
        curPlayer.OnFallInHole += PlayerFellInHole;
        curPlayer.OnCollisionObstacle += HitObstacle;
        curPlayer.OnPickupCollected += CollectedPickup;
        curPlayer.OnCollisionBreakable += HitBreakable;
    }

    /// <summary>The ride may not have begun: the player can leave at the entrance.</summary>
    public void Cleanup()
    {
        if (current != this)
            return;
        minecart.Cleanup();
        ListenToHero(false);
        current = null;
    }

    /// <summary>Returns to the entrance. The hero already sits in the cart, so the control placed there must not start a second ride.</summary>
    public void Restart()
    {
        if (entranceNode is not { } entrance || Map.CurrentMap?.GetMapNode(entrance.id) is not { } node)
        {
            Log.Error("The minecart's entrance isn't on the map: there is no other ride");
            Game.LeaveCurrentMinigame();
            return;
        }
        Game.WarpToNode(node, continueWalking: false, pCanUseInput: false, resetPlayer: false);
        var section = curPlayer.onSection!;
        section.SpawnAll();
        foreach (var curtain in Game.GetCurrentPropsOfType(GenEffectType.curtain_red))
            curtain.Kill();
        if (section.currentNode?.GetPlayerControlOfType(PlayerControlNC.PlayerControlType.StartMinecartMadness) is { } control)
            control.state = NodeComponent.State.Dead;
        curPlayer.StopWalking(0);
        Game.StartRunCR(RestartCR(section));
    }

    IEnumerator RestartCR(MapSection section)
    {
        yield return Init(miniGameDef, section, curPlayer, true);
        ShowUI();
    }

    public bool Quit()
    {
        if (info.currentCartHealth < 1)
            return false;
        info.currentCartHealth = 0;
        minecart.SetState(Minecart.CartState.Dying);
        return true;
    }

    public void Tick(float dt)
    {
        if (!info.initialized)
            return;
        info.canSwapLane = curPlayer.Position.Y > laneSwapEnabledY;
        minecart.Tick(dt);
        UpdateHealthRatio();
        Hud?.UpdateMinecartMadness(info);
    }

    void UpdateHealthRatio() => info.currentHealthRatio = (float)info.currentCartHealth / info.currentCartMaxHealth;

    public void ShowUI()
    {
        Hud?.ShowMinecartMadnessUI(mmDef.maxHearts);
        ludwig.PlayAnimation("Whistle");
        info.initialized = true;
    }

    public bool FadeCielingOut() => false;

    public void CurtainsHaveOpened() { }

    public bool RequiresSceneCleanup() => true;

    /// <summary>Called when an emerald was missed: resets the multiplier.</summary>
    public void ResetCombo() => (info.comboTick, info.comboLevel, info.maxComboLevel) = (0, 0, false);

    void KeepScore() => Game.KeepScore(miniGameDef.id, (int)info.currentScore);

    void EndRide()
    {
        Hud?.InsistOnElementBits(ScreenHUD.HUDElementType.None);
        Game.EndMinigame(miniGameDef.id, (int)info.currentScore);
    }

    void EnteredSection(MapNodeDef? node)
    {
        if (node is null || node.id != trackStartingNode?.id)
            return;
        info.totalTrackLoops++;
        Hud?.ShowMinigameRound(info.totalTrackLoops + 1, null, Game.TEXT("ui_common_minigame_lap"));
    }
}

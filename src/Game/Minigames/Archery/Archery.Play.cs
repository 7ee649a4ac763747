/*
 * Drives a running game from Tick. The clock and the end check come first, then the round, and
 * only while the game goes on the HUD, input and flying arrows. HandleTouch moves arrows from
 * arrowStack to shotArrows, and Tick drops the dead ones. The flag info.inRoundTransition stops
 * the clock from EndRoundCR until LetTargetsCome. EndPlay sets info.gameOver and starts
 * EndRoundCR, which waits for the targets to leave before TellGameOver and HandIn report the
 * score.
 */
namespace Emberway;

/// <summary>The updates during a game: clock, rounds, bow and arrows.</summary>
public sealed partial class Archery
{
    public void Tick(float dt)
    {
        if (!info.initialized)
            return;
        if (!info.inRoundTransition)
            info.timeLeft -= dt;
        CountDown();
        // The last arrow must also have finished its flight, so that it can still score before the
        // game ends.
        var outOfArrows = arrowStack.Count == 0 && shotArrows.Count == 0;
        if (!info.gameOver && (info.timeLeft <= 0 || outOfArrows))
            EndPlay(outOfArrows);
        // Runs even after the game is over, so that the round keeps ticking while EndRoundCR waits
        // for its targets.
        RoundTick(dt);
        if (info.gameOver)
            return;
        Hud?.UpdateArchery(info);
        HandleTouch();
        // Counts down because RemoveAt shifts the later arrows.
        for (var i = shotArrows.Count - 1; i >= 0; i--)
        {
            shotArrows[i].Tick(dt);
            if (shotArrows[i].dead)
                shotArrows.RemoveAt(i);
        }
    }

    /// <summary>Plays the countdown for the last seconds.</summary>
    void CountDown()
    {
        var second = (int)info.timeLeft;
        if (second > CountdownFrom || second == info.timeLeftInt)
            return;
        // Remembering the second makes the sound play once, though many ticks fall within it.
        info.timeLeftInt = second;
        if (second == CountdownFrom)
            Audio.PlaySound(SoundFXType.MinigameSeconds);
    }

    void EndPlay(bool outOfArrows)
    {
        info.gameOver = true;
        Game.KeepScore(miniGameDef.id, (int)info.currentScore);
        ludwig.PlayAnimation("Whistle");
        PutBowAway();
        Hud?.ClearBouncyTextQueue();
        Hud?.ShowBouncyText(Game.TEXT(outOfArrows ? "ui_archery_out_of_arrows" : "ui_archery_out_of_time"), null, UILetterOrder.Random);
        Game.StartRunCR(EndRoundCR(TellGameOver));
        // Tick no longer updates the HUD once gameOver is set, so the final values are sent here.
        Hud?.UpdateArchery(info);
        foreach (var arrow in shotArrows)
            CreateStuckArrow(arrow, null, fadeOutArrow: false, spawnBrokenArrowDebris: true);
        shotArrows.Clear();
    }

    void PutBowAway()
    {
        if (bow.Value is not { } held)
            return;
        held.orvSpriteMain.Highlight(curDataFile.bowHideHighlight, () =>
        {
            player.currentIdleAnimName = Player.ANIM_IDLE;
            GenEffect.IfNotNullKill(ref bow);
        });
    }

    void TellGameOver()
    {
        // Without a HUD there is no text to pass HandIn to, so it is called directly.
        if (Hud is { } hud)
            hud.ShowBouncyText(
                Game.TEXT("ui_common_minigame_game_over").Replace("{VALUE}", ((int)info.currentScore).ToCommaString()),
                HandIn,
                UILetterOrder.Random
            );
        else
            HandIn();
    }

    void HandIn() => Game.EndMinigame(miniGameDef.id, (int)info.currentScore);

    void RoundTick(float dt)
    {
        if (currentRound is null)
            currentRound = new Round(this, 0, []);
        else if (currentRound.dead && !info.gameOver)
        {
            // The round number keeps growing while the index stops at the last definition: with 3
            // rounds defined, round 5 uses index 2 again. Bonus targets carry over.
            info.round++;
            currentRound = new Round(this, int.Min(currentRound.roundIndex + 1, archeryDef.rounds.Count - 1), currentRound.bonusTargets);
        }
        currentRound.Tick(dt);
    }

    /// <summary>Waits until all targets have left the screen.</summary>
    IEnumerator EndRoundCR(Action allTargetsAreOffScreen)
    {
        info.inRoundTransition = true;
        // Without a round the comparison with null is false, so the wait ends at once.
        yield return Wait.While(() => currentRound?.GetTargetsLeftOnScreen() > 0);
        allTargetsAreOffScreen();
    }

    void BeginRound()
    {
        if (info.gameOver)
            return;
        if (Hud is { } hud)
            hud.ShowMinigameRound(info.round, LetTargetsCome, "");
        else
            LetTargetsCome();
    }

    void LetTargetsCome()
    {
        // The game can end while the round is announced; without this check the transition would
        // be lifted during the ending.
        if (info.gameOver)
            return;
        info.inRoundTransition = false;
        ludwig.PlayAnimation("Whistle");
    }

    void HandleTouch()
    {
        if (arrowStack.Count == 0 || !bow.Exists)
            return;
        if (ActionPress.IsHeld)
        {
            player.PlayAnimation("bow_shoot_hold");
            PlayBow(ARCHERYBOW_ANIM_HOLD);
        }
        else if (ActionPress.WasKeyReleased || PrimaryTouch.WasReleased && UIPointer.LocalPosition.Y < TOP_BAR_BOT_Y)
        {
            // A key release shoots wherever the pointer is, a touch release only below the top
            // bar.
            PlayBow(ARCHERYBOW_ANIM_RELEASE, () => PlayBow(ARCHERYBOW_ANIM_START));
            ShootArrowFromStack();
        }
        else if (bowClip == ARCHERYBOW_ANIM_HOLD)
        {
            // The touch was released over the top bar or cancelled, so no arrow is shot.
            PlayBow(ARCHERYBOW_ANIM_START);
            player.PlayAnimation(BowIdle);
        }
    }

    void ShootArrowFromStack()
    {
        if (!arrowStack.TryPop(out var arrow))
            return;
        arrow.Shoot();
        shotArrows.Add(arrow);
        player.PlayAnimation("bow_shoot_release", true);
    }

    /// <summary>Does nothing when the pile is full.</summary>
    void AddArrowToStack()
    {
        // Index 0 lies at ArrowStackBotLeft and index n at arrowStackPositions[n - 1], so index 3
        // uses entry 2. With 10 positions the pile stops at 10 arrows.
        if (!arrowStack.TryPeek(out var top))
            arrowStack.Push(new Arrow(this, ArrowStackBotLeft, 0));
        else if (arrowStack.Count < arrowStackPositions.Count && top.index < arrowStackPositions.Count)
            arrowStack.Push(new Arrow(this, arrowStackPositions[top.index], top.index + 1));
    }

    /// <summary>Returns a new list, since a hit may add targets.</summary>
    List<Target> GetTargets(Predicate<Target> predicate) =>
        currentRound is { } round ? [.. round.targets.FindAll(predicate), .. round.bonusTargets.FindAll(predicate)] : [];

    ArcheryTargetDef? GetRandTargetDefOfRarity(ArcheryTargetRarity rarity) => currentTargetDefs.GetValueOrDefault(rarity).RandElement();

    Track? GetRandomTrackOfRarity(ArcheryTargetRarity rarity)
    {
        // Shuffling before Find gives each suitable track a chance; null means that none allows
        // the rarity.
        shuffleTracks.Shuffle();
        return shuffleTracks.Find(track => track.CanSpawnRarityType(rarity));
    }
}

using Emberway.Utils;

namespace Emberway;

/// <summary>One of the nine chests: it falls down, shows its content, moves, and disappears in smoke.</summary>
public sealed class Chest(ChooseChestMinigame minigame, ChooseChestVisualDefs visualDefs, Player player)
{
    public enum ChestState
    {
        Closed = 0,
        Opening = 1,
        Opened = 2,
        Destroyed = 3,
    }

    const float SortingPlaces = 100;
    static readonly Vector3 explosionAbove = new(0, 0.3f, 0);

    public int row;
    public int column;

    /// <summary>The chest has been selected for a swap and hasn't arrived yet.</summary>
    public bool isMoving;

    ChestState _state;
    ChestContentType _content;
    Living<GenEffect> _chestShadow;
    Living<GenEffect> _chestBg;
    Living<GenEffect> _chestFg;
    Living<GenEffect> _chestContent;
    Vector2 _worldSpawnPosition;
    float _dropDelay;
    Vector3 _worldPosition;

    public bool Closed => _state == ChestState.Closed;

    public ChestContentType Content => _content;

    /// <summary>The chest's position on the ground, also while it moves.</summary>
    public Vector3 WorldPosition => _worldPosition;

    Vector2 Ground => _worldPosition.Vec2();

    Vector3 ContentEnd => _worldPosition + (_content == ChestContentType.Bomb ? visualDefs.bombContentEndOffset : visualDefs.coinContentEndOffset);

    static float PlayDt => Game.IsPaused() ? 0 : Game.dt;

    public void Initialize(int row, int column, ChestContentType content, Vector2 worldSpawnPosition, Vector3 worldEndPosition, float dropDelay)
    {
        (this.row, this.column, _content) = (row, column, content);
        (_worldSpawnPosition, _worldPosition, _dropDelay) = (worldSpawnPosition, worldEndPosition with { Z = 0 }, dropDelay);
        (_state, isMoving) = (ChestState.Closed, false);
    }

    public IEnumerator DropCR()
    {
        var body = Show(ref _chestBg, GenEffectType.ChooseChest_ChestIdle, _worldSpawnPosition);
        for (var waited = 0f; waited <= _dropDelay; waited += PlayDt)
            yield return null;
        Audio.PlaySound(SoundFXType.MinigameChestFall);
        // Chests that land lower or further right are drawn in front.
        body.instSortOrderOffset = -SortingPlaces * (3 * row + column);
        for (var fallen = 0f; fallen <= visualDefs.travelTime; )
        {
            fallen += PlayDt;
            var place = Vector2.Lerp(_worldSpawnPosition, Ground, float.Clamp(fallen / visualDefs.travelTime, 0, 1));
            body.Transform.Position = new Vector3(place, 0);
            ShowShadow(place.Y - Ground.Y);
            yield return null;
        }
        Game.CreateGenEffect(Ground + new Vector2(0, 0.5f), GenEffectType.ChooseChest_ChestDust, speedMultiplier: 2, flipOnY: true);
        Audio.PlaySound(SoundFXType.MinigameChestLand);
        Show(ref _chestBg, GenEffectType.ChooseChest_ChestBounce, Ground);
        yield return null;
    }

    void ShowShadow(float height)
    {
        if (height > visualDefs.shadowShowYHeight)
            return;
        if (!_chestShadow.Exists)
            Show(ref _chestShadow, GenEffectType.ChooseChest_ChestShadow, Ground).Animator.holdFrame = true;
        if (_chestShadow.Value is { Animator: { clip: { } clip } animator })
            animator.SetFrame(int.Min((int)(clip.FrameLength * float.Clamp(1 - height / visualDefs.shadowLerpYHeight, 0, 1)), clip.FrameLength - 1));
    }

    public void Open(Action completeCallback, ChooseChestRoundDef roundDef)
    {
        _state = ChestState.Opening;
        Game.StartRunCR(OpenChestCR(completeCallback, roundDef));
    }

    IEnumerator OpenChestCR(Action completeCallback, ChooseChestRoundDef roundDef)
    {
        Audio.PlaySound(SoundFXType.MinigameChestPlayerHitSound);
        yield return RevealContentsCR(destroyContent: true, affectGameState: true, roundDef, playContentSound: true);
        completeCallback();
        _state = ChestState.Opened;
        yield return DestroyChestCR(0);
    }

    /// <param name="affectGameState">True when the player tapped the chest, so that a bomb costs a heart and a coin counts.</param>
    public IEnumerator RevealContentsCR(bool destroyContent, bool affectGameState, ChooseChestRoundDef roundDef, bool playContentSound)
    {
        var coinIndex = minigame.GetRightmostCoinTrayIndex();
        var heart = affectGameState && Count();
        GenEffect.IfNotNullKill(ref _chestBg);
        Show(ref _chestFg, GenEffectType.ChooseChest_ChestOpenFG, Ground);
        Show(ref _chestBg, GenEffectType.ChooseChest_ChestOpenBG, Ground);
        yield return ChooseChestMinigame.PlaySeconds(0.5f);
        Audio.PlaySound(SoundFXType.MinigameChestOpen);
        var duration = visualDefs.contentMoveTime / roundDef.contentRevealSpeedMultiplier;
        if (heart)
            Game.StartRunCR(RaiseHeartCR(duration));
        if (playContentSound && _content == ChestContentType.Coin)
            Audio.PlaySound(SoundFXType.MinigameChestCoinOpen);
        var content = Show(
            ref _chestContent,
            _content == ChestContentType.Bomb ? GenEffectType.ChooseChest_Bomb : GenEffectType.ChooseChest_ChestContentCoin,
            Ground
        );
        yield return Carry(content, _worldPosition, ContentEnd, duration);
        if (destroyContent)
            DestroyContent();
        if (affectGameState)
        {
            minigame.OpenedChest(this, coinIndex);
            if (_content == ChestContentType.Bomb)
                Explode();
        }
        yield return null;
    }

    /// <summary>
    /// Updates the counters at once, although the player sees the result only when the chest is open. Returns true when a heart appears with the
    /// coin.
    /// </summary>
    bool Count()
    {
        if (_content == ChestContentType.Bomb)
        {
            minigame.AdjustHealth(-1);
            minigame.PlayLudwigAnimation("Laugh");
            minigame.ClearPerfectRoundFlag();
            return false;
        }
        minigame.CollectedCoin();
        if (!minigame.CanSpawnHeart())
            return false;
        minigame.AdjustHealth(1);
        return true;
    }

    IEnumerator RaiseHeartCR(float duration)
    {
        var from = _worldPosition + visualDefs.heartContentStartOffset;
        Living<GenEffect> heart = Game.CreateGenEffect(from.Vec2(), GenEffectType.ChooseChest_Heart);
        Audio.PlaySound(SoundFXType.MinigameChestHeartAppear);
        yield return Carry(heart.Value!, from, from + visualDefs.heartContentEndOffset, duration);
        GenEffect.IfNotNullKill(ref heart);
        minigame.OpenedHeart();
    }

    void Explode()
    {
        var place = ContentEnd + explosionAbove;
        Game.CreateGenEffect(place.Vec2(), GenEffectType.ChooseChest_BombExplosion);
        Audio.PlaySound(SoundFXType.MinigameChestBombExplode);
        Audio.PlaySound(SoundFXType.MinigameChestPlayerHitSound);
        player.FlashForTakingDamage();
        Game.StartRunCR(CreateDamageHeartCR(place));
    }

    /// <summary>Shows the lost heart, which blinks and disappears.</summary>
    public IEnumerator CreateDamageHeartCR(Vector3 position)
    {
        Living<GenEffect> heart = Game.CreateGenEffect(position.Vec2(), GenEffectType.ChooseChest_Heart);
        var (blink, visible) = (0f, true);
        for (var elapsed = 0f; elapsed <= visualDefs.loseHeartTime && heart.Value is { } shown; )
        {
            elapsed += PlayDt;
            blink += PlayDt;
            if (blink >= visualDefs.loseHeartFlashRate)
                (blink, visible) = (0, !visible);
            var t = float.Clamp(elapsed / visualDefs.loseHeartTime, 0, 1);
            shown.Transform.Position = position + visualDefs.loseHeartEndOffset * t;
            shown.SpriteRenderer.Color = Color.White.WithAlpha(visible ? 1 - t : 0);
            yield return null;
        }
        heart.Value?.Kill(fadeOverride: true);
    }

    public IEnumerator CloseChestCR(ChooseChestRoundDef roundDef)
    {
        if (_chestContent.Value is { } content)
        {
            content.instUseTrailData = false;
            yield return Carry(content, ContentEnd, _worldPosition, visualDefs.contentMoveTime / roundDef.contentRevealSpeedMultiplier);
        }
        DestroyContent();
        GenEffect.IfNotNullKill(ref _chestFg);
        var closed = false;
        Show(ref _chestBg, GenEffectType.ChooseChest_ChestClose, Ground).PlayAnim(GenEffectDef.ANIM_IDLE, () => closed = true);
        Audio.PlaySound(SoundFXType.OutpostTrunkClosed);
        yield return Wait.Until(() => closed);
        Show(ref _chestBg, GenEffectType.ChooseChest_ChestIdle, Ground);
    }

    public void MoveTo(ChestMoveData moveData, float swapTime) => Game.StartRunCR(MoveToCR(moveData, swapTime));

    /// <summary>The two chests of a pair pass each other on opposite sides. A chest that is tapped while it moves opens where it is.</summary>
    IEnumerator MoveToCR(ChestMoveData moveData, float swapTime)
    {
        if (_chestBg.Value is { } body)
        {
            var follower = new BezierPathFollow();
            follower.SetFollowBezier(
                new BezierPathData
                {
                    transform = body.Transform,
                    speed = swapTime,
                    startPosition = Ground,
                    controlPoint = (Ground + moveData.worldEndPosotion.Vec2()) / 2 + Bend(moveData) * visualDefs.chestSwapControlPointOffset,
                    endPosition = moveData.worldEndPosotion.Vec2(),
                    apexSpeedMod = 1,
                }
            );
            while (follower.followingBezierPath && Closed && _chestBg.Is(body))
            {
                follower.FollowBezierPath(PlayDt);
                _worldPosition = body.Transform.Position with { Z = 0 };
                if (_chestShadow.Value is { } shadow)
                    shadow.Transform.Position = _worldPosition;
                yield return null;
            }
        }
        isMoving = false;
        (row, column) = (moveData.endRow, moveData.endColumn);
        if (Closed)
            _worldPosition = moveData.worldEndPosotion;
    }

    Vector2 Bend(ChestMoveData to) =>
        row < to.endRow ? -Vector2.UnitX
        : row > to.endRow ? Vector2.UnitX
        : column < to.endColumn ? Vector2.UnitY
        : -Vector2.UnitY;

    public void DestroyChest(float delay) => Game.StartRunCR(DestroyChestCR(delay));

    IEnumerator DestroyChestCR(float delay)
    {
        if (delay > 0)
            yield return ChooseChestMinigame.PlaySeconds(delay);
        Game.CreateGenEffect((_worldPosition + visualDefs.chestPoofOffset).Vec2(), GenEffectType.ChooseChest_ChestDestroyPoof);
        Audio.PlaySound(SoundFXType.MinigameChestPoof);
        GenEffect.IfNotNullKill(ref _chestFg);
        if (_chestShadow.Value is { } shadow)
            Game.StartRunCR(TweenRoutines.Fade(shadow.SpriteRenderer, 1, 0, visualDefs.chestFadeOutTime));
        if (_chestBg.Value is { } body)
            yield return TweenRoutines.Fade(body.SpriteRenderer, 1, 0, visualDefs.chestFadeOutTime);
        Cleanup();
        yield return null;
    }

    public void Cleanup()
    {
        GenEffect.IfNotNullKill(ref _chestShadow);
        GenEffect.IfNotNullKill(ref _chestBg);
        GenEffect.IfNotNullKill(ref _chestFg);
        DestroyContent();
        _state = ChestState.Destroyed;
    }

    public void DestroyContent() => GenEffect.IfNotNullKill(ref _chestContent);

    /// <summary>Replaces the old sprite by a new one.</summary>
    static GenEffect Show(ref Living<GenEffect> place, GenEffectType type, Vector2 position)
    {
        GenEffect.IfNotNullKill(ref place);
        var effect = Game.CreateGenEffect(position, type);
        place = effect;
        return effect;
    }

    IEnumerator Carry(GenEffect what, Vector3 from, Vector3 to, float duration) =>
        TweenRoutines.Move(what.Transform, from, to, duration, visualDefs.contentMoveCurve, pauseOnGamePause: true);
}

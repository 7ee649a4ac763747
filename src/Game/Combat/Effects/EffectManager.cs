/*
 * Keeps the list of playing overlays and the templates they are made from. The public Play methods
 * differ in the layer they pass to the private Play, which finds the template and adds a new
 * Effect. Tick counts the overlays down and refreshes their drawing order; an Effect that ends
 * takes itself off the list through EffectFinished. Initialize empties the list and keeps the
 * templates, while Reset forgets both. PlayLevelUpEffect works apart from this list, with Game's
 * own effects, droplets and delayed calls.
 */
namespace Emberway;

/// <summary>Overlay effects: clips that play once in front of or behind an actor. Each type has a template of the same name.</summary>
public static class EffectManager
{
    const string Folder = "World/Effects/";

    /// <summary>
    /// A null value means that the template was looked for and not found.
    /// </summary>
    static readonly Dictionary<EffectType, SceneObject?> _cachedEffectTemplates = [];

    /// <summary>The playing overlays in the order in which they started.</summary>
    static readonly List<Effect> _playingEffects = [];

    public static IReadOnlyList<Effect> PlayingEffects => _playingEffects;

    /// <summary>Removes all overlays at the start of a run, without callbacks.</summary>
    public static void Initialize()
    {
        // Cleanup leaves the list alone. Effect.End would remove the entry during this loop, which
        // makes the enumeration throw, and would call the callbacks as well.
        foreach (var effect in _playingEffects)
            effect.Cleanup();
        _playingEffects.Clear();
    }

    /// <param name="parentTransform">The transform that the overlay follows; null leaves it in its place.</param>
    /// <param name="lifetime">Seconds; 0 ends it with its clip.</param>
    /// <param name="parent">The actor whose drawing order is used.</param>
    public static void PlayFgEffect(
        EffectType effectType,
        Vector3 position,
        Transform? parentTransform,
        bool setWorldPosition = false,
        Action? completeCallback = null,
        float lifetime = 0,
        Actor? parent = null,
        int paletteVariation = 0
    ) => Play(effectType, EffectOverlayType.Fg, position, parentTransform, setWorldPosition, completeCallback, lifetime, parent, paletteVariation);

    /// <summary>
    /// Drawn at -3 from the hero's order, or one below the renderer of another owner. Without an
    /// owner the drawing order isn't touched.
    /// </summary>
    public static void PlayBgEffect(
        EffectType effectType,
        Vector3 position,
        Transform? parentTransform,
        bool setWorldPosition = false,
        Action? completeCallback = null,
        float lifetime = 0,
        Actor? parent = null,
        int paletteVariation = 0
    ) => Play(effectType, EffectOverlayType.Bg, position, parentTransform, setWorldPosition, completeCallback, lifetime, parent, paletteVariation);

    /// <summary>
    /// On the hero this lies at -1, between Bg at -3 and Fg at 5. On another owner it lies in
    /// front, at +1, as Fg does. The palette variation is fixed at 0.
    /// </summary>
    public static void PlaySwordOverlayEffect(
        EffectType effectType,
        Vector3 position,
        Transform? parentTransform,
        bool setWorldPosition = false,
        Action? completeCallback = null,
        float lifetime = 0,
        Actor? parent = null
    ) => Play(effectType, EffectOverlayType.SwordOverlay, position, parentTransform, setWorldPosition, completeCallback, lifetime, parent, 0);

    /// <summary>
    /// Takes the hero's own drawing order, +0; on another owner it is drawn one above.
    /// </summary>
    public static void PlayEffect(
        EffectType effectType,
        Vector3 position,
        Transform? parentTransform,
        bool setWorldPosition = false,
        Action? completeCallback = null,
        float lifetime = 0,
        Actor? parent = null,
        int paletteVariation = 0
    ) => Play(effectType, EffectOverlayType.None, position, parentTransform, setWorldPosition, completeCallback, lifetime, parent, paletteVariation);

    /// <summary>When the overlay can't be shown, the callback is called at once.</summary>
    static void Play(
        EffectType effectType,
        EffectOverlayType overlay,
        Vector3 position,
        Transform? parentTransform,
        bool setWorldPosition,
        Action? completeCallback,
        float lifetime,
        Actor? parent,
        int paletteVariation
    )
    {
        // Callers may rely on the callback to go on with their work, so a missing template must
        // not swallow it.
        if (GetEffectTemplate(effectType) is { } template)
            _playingEffects.Add(
                new Effect(template, effectType, overlay, position, parentTransform, setWorldPosition, completeCallback, lifetime, parent, paletteVariation)
            );
        else
            completeCallback?.Invoke();
    }

    /// <summary>
    /// Loads a template on first use, by the type's name: WalkPuff comes from
    /// World/Effects/WalkPuff. FXManager takes its dust from here too.
    /// </summary>
    public static SceneObject? GetEffectTemplate(EffectType effectType)
    {
        if (_cachedEffectTemplates.TryGetValue(effectType, out var template))
            return template;
        template = Game.LoadRes<SceneObject>(Folder + effectType);
        if (template is null)
            Log.Warning($"The overlay {effectType} has no template");
        // A miss is stored as well, so the load and the warning happen once for each type until
        // Reset.
        return _cachedEffectTemplates[effectType] = template;
    }

    /// <summary>
    /// Ends the overlays whose positive lifetime has run out. Those with a lifetime of 0 end
    /// through their animation's onFinished, and negative ones stay until Initialize.
    /// </summary>
    public static void Tick(float dt)
    {
        // An index is used because the list changes on the way: End removes the entry, and its
        // callback may append a new overlay, which is then ticked in this same pass.
        for (var i = 0; i < _playingEffects.Count; i++)
        {
            var effect = _playingEffects[i];
            if (effect.Tick(dt))
                continue;
            effect.End();
            // The next overlay has moved into this place. When the one at 0 ends, i goes to -1 and
            // the loop brings it back to 0.
            i--;
        }
    }

    /// <summary>
    /// Called by Effect.End before the completion callback, so a callback that looks at
    /// PlayingEffects no longer finds the finished overlay.
    /// </summary>
    public static void EffectFinished(Effect effect) => _playingEffects.Remove(effect);

    /// <summary>
    /// With the cache emptied, templates are loaded again on their next use, including those that
    /// were missing before.
    /// </summary>
    [StaticReset]
    internal static void Reset()
    {
        _playingEffects.Clear();
        _cachedEffectTemplates.Clear();
    }

    // The radius of the level-up effect, which covers the whole screen.

    const float LevelUpReach = 10;

    /// <summary>The offset from the hero to the centre of the light.</summary>
    static readonly Vector2 levelUpOffset = new(0, -3.125f);

    public static void PlayLevelUpEffect(Player player)
    {
        Audio.PlaySound(SoundFXType.BattlePlayerLevelup);
        CameraController.MediumScreenShake();
        var behind = FollowHero(player, GenEffectType.LevelUpBG);
        FollowHero(player, GenEffectType.LevelUpFG);
        behind.onKill = () => Game.CreateGenEffect(behind.Transform.Position.Vec2(), GenEffectType.LevelUpScorch);
        Audio.PlaySound(SoundFXType.AbilityAdventurerSuperActivated);
        DropRewards(player);
        player.PlayFullPaletteAnim(Game.Def.animPaletteDefs.yellowAnim, 0.5f);
        Game.DelayedInRun(() => Blast(player), 0.3f);
    }

    static GenEffect FollowHero(Player player, GenEffectType type)
    {
        // The starting place already includes the offset: a hero at a height of 2 gets the light
        // at -1.125. The same offset is then stored on the effect that follows him.
        var effect = Game.CreateGenEffect(player.Position + levelUpOffset, type, followTransform: player.Transform);
        effect.currentOffset = levelUpOffset;
        return effect;
    }

    static void DropRewards(Player player)
    {
        Game.DelayedInRun(() => Game.CreateDropletBurst(Center(player) + new Vector3(0, 1.5f, 0), 3, LootItemTypes.ember_droplet, 0, 0.05f, 1), 0.2f);
        Game.CreateDroplet(Center(player), LootItemTypes.skill_star_droplet);
        Game.DelayedInRun(() => Game.CreateDroplet(Center(player), LootItemTypes.skill_star_droplet), 0.1f);
        // The comparison is strict, so a hero exactly at the minimum level gets no potion.
        if (player.GetLevel() > DefManager.globalPlayerDataFile.minimumPlayerLevelPotionDrop)
            Game.DelayedInRun(() => Game.CreateDroplet(Center(player), LootItemTypes.heal_potion), 0.1f);
    }

    static Vector3 Center(Player player) => new(player.CenterPos, 0);

    /// <summary>
    /// The packet has no source, so creditedTo is what names the hero for the kill rewards. The
    /// amount is a plain number, since isScalingValue stays false: 120 ATK and 80 MATK make 200.
    /// </summary>
    static void Blast(Player player) =>
        Game.DamageMonstersInRadius(
            player.Position,
            new DamageData
            {
                attackType = AttackType.Other,
                minimumRadius = LevelUpReach,
                maximumRadius = LevelUpReach,
                amount = player.GetATK() + player.GetMATK(),
                ignoresDefense = true,
                creditedTo = player,
            }
        );
}

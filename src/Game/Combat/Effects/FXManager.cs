namespace Emberway;

/// <summary>
/// Texts that fly up in a fight, and the dust of running feet. Both come from fixed pools; when all are in use, nothing new is shown.
/// </summary>
public static class FXManager
{
    public const int kLabelCapacity = 15;
    public const int kSmokeCapacity = 10;
    public const float kLabelLifeTime = 1;
    const float OneBreath = 0.4f;
    const float PixelsPerUnit = 150;

    /// <summary>Between the boss's health bar and the highest place of its icons.</summary>
    static readonly Vector3 belowBossBar = new(0, 0.688f, 0);

    /// <summary>Small words hardly rise, so that damage numbers can keep clear of them.</summary>
    const float SmallLabelSpeed = 0.1f;

    /// <summary>True once the HUD exists; until then nothing is shown.</summary>
    public static bool initialized { get; private set; }

    static Transform? FXUIParent;
    static FXLabel[] FXLabels = [];
    static FXRunSmoke[] FXSmokes = [];

    /// <summary>Called once by the HUD.</summary>
    public static void FXInit(Transform parent)
    {
        if (initialized)
            return;
        FXUIParent = new SceneObject("FXUIParent", parent).Transform;
        FXUIParent.Reset();
        FXLabels = [.. Enumerable.Range(0, kLabelCapacity).Select(MakeLabel)];
        FXSmokes = MakeSmokes();
        initialized = true;
    }

    public static void Tick(float dt)
    {
        foreach (var label in FXLabels)
            UpdateLabel(label, dt);
        foreach (var smoke in FXSmokes)
        {
            if (smoke.LifeTime > 0)
                FXTick(smoke, dt);
        }
    }

    public static T? FXFindDead<T>(T[] all, int StartIndex = 0)
        where T : FXBase
    {
        for (var i = StartIndex; i < all.Length; i++)
        {
            if (all[i].LifeTime <= 0)
                return all[i];
        }
        return null;
    }

    public static void FXRevive(FXBase fx, Vector3 position, float lifeTime)
    {
        (fx.LifeTime, fx.Timer) = (lifeTime, 0);
        fx.gameObject.SetActive(true);
        fx.Transform.Reset();
        fx.Transform.Position = position;
    }

    /// <summary>Returns false once the time is up.</summary>
    public static bool FXTick(FXBase fx, float dt)
    {
        fx.Timer += dt;
        if (fx.Timer <= fx.LifeTime)
            return true;
        FXKill(fx);
        return false;
    }

    public static void FXKill(FXBase fx)
    {
        (fx.Timer, fx.LifeTime) = (fx.LifeTime, 0);
        fx.gameObject.SetActive(false);
    }

    public static void FXKill(FXBase[] all) => Array.ForEach(all, FXKill);

    /// <summary>Removes all texts and dust of the run.</summary>
    public static void Clear()
    {
        FXKill(FXLabels);
        FXKill(FXSmokes);
    }

    [StaticReset]
    internal static void Reset() => (initialized, FXUIParent, FXLabels, FXSmokes) = (false, null, [], []);

    /// <summary>The remaining part of the velocity; below 0 the text falls.</summary>
    public sealed class FXLabel : FXBase
    {
        public UILabel Label = null!;
        public UIInGameLabelType style;
        public FXLabelType type;

        /// <summary>How much of the velocity is left; below 0 it falls.</summary>
        public float force;
        public float forceSpeed;
        public float fadeSpeed;

        /// <summary>Seconds for which the text stops at its highest point.</summary>
        public float apexWaitTime;
        public bool waitedOnApex;
        public float curAlpha;
        public float curWait;
        public float curFadeWait;
        public float curApexWait;

        /// <summary>Units of the interface a second.</summary>
        public Vector2 Velocity;
    }

    /// <summary>How a text moves.</summary>
    public enum FXLabelType
    {
        Normal = 0,
        ScrollUpAndFade = 1,
        ChooseChestScrollUpAndFade = 2,
    }

    /// <summary>The dust under a running foot.</summary>
    public sealed class FXRunSmoke : FXBase
    {
        public FootStepType currentType = FootStepType.None;
        public FootstepEffect currentEffect = new();
        public int currentPaletteVariation;
        public OrvAnimator animator = null!;
        public SpriteRenderer spriteRenderer = null!;
        public PaletteRenderer paletteRenderer = null!;
    }

    // The flying texts. Positions are in the space of the interface.

    static FXLabel MakeLabel(int index)
    {
        var item = new SceneObject($"FXLabel_{index}", FXUIParent);
        var label = new FXLabel { gameObject = item, Label = item.Add<UILabel>() };
        item.SetActive(false);
        return label;
    }

    /// <summary>A text that rises, stops and falls.</summary>
    public static FXLabel? SpawnScrollLabel(Vector3 Position, string Text, UIInGameLabelType damageStyle) =>
        Spawn(Position, Text, Game.Def.scrollUpAndFall, FXLabelType.Normal, damageStyle);

    /// <summary>A text that rises and fades.</summary>
    public static FXLabel? SpawnUpAndFade(Vector3 Position, string Text, UIInGameLabelType damageStyle) =>
        Spawn(Position, Text, Game.Def.scrollUpAndFade, FXLabelType.ScrollUpAndFade, damageStyle);

    public static bool IsShowing(UIInGameLabelType style) => Array.Exists(FXLabels, label => label.LifeTime > 0 && label.style == style);

    /// <summary>True while the small word is on the screen.</summary>
    public static bool IsNaming(string word) =>
        Array.Exists(FXLabels, label => label.LifeTime > 0 && label.style == UIInGameLabelType.SmallResist && label.Label.Text == word);

    /// <summary>A small word below the boss's health bar.</summary>
    public static void SpawnBossLabel(string text) => SpawnSmallLabel(belowBossBar, text);

    /// <summary>A small word in a crowd, beside the damage numbers and the combo's count.</summary>
    public static void SpawnCrowdLabel(Vector3 worldPos, string text)
    {
        if (initialized && !IsNaming(text) && SpawnSmallLabel(UI.WorldToUI(worldPos), text) is { } word)
            word.Transform.Position += new Vector3(CmpDmgNumber.FindRoom(AreaOf(word)), 0);
    }

    static FXLabel? SpawnSmallLabel(Vector3 position, string text)
    {
        var word = SpawnScrollLabel(position, text, UIInGameLabelType.SmallResist);
        if (word is not null)
            word.Velocity *= SmallLabelSpeed;
        return word;
    }

    /// <summary>True when a small word stands there.</summary>
    public static bool IsWritten(Rect place)
    {
        foreach (var label in FXLabels)
        {
            if (label.LifeTime > 0 && label.style == UIInGameLabelType.SmallResist && AreaOf(label).Overlaps(place))
                return true;
        }
        return false;
    }

    static Rect AreaOf(FXLabel label) => Rect.FromCenter(label.Transform.Position.Vec2(), label.Label.PrintedSize / PixelsPerUnit);

    public static FXLabel? SpawnChooseChestScrollUpAndFade(Vector3 position, string text, UIInGameLabelType damageStyle, FXLabelData labelData) =>
        Spawn(position, text, labelData, FXLabelType.ScrollUpAndFade, damageStyle);

    static FXLabel? Spawn(Vector3 position, string text, FXLabelData data, FXLabelType type, UIInGameLabelType style)
    {
        var label = SpawnLabel(position, text);
        if (label is not null)
        {
            data.SetValuesOnLabel(label, type, style);
            // Small words would be lost behind the damage numbers that rise with them.
            label.Label.Depth = style == UIInGameLabelType.SmallResist ? CmpDmgNumber.Depth + 1 : 0;
            KeepWhole(label);
        }
        return label;
    }

    /// <summary>Moves a text away from the edge of the screen that would cut it.</summary>
    static void KeepWhole(FXLabel label)
    {
        var place = label.Transform.Position;
        var room = Math.Max(0, CmpDmgNumber.HalfScreen - AreaOf(label).Width / 2);
        if (MathF.Abs(place.X) < CmpDmgNumber.HalfScreen)
            label.Transform.Position = place with { X = Math.Clamp(place.X, -room, room) };
    }

    public static FXLabel? SpawnLabel(Vector3 Position, string Text)
    {
        if (FXFindDead(FXLabels) is not { } label)
            return null;
        label.Label.Text = Text;
        FXRevive(label, Position, kLabelLifeTime);
        return label;
    }

    /// <summary>In a crowd a text isn't repeated while it is still on the screen.</summary>
    public static bool HasJustSaid(string text)
    {
        var breath = ActorFactory.IsCrowded ? float.MaxValue : OneBreath;
        return Array.Exists(FXLabels, label => label.LifeTime > 0 && label.Timer < breath && label.Label.Text == text);
    }

    public static void SetLabelStyle(UILabel label, UIInGameLabelType damageStyle)
    {
        if (Game.Def.CurrentUIStyle.GetDamageStyle(damageStyle) is not { } style)
            return;
        label.FontSize = style.fontSize;
        label.Color = style.fontColor;
        if (Resources.Load<BitmapFont>(style.font != "" ? style.font : style.dynamicFont) is { } letters)
            label.Font = letters;
        (label.Effect, label.EffectColor, label.EffectDistance) = (style.effect, style.effectColor, style.effectDistance);
    }

    static void UpdateLabel(FXLabel label, float dt)
    {
        if (label.LifeTime <= 0 || !FXTick(label, dt))
            return;
        if (label.curWait > 0)
        {
            label.curWait -= dt;
            return;
        }
        var before = label.force;
        label.force -= label.forceSpeed * dt;
        var (dx, dy) = (label.Velocity.X * dt, label.Velocity.Y * dt * label.force);
        if (label.type == FXLabelType.ScrollUpAndFade)
        {
            dy = Math.Max(0, dy);
            Fade(label, dt);
        }
        if (label.curApexWait > 0)
        {
            label.waitedOnApex = Game.DecrementTimer(ref label.curApexWait, dt);
            label.force = before;
            dy = Math.Max(0, dy);
        }
        else if (before > 0 && label.force <= 0 && label.apexWaitTime > 0 && !label.waitedOnApex)
        {
            label.force = before;
            label.curApexWait = label.apexWaitTime;
        }
        label.Transform.Position += new Vector3(dx, dy, 0);
    }

    static void Fade(FXLabel label, float dt)
    {
        if (label.curFadeWait > 0)
        {
            label.curFadeWait -= dt;
            return;
        }
        label.curAlpha -= label.fadeSpeed * dt;
        if (Game.Def.CurrentUIStyle.GetDamageStyle(label.style) is { } style)
            label.Label.Color = style.fontColor.WithAlpha(Math.Max(0, label.curAlpha));
    }

    // The puffs at running feet.

    static FXRunSmoke[] MakeSmokes()
    {
        var template = EffectManager.GetEffectTemplate(EffectType.WalkPuff)
            ?? throw new ContentException("WalkPuff.xml", 0, "the dust of running feet has no template");
        return [.. Enumerable.Range(0, kSmokeCapacity).Select(_ => MakeSmoke(template))];
    }

    static FXRunSmoke MakeSmoke(SceneObject template)
    {
        var puff = Scene.Instantiate(template, Vector3.Zero);
        var shown = puff.Find("puffAnimation")!;
        var smoke = new FXRunSmoke
        {
            gameObject = puff,
            animator = shown.Get<OrvAnimator>()!,
            spriteRenderer = shown.Get<SpriteRenderer>()!,
            paletteRenderer = shown.Get<PaletteRenderer>()!,
        };
        Game.Def.playerEffectsDef.AddClips(smoke.animator);
        puff.SetActive(false);
        return smoke;
    }

    /// <summary>Returns the distance until the next puff of dust; 0 when none was free.</summary>
    public static float SpawnFXRunSmoke(Vector3 Position, bool leftSide, bool playSoundEffect, FootStepType type = FootStepType.Dust, int paletteVariation = 0)
    {
        if (FXFindDead(FXSmokes) is not { } smoke)
            return 0;
        if (type != smoke.currentType || paletteVariation != smoke.currentPaletteVariation)
            ApplyAppearance(smoke, type, paletteVariation);
        var step = smoke.currentEffect;
        var aside = leftSide ? step.offsetPos.X : -step.offsetPos.X;
        FXRevive(smoke, new Vector3(Position.X + aside, Position.Y + step.offsetPos.Y, 0), step.playClip?.TotalTime ?? 0);
        smoke.spriteRenderer.SortingOrder = Game.GetSortOrderDepending(smoke.Transform);
        if (playSoundEffect)
            Audio.PlaySound(step.soundFX);
        if (step.playClip is { } clip)
        {
            smoke.animator.Stop();
            smoke.animator.PlayAnimationName(clip.Name, true);
        }
        return step.spawnDist;
    }

    static void ApplyAppearance(FXRunSmoke smoke, FootStepType type, int paletteVariation)
    {
        smoke.currentEffect = Game.Def.playerEffectsDef.GetEffect(type);
        (smoke.currentType, smoke.currentPaletteVariation) = (type, paletteVariation);
        smoke.paletteRenderer.SetPalette(smoke.currentEffect.paletteSprite, paletteVariation);
    }
}

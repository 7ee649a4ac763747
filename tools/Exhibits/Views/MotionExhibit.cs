namespace Emberway;

/// <summary>Palettes, flashes, tweens and their curves, shown on goblins.</summary>
public sealed class MotionExhibit : Exhibit
{
    /// <summary>Tweens are restarted after this many seconds.</summary>
    const float Round = 1.2f;

    readonly List<OrvSprite> flashing = [];
    readonly List<TrailEmitter> trailing = [];
    Action? begin;
    float left;

    public override string Kind => "motion";

    public override IEnumerable<string> Names => ["palettes", "flashes", "tweens", "trails", "curves", "hero"];

    public override void Show(string name, IReadOnlyList<string> more)
    {
        Game.state = GameState.Playing;
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Background = Color.FromBytes(74, 92, 70);
        CameraController.worldBounds = camera.ToWorldBounds();
        begin = name switch
        {
            "palettes" => ShowPalettes(),
            "flashes" => ShowFlashes(),
            "tweens" => ShowTweens(),
            "trails" => ShowTrails(),
            "hero" => ShowHero(more.Count > 0 ? more[0] : "Run"),
            _ => ShowCurves(),
        };
    }

    public override void Tick(float dt)
    {
        Game.dt = dt;
        OrvAnimator.UpdateActiveAnimators(dt);
        Game.UpdatePaletteAnims(dt);
        flashing.ForEach(sprite => sprite.Apply());
        trailing.ForEach(trail => trail.Tick(dt));
        Game.UpdateGenEffects(dt);
        left -= dt;
        if (left > 0)
            return;
        left = Round;
        begin?.Invoke();
    }

    /// <summary>Places goblins in rows of three, from the top.</summary>
    static PaletteRenderer Goblin(int place)
    {
        var goblin = Utils
            .GameObjects.Create(
                "Goblin",
                [typeof(SpriteRenderer), typeof(PaletteRenderer), typeof(OrvAnimator)],
                Utils.GameObjects.Create("Place", null, true),
                false
            )
            .Object;
        goblin.Transform.Parent!.Position = new Vector3(1.6f * (place % 3 - 1), 3.2f - 2 * (place / 3), 0);
        ActorShadows.GetShadow(ActorShadowType.ShadowMedium, Vector3.Zero, goblin.Transform.Parent);
        var animator = goblin.Get<OrvAnimator>()!;
        animator.ClipFolder = "Animations/monsters/goblin";
        animator.PlayAnimationName("walk");
        return goblin.Get<PaletteRenderer>()!;
    }

    static Action? ShowPalettes()
    {
        var defs = Game.Def.animPaletteDefs;
        AnimPaletteData[] all =
        [
            defs.redAnim,
            defs.blueAnim,
            defs.iceAnim,
            defs.greenAnim,
            defs.purpleAnim,
            defs.yellowAnim,
            defs.rainbowAnim,
            defs.matrixAnim,
            defs.shockAnim,
            defs.redYellowAnim,
            defs.lightPurpleAnim,
            defs.yellow2Anim,
        ];
        for (var i = 0; i < all.Length; i++)
            Goblin(i).PlayPaletteAnim(all[i], -1);
        return null;
    }

    Action ShowFlashes()
    {
        var goblins = Enumerable.Range(0, 6).Select(Goblin).ToArray();
        var flash = new OrvSprite();
        flash.Init(goblins[1].renderer);
        var mask = new OrvSprite();
        mask.Init(goblins[5].renderer);
        mask.UsePinkMask(true, new() { texture = Game.LoadRes<Texture>("Palettes/anim_rainbow") });
        flashing.AddRange([flash, mask]);
        return () =>
        {
            flash.Highlight(Color.Yellow, 1, 0.5f, Game.Def.curves.flashCurve);
            Utils.TweenRoutines.FlashRenderer(goblins[2], Color.Clear, Color.White, 0.5f, Game.Def.curves.smoothParabola);
            goblins[3].ApplyTargetColor(Color.Red.ToVector(), 0.6f);
            goblins[4].PlayPaletteAnim(Game.Def.animPaletteDefs.redAnim);
        };
    }

    static Action ShowTweens()
    {
        var places = Enumerable.Range(0, 12).Select(i => Goblin(i).Transform.Parent!).ToArray();
        var homes = Array.ConvertAll(places, place => place.Position);
        return () =>
        {
            var curves = Game.Def.curves;
            var away = new Vector3(0, -0.8f, 0);
            Game.StartCR(Utils.TweenRoutines.Move(places[0], homes[0] + away, homes[0], 0.8f, curves.transIn));
            Game.StartCR(Utils.TweenRoutines.Move(places[1], homes[1], homes[1] + away, 0.8f, curves.transOut));
            Game.StartCR(Utils.TweenRoutines.Move(places[2], homes[2] + away, homes[2], 0.8f, curves.hugeOverShoot));
            Game.StartCR(Utils.TweenRoutines.Move(places[3], homes[3], homes[3] - away, 0.6f, curves.playerHop));
            Game.StartCR(Utils.TweenRoutines.Scale(places[4], Vector3.Zero, Vector3.One, 0.5f, curves.hugeOverShoot));
            Game.StartCR(Utils.TweenRoutines.Bulge(places[5], new Vector3(1.4f), 0.4f, curves.bulgeOut, curves.bulgeIn));
            Game.StartCR(Utils.TweenRoutines.Spin(places[6], 0, 360, 0.8f, curves.transIn));
            Game.StartCR(Utils.TweenRoutines.Shake(places[7].GetChild(0), 0.2f, 90, 0.6f));
            Game.StartCR(Utils.TweenRoutines.MoveAlongBezier(places[8], new(homes[8] - Vector3.UnitX, homes[8] - away * 2, homes[8]), 0.8f));
            Game.StartCR(Utils.TweenRoutines.RetroAlphaFlicker(places[9].GetChild(0).Object.Get<SpriteRenderer>()!, 1, 0, 0.2f, 1, curves.alphaFlickerCurve));
            Game.StartCR(Utils.TweenRoutines.Fade(places[10].GetChild(0).Object.Get<SpriteRenderer>()!, 0, 1, 1));
            Utils.TweenRoutines.Pop(places[11]);
        };
    }

    /// <summary>Three runners with different trails: dust close behind, sparks across the path, and sparks that start late.</summary>
    Action ShowTrails()
    {
        ParticleTrail[] trails =
        [
            new() { particleTypes = [GenEffectType.LargeDust], emitRate = 0.08f },
            new()
            {
                particleTypes = [GenEffectType.Sparkle],
                emitRate = 0.04f,
                emitWidth = 0.6f,
            },
            new()
            {
                particleTypes = [GenEffectType.Sparkle, GenEffectType.LargeDust],
                emitRate = 0.1f,
                emitDelay = 0.5f,
            },
        ];
        var runners = Enumerable.Range(0, trails.Length).Select(i => Goblin(i).Transform.Parent!).ToArray();
        for (var i = 0; i < trails.Length; i++)
        {
            trailing.Add(runners[i].Object.Add<TrailEmitter>());
            trailing[i].Init(trails[i]);
        }
        return () =>
            Array.ForEach(runners, runner => Game.StartCR(Utils.TweenRoutines.Move(runner, runner.Position.SetY(3.5f), runner.Position.SetY(-3.5f), Round)));
    }

    /// <summary>Body, armour, hair and weapon in sync, each with its own sheet and palette.</summary>
    static Action? ShowHero(string clip)
    {
        var refs = Game.Def.paletteRefs;
        var body = Layer("character", SpriteSheetCache.GetCharacterSpriteSheet(), refs.GetPlayerPalette(), 0);
        body.AddAnimatorsToSyncWith([
            Layer("character", SpriteSheetCache.GetSpriteSheet("Sprites/Gear/Armor/288_alpha8"), refs.GetPalette("288_palette"), 1),
            Layer("character", SpriteSheetCache.GetSpriteSheet("Sprites/Gear/Helmet/268_alpha8"), refs.GetPalette("hair_palette"), 2),
            Layer("Weapons/4", SpriteSheetCache.GetSpriteSheet("Sprites/Gear/Weapon/0_alpha8"), refs.GetPalette("0_palette"), 3),
        ]);
        foreach (var follower in body.syncedAnimators)
            follower.PlayAnimationName(clip);
        body.PlayAnimationName(clip);
        return null;
    }

    static OrvAnimator Layer(string clips, SpriteSheet sheet, Palette? palette, int order)
    {
        var layer = Utils.GameObjects.Create("Layer", [typeof(SpriteRenderer), typeof(PaletteRenderer)], null, true).Object;
        layer.Get<SpriteRenderer>()!.SortingOrder = order;
        layer.Get<PaletteRenderer>()!.SetPalette(palette, 0);
        layer.SetActive(false);
        var animator = layer.Add<OrvAnimator>();
        animator.syncedWithOtherAnimator = order > 0;
        animator.spriteSheet = sheet;
        OrvAnimator.AppendPlayerAnimations(animator, clips);
        layer.SetActive(true);
        return animator;
    }

    /// <summary>The 25 shared curves in the order of their fields, five in each row; the lower line is 0.</summary>
    static Action? ShowCurves()
    {
        var fields = typeof(Curves).GetFields();
        for (var i = 0; i < fields.Length; i++)
        {
            var curve = (Curve)fields[i].GetValue(Game.Def.curves)!;
            var corner = new Vector3(-2.45f + 1.02f * (i % 5), 2.9f - 1.75f * (i / 5), 0);
            var line = new Vector3[41];
            for (var k = 0; k < line.Length; k++)
                line[k] = corner + new Vector3(0.85f * k / 40, curve.Evaluate(k / 40f), 0);
            Draw(Color.Black, corner, corner + new Vector3(0.85f, 0, 0));
            Draw(Color.Yellow, line);
        }
        return null;
    }

    static void Draw(Color color, params Vector3[] points)
    {
        var line = new SceneObject("Line").Add<LineRenderer>();
        line.Color = color;
        line.SetPoints(points);
    }
}

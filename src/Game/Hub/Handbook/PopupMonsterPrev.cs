using Emberway.Utils;

namespace Emberway;

/// <summary>
/// A live monster from the handbook, drawn by its own camera far from every road. The monster plays its clips one after another; a boss plays its
/// preview. Nothing ticks the monster, so it can't move or attack, and no kill or wave counts it.
/// </summary>
public sealed class PopupMonsterPrev : UIBase
{
    const float Time = 0.3f;
    const float TitleAway = 164;

    /// <summary>Larger than the screen, so that a wide attack is cut off only at the screen's edge.</summary>
    const int Wide = 240;
    const int High = 340;

    const int PixelsAUnit = 32;
    const float LongestTail = 0.25f;

    /// <summary>Monsters other than bosses are shown at twice their size.</summary>
    static readonly Rect closeUp = new(0.25f, 0.25f, 0.5f, 0.5f);

    static readonly string[] ANIM_CYCLE = ["surprise", "walk", "meleeattack", "idle", "meleeattack2", "idle", "ability_0", "idle", "ability_1"];

    OrvButton Close_OrvButton = null!;
    UISprite TitleBG_UISprite = null!;
    UILabel MonsterName_UILabel = null!;
    UISprite BGDim_UISprite = null!;
    UIWidget MonsterTexContainer_UIWidget = null!;
    UITexture MonsterTex_UITexture = null!;

    PopupMonsterRequest? curRequest;
    Monster? displayMonster;
    int currentAnimIndex;
    bool canClose;
    float titleY;

    protected override void OnMade()
    {
        titleY = TitleBG_UISprite.Transform.LocalPosition.Y;
        Close_OrvButton.Subscribe(Close);
        var camera = Game.DisplayCameraMonster;
        camera.Target ??= new RenderTexture("DisplayMonster", Wide, High);
        camera.HalfHeight = High / 2f / PixelsAUnit;
        MonsterTex_UITexture.Source = camera.Target;
    }

    protected override OrvButton? OnlyButton => canClose ? Close_OrvButton : null;

    public override void SetContent(UIRequest request) => curRequest = request as PopupMonsterRequest;

    public override void Init()
    {
        (currentAnimIndex, canClose) = (-1, false);
        base.Init();
        UI.SetMaxDimensions(BGDim_UISprite);
        if (curRequest?.monsterDef is not { } def)
        {
            Close();
            return;
        }
        MonsterName_UILabel.Text = def.Name;
        MonsterTex_UITexture.UV = def.subtype == MonsterSubType.Boss ? new Rect(0, 0, 1, 1) : closeUp;
        Place(def);
        if (displayMonster is not { } monster)
            return;
        monster.currentAIType = MonsterAIType.None;
        if (monster.bossHandler is { } handler)
            Game.DelayedFunction(() => PlayShow(monster, handler), Time);
        else
            FinishedPlayingClip();
    }

    /// <summary>Reuses the same monster object for every opening.</summary>
    void Place(MonsterDef def)
    {
        var camera = Game.DisplayCameraMonster.Transform.Position;
        var place = new Vector3(camera.X - def.offsets.originOffset.X, camera.Y - def.offsets.originOffset.Y, 0);
        if (displayMonster.OrNone() is { } monster)
        {
            monster.Transform.Position = place;
            monster.Object.SetActive(true);
            monster.SetMonsterAndLevel(def, 1, -1, null, -1, false);
        }
        else
        {
            displayMonster = ActorFactory.CreateMonster(def, 1, -1, place, useActiveMonsterList: false, canBeElite: false);
        }
        if (def.subtype == MonsterSubType.Boss && displayMonster.OrNone() is { } boss)
            StandAside(boss, camera.X);
        Game.DisplayCameraMonster.Object.SetActive(true);
    }

    /// <summary>Moves a boss with a long weapon on one side, so that the whole picture is centred. Small differences, such as a tail, are ignored.</summary>
    static void StandAside(Monster boss, float middle)
    {
        var aside = middle - boss.spriteRenderer.PaintedBounds.Center.X;
        if (MathF.Abs(aside) > LongestTail)
            boss.Transform.Position += new Vector3(aside, 0, 0);
    }

    void PlayShow(Monster monster, BossHandler handler)
    {
        if (monster.Object.ActiveInTree && monster.bossHandler == handler)
            handler.PlayLoopingPreviewSequence();
    }

    /// <summary>Plays the next clip that the monster has. A monster with none of them keeps its first clip.</summary>
    void FinishedPlayingClip()
    {
        if (displayMonster is not { } monster)
            return;
        for (var tries = 0; tries < ANIM_CYCLE.Length; tries++)
        {
            currentAnimIndex = (currentAnimIndex + 1) % ANIM_CYCLE.Length;
            if (!monster.orvAnimator.PlayAnimationName(ANIM_CYCLE[currentAnimIndex], true))
                continue;
            monster.orvAnimator.onFinished = FinishedPlayingClip;
            return;
        }
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (canClose && BackPressed())
            Close();
    }

    protected override IEnumerator TransInCR()
    {
        StartMotion(TweenRoutines.Fade(MonsterTexContainer_UIWidget, 0, 1, Time));
        StartMotion(SlideTitle(TitleAway, titleY, UI.curves.transIn));
        yield return FadeInDimCR(BGDim_UISprite, Time);
        canClose = true;
    }

    protected override IEnumerator TransOutCR()
    {
        StartMotion(TweenRoutines.Fade(MonsterTexContainer_UIWidget, MonsterTexContainer_UIWidget.Alpha, 0, Time));
        StartMotion(SlideTitle(TitleBG_UISprite.Transform.LocalPosition.Y, TitleAway, UI.curves.transOut));
        yield return FadeOutDimCR(BGDim_UISprite, Time);
    }

    IEnumerator SlideTitle(float from, float to, Curve curve)
    {
        var place = TitleBG_UISprite.Transform.LocalPosition;
        return TweenRoutines.Move(TitleBG_UISprite.Transform, place with { Y = from }, place with { Y = to }, Time, curve);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        PutAway();
    }

    /// <summary>Covers a view that is switched off without its closing transition.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        PutAway();
    }

    void PutAway()
    {
        if (displayMonster.OrNone() is not { } monster)
            return;
        ActorFactory.KilledBoss(monster.bossHandler);
        monster.Cleanup();
        monster.Object.SetActive(false);
        Game.DisplayCameraMonster.Object.SetActive(false);
    }
}

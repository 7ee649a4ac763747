using Emberway.Utils;

namespace Emberway;

/// <summary>A figure of the current cut scene. In each act it plays the key frames of its definition, one a step.</summary>
public sealed class CutSceneObject : Component
{
    public CutSceneComponentCache cache = null!;
    readonly Dictionary<int, List<CutSceneKeyFrame>> _actKeyFrames = [];
    List<CutSceneKeyFrame> _curActFrames = [];
    int _curKeyFrame;
    float deactivateTime;
    bool indefiniteActivation;

    /// <summary>Creates the figure; it stays hidden until the scene shows it.</summary>
    public static CutSceneObject Spawn(CutSceneObjectDef def)
    {
        var made = def.type == CutSceneObjectType.Vell ? Game.MakeFigureOfHero().Object : new SceneObject();
        made.Name = $"cutscene_{def.inSceneName}_{def.id}";
        var figure = made.Add<CutSceneObject>();
        figure.cache = new CutSceneComponentCache
        {
            transform = made.Transform,
            cutsceneObject = figure,
            cutsceneObjectDef = def,
        };
        made.Transform.SetParent(def.type == CutSceneObjectType.UIProp ? CutScene.Panel.Transform : CutScene.worldContainer, false);
        figure.DecorateObject(def);
        figure.InitializeKeyFrames(def);
        made.SetActive(false);
        return figure;
    }

    void InitializeKeyFrames(CutSceneObjectDef def)
    {
        foreach (var frame in def.Frames)
        {
            if (!_actKeyFrames.TryGetValue(frame.act, out var ofAct))
                _actKeyFrames[frame.act] = ofAct = [];
            ofAct.Add(frame);
        }
        foreach (var (i, trail) in def.trails.Index())
        {
            trail.trailId = i;
            var emitter = GameObjects.Create($"trailEmitter{i}", typeof(TrailEmitter), Transform, false).Object.Get<TrailEmitter>()!;
            emitter.Init(trail.trailData, CutScene.Panel.Transform);
            emitter.SetActive(false);
            cache.trailEmitters.Add(emitter);
        }
        foreach (var act in _actKeyFrames.Keys.ToArray())
            _actKeyFrames[act] = [.. CutScene.InOrder(_actKeyFrames[act])];
    }

    /// <summary>A figure that walks in this act is placed at the end of its first path, unless the path begins at once.</summary>
    public void ActChange(int actId)
    {
        _curKeyFrame = 0;
        _curActFrames = _actKeyFrames.GetValueOrDefault(actId, []);
        if (_curActFrames.OfType<BlockingFrame>().FirstOrDefault() is { } way)
            cache.PutAt(way.endPoint);
        Tick(0);
    }

    public void Tick(float dt)
    {
        if (!indefiniteActivation && Game.DecrementTimer(ref deactivateTime, dt))
            Object.SetActive(false);
        if (_curKeyFrame < _curActFrames.Count && _curActFrames[_curKeyFrame].timeStamp <= CutScene.actRunningTime)
            _curActFrames[_curKeyFrame++].PerformAction(cache);
        foreach (var emitter in cache.trailEmitters)
        {
            if (emitter.Object.ActiveInTree)
                emitter.Tick(dt);
        }
        RefreshSortOrder();
    }

    /// <param name="overrun">Seconds by which the act has exceeded its time.</param>
    public void ForceEndAct(float overrun)
    {
        if (!indefiniteActivation && Game.DecrementTimer(ref deactivateTime, overrun))
            Object.SetActive(false);
        cache.trailEmitters.ForEach(emitter => emitter.SetActive(false));
        RefreshSortOrder();
    }

    /// <summary>Without a time, or with one that exceeds the act, the figure stays until the scene is cleaned up.</summary>
    public void StayFor(float seconds, float until)
    {
        indefiniteActivation = CutScene.currentAct is { } act && until > act.runningTime;
        deactivateTime = seconds;
    }

    /// <summary>Replaces the figure with a real monster, which is never an elite one: those are larger and have another colour.</summary>
    public Monster? ConvertToActorMonster()
    {
        var def = cache.cutsceneObjectDef;
        if (Game.Def.MonsterDefs.GetDefOfId(def.monsterId) is not { } monsterDef)
            return null;
        var level = def.monsterLevel + (def.levelIsOffset ? Game.player.GetLevel() : 0);
        level += (Game.currentStats?.loopCount ?? 0) * Game.Def.loopMonsterLevelIncrement;
        var place = Transform.Position + (def.spawnUsingOrigin ? new Vector3(monsterDef.offsets.originOffset, 0) : Vector3.Zero);
        return ActorFactory.CreateMonster(monsterDef, level, Game.player.currentArea?.id ?? -1, place, disableRewards: !def.enableRewards, canBeElite: false);
    }

    /// <summary>Removes the figure and returns its shadow to the pool.</summary>
    public void Remove()
    {
        if (!this.Exists())
            return;
        if (cache.shadowTransform is { } shadow && shadowType != ActorShadowType.None)
            ActorShadows.ReturnShadow(shadow.Object, shadowType);
        Object.Destroy();
    }

    // The parts of a figure, depending on its type.

    const int BODY_ORDER = 1;
    const int ARMOR_ORDER = 2;
    const int HELMET_ORDER = 3;
    const int WEAPON_ORDER = -2;

    /// <summary>Monsters with at least this radius get a larger shadow.</summary>
    const float LargerBody = 0.4f;

    /// <summary>Types that are sorted among the objects of the world: lower ones are drawn in front.</summary>
    const CutSceneObjectType usesGameSortOrder = CutSceneObjectType.Prop | CutSceneObjectType.NPC | CutSceneObjectType.Monster;

    ActorShadowType shadowType = ActorShadowType.None;

    void DecorateObject(CutSceneObjectDef def)
    {
        var data = Game.Def.cutSceneData;
        switch (def.type)
        {
            case CutSceneObjectType.Prop when data.GetPropDef(def.propDefId) is { } prop:
                prop.SetOrvAnimatorClips(AddSprite(prop.paletteSprite, prop.paletteVariation));
                AddShadow(prop.shadow);
                break;
            case CutSceneObjectType.NPC when data.GetNPCDef(def.character) is { } npc:
                npc.SetOrvAnimatorClips(AddSprite(npc.paletteSprite, npc.paletteVariation));
                AddShadow(npc.shadow);
                break;
            case CutSceneObjectType.Monster when Game.Def.MonsterDefs.GetDefOfId(def.monsterId) is { } monster:
                monster.GetAnims()?.SetMonsterAnimationClips(AddSprite(monster.paletteSprite, monster.paletteVariation));
                AddShadow(monster.offsets.colliderRadius < LargerBody ? ActorShadowType.ShadowSmall : ActorShadowType.ShadowMedium);
                break;
            case CutSceneObjectType.UIProp when data.GetUIPropDef(def.uiPropDefId) is { } prop:
                AddUISprite(prop);
                break;
            case CutSceneObjectType.Vell:
                CacheDisplayPlayerParts();
                break;
        }
    }

    OrvAnimator AddSprite(Palette? palette, int variation)
    {
        var sprite = Utils.GameObjects.Create("Sprite", Transform, false);
        cache.spriteTransform = sprite;
        cache.renderer = sprite.Object.Add<SpriteRenderer>();
        cache.renderer.SortingLayer = cache.cutsceneObjectDef.sortingLayer.ToSortingLayer();
        if (palette is not null)
        {
            cache.paletteRenderer = sprite.Object.Add<PaletteRenderer>();
            cache.paletteRenderer.SetPalette(palette, variation);
        }
        return cache.orvAnimator = sprite.Object.Add<OrvAnimator>();
    }

    void AddShadow(ActorShadowType size)
    {
        if (size == ActorShadowType.None)
            return;
        shadowType = size;
        cache.shadowTransform = ActorShadows.GetShadow(size, Vector3.Zero, Transform).Transform;
    }

    void AddUISprite(UIPropDef prop)
    {
        var sprite = Utils.GameObjects.Create("Sprite", typeof(UISprite), Transform, false).Object;
        sprite.Layer = Object.Layer = Layer.Interface;
        cache.uiPropDef = prop;
        cache.uiSprite = sprite.Get<UISprite>()!;
        if (System.Array.Exists(prop.animations, key => key.uiAnimator == UIAnimator.Clip))
            cache.uiOrvAnimator = sprite.Add<UIOrvAnimator>();
        if (System.Array.Exists(prop.animations, key => key.uiAnimator == UIAnimator.Legacy))
            cache.legacyUIAnimator = sprite.Add<OrvUIAnim>();
        prop.SetAnimations(cache.uiOrvAnimator);
        cache.uiSprite.Atlas = Game.LoadRes<SpriteSet>(prop.atlas);
        cache.uiSprite.Sprite = prop.initialSprite;
        cache.uiSprite.Size = new Vector2(prop.width, prop.height);
        cache.uiSprite.Depth = cache.cutsceneObjectDef.sortOrder;
    }

    void CacheDisplayPlayerParts()
    {
        var hero = cache.displayPlayer = Object.Get<DisplayPlayer>()!;
        hero.UseInBattle(true);
        var layer = cache.cutsceneObjectDef.sortingLayer.ToSortingLayer();
        foreach (var part in (SpriteRenderer[])[hero.Body_SpriteRenderer, hero.Armor_SpriteRenderer, hero.Helmet_SpriteRenderer, hero.Weapon_SpriteRenderer])
            part.SortingLayer = layer;
        hero.SetDisplayData(PlayerManager.displayData, Player.ANIM_IDLE);
    }

    void RefreshSortOrder()
    {
        var type = cache.cutsceneObjectDef.type;
        var order = Game.GetSortOrderDepending(Transform, cache.cutsceneObjectDef.sortOrderYOffset);
        if ((type & usesGameSortOrder) != 0 && cache.renderer is { } renderer)
            renderer.SortingOrder = order;
        if (cache.displayPlayer is not { } hero)
            return;
        hero.Body_SpriteRenderer.SortingOrder = order + BODY_ORDER;
        hero.Armor_SpriteRenderer.SortingOrder = order + ARMOR_ORDER;
        hero.Helmet_SpriteRenderer.SortingOrder = order + HELMET_ORDER;
        hero.Weapon_SpriteRenderer.SortingOrder = order + WEAPON_ORDER;
    }
}

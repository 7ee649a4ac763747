namespace Emberway;

/// <summary>What a figure is made of, by its kind.</summary>
public sealed partial class CutSceneObject
{
    const int BODY_ORDER = 1;
    const int ARMOR_ORDER = 2;
    const int HELMET_ORDER = 3;
    const int WEAPON_ORDER = -2;

    /// <summary>From this radius on a monster's shadow is larger.</summary>
    const float LargerBody = 0.4f;

    /// <summary>These stand among the things of the world, the lower ones in front.</summary>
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
        if (Array.Exists(prop.animations, key => key.uiAnimator == UIAnimator.Clip))
            cache.uiOrvAnimator = sprite.Add<UIOrvAnimator>();
        if (Array.Exists(prop.animations, key => key.uiAnimator == UIAnimator.Legacy))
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

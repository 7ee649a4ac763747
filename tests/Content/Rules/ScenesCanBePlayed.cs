namespace Emberway.Tests.Content.Rules;

/// <summary>Every character in a cut scene has sprites, and only plays clips that exist.</summary>
public sealed class ScenesCanBePlayed : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var scene in Game.Def.AdventureMap.mapNodeDefs!.SelectMany(node => node!.cutScenes).Select(place => place.toView!).Distinct())
        {
            foreach (var figure in scene.objects)
            {
                if (ClipsOf(figure) is not { } clips)
                    yield return $"{scene.ResourceName}: nobody has drawn {figure.inSceneName}";
                else
                    foreach (var missing in figure.animations.Where(frame => !clips.Contains(frame.animName)))
                        yield return $"{scene.ResourceName}: {figure.inSceneName} has no clip \"{missing.animName}\"";
            }
            foreach (var act in scene.acts.Where(act => act.warpToNode >= 0 && Game.Def.AdventureMap.GetMapNode(act.warpToNode) is null))
                yield return $"{scene.ResourceName}: there is no node {act.warpToNode}";
        }
    }

    static IEnumerable<string>? ClipsOf(CutSceneObjectDef figure)
    {
        var data = Game.Def.cutSceneData;
        return figure.type switch
        {
            CutSceneObjectType.Prop => data.GetPropDef(figure.propDefId)?.GetAnimationNames(),
            CutSceneObjectType.NPC => data.GetNPCDef(figure.character)?.GetAnimationNames(),
            CutSceneObjectType.UIProp => data.GetUIPropDef(figure.uiPropDefId)?.GetAnimationNames(),
            CutSceneObjectType.Monster => Game.Def.MonsterDefs.GetDefOfId(figure.monsterId) is null ? null : MonsterAnimations.clipNames,
            CutSceneObjectType.Vell => Enum.GetNames<PlayerAnimations>(),
            _ => [],
        };
    }
}

using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>The world map has a picture for each of its squares, and a clip for everything that stands or moves on it.</summary>
public sealed class TheWorldIsDrawn : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var map = Game.Def.WorldMap;
        var clips = map.Nodes.Select(node => node.AnimClipPath).Concat(map.Clouds.SelectMany(layer => layer.Clips));
        var atlas = Resources.Load<SpriteSet>("Atlases/WorldMap");
        return clips
            .Where(path => Resources.Load<UIOrvAnimClip>(path) is null)
            .Select(path => $"WorldMapDef: there is no clip \"{path}\"")
            .Concat(
                Enumerable
                    .Range(0, map.ChunkCount)
                    .Where(square => atlas?.Find($"world_map_{square}") is null)
                    .Select(square => $"WorldMapDef: square {square} isn't drawn")
            );
    }
}

using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>All sprites of interface animations exist in an atlas; a missing one would leave a gap for a moment.</summary>
public sealed class InterfaceClipsAreDrawn : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var (place, clip) in content.All<UIOrvAnimClip>())
        {
            var atlas = Resources.Load<SpriteSet>(clip.atlas);
            foreach (var frame in clip.frames.Where(frame => atlas?.Find(frame.spriteName) is null))
                yield return $"{place}: {clip.atlas} has no sprite \"{frame.spriteName}\"";
        }
        foreach (var row in Game.Def.uiAnimations.rawData)
        {
            for (var i = row.startIndex; i < row.frameCount; i++)
            {
                if (row.Atlas?.Find(row.FrameName(i)) is null)
                    yield return $"uiAnimations/{row.type}: there is no picture \"{row.FrameName(i)}\"";
            }
        }
    }
}

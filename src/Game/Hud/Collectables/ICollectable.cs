namespace Emberway;

/// <summary>A reward that waits at the edge of the screen during a run until it is collected.</summary>
public interface ICollectable
{
    CollectableType GetCollectableType();

    UIAnimationType GetBgAnimation();

    SpriteSet? GetIconAtlas();

    string GetIconName();
}

namespace Emberway;

/// <summary>Something earned that waits at the edge of the screen during a run to be taken.</summary>
public interface ICollectable
{
    CollectableType GetCollectableType();

    UIAnimationType GetBgAnimation();

    SpriteSet? GetIconAtlas();

    string GetIconName();
}

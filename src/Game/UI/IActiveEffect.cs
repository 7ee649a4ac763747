namespace Emberway;

/// <summary>Something that works on the hero for a time, as menus list it.</summary>
public interface IActiveEffect
{
    SpriteSet? GetActiveEffectUIAtlas();

    string GetActiveEffectIconName();

    string GetActiveEffectName();

    string GetActiveEffectDesc();

    string GetActiveEffectTimeLeft();

    bool IsActiveEffectExpired();
}

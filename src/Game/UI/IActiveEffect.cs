namespace Emberway;

/// <summary>A temporary effect on the hero, as shown in menus.</summary>
public interface IActiveEffect
{
    SpriteSet? GetActiveEffectUIAtlas();

    string GetActiveEffectIconName();

    string GetActiveEffectName();

    string GetActiveEffectDesc();

    string GetActiveEffectTimeLeft();

    /// <summary>Infinite for an effect without an end.</summary>
    float GetActiveEffectSecondsLeft();

    bool IsActiveEffectExpired();
}

/*
 * Answers what a display asks about an active effect: icon and texts come from the definition, the
 * time left and the expiry from currentDuration.
 */
namespace Emberway;

public sealed partial class StatusEffect : IActiveEffect
{
    public SpriteSet? GetActiveEffectUIAtlas() => Game.Def.uiAtlas;

    public string GetActiveEffectIconName() => def.Icon;

    public string GetActiveEffectName() => def.LocalizedName;

    public string GetActiveEffectDesc() => def.LocalizedDesc;

    public string GetActiveEffectTimeLeft() => TimeSpan.FromSeconds(currentDuration).ToHMSTimeLeftString();

    public bool IsActiveEffectExpired() => currentDuration <= 0 && !def.indefiniteDuration;
}

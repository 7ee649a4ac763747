using System.Collections;
using Emberway.Engine;

namespace Emberway;

public sealed partial class Game
{
    const float BreathTime = 1.5f;

    /// <summary>The hero lives on his ability points: nothing harms him until they have become health.</summary>
    public static void StartLastBreathEffect(Player hero) => StartRunCR(LastBreathCR(hero));

    static IEnumerator LastBreathCR(Player hero)
    {
        hero.Invincible = true;
        var gain = MathF.Min(2 * hero.GetCurrentAP(), hero.GetMaxHP());
        hero.ModifyAP(-hero.GetCurrentAP(), false, true, true);
        yield return Wait.SecondsWhile(BreathTime, NotPaused);
        hero.HealHP(gain, false);
        hero.PlayFullPaletteAnim(Def.animPaletteDefs.greenAnim);
        hero.Invincible = false;
    }
}

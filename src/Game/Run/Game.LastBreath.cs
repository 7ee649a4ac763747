/*
 * Trades the hero's ability points for health in a routine that spans two orb effects, the first
 * spinning out and the second spinning in.
 */
using System.Collections;
using Emberway.Engine;

namespace Emberway;

public sealed partial class Game
{
    /// <summary>The hero lives on his ability points: nothing harms him until they have become health.</summary>
    public static void StartLastBreathEffect(Player hero) => StartRunCR(LastBreathCR(hero));

    static IEnumerator LastBreathCR(Player hero)
    {
        hero.Invincible = true;
        // Worked out before the points are emptied, or it would be 0. With 100 maximum health, 30
        // points give 60 and 80 points give 100.
        var gain = MathF.Min(2 * hero.GetCurrentAP(), hero.GetMaxHP());
        hero.ModifyAP(-hero.GetCurrentAP(), false, true, true);
        yield return new GenEffectSpinner(Def.genEffectSpinnerDefs.orbSpinningOut, hero.Transform).SpinEffectCR();
        yield return new GenEffectSpinner(Def.genEffectSpinnerDefs.orbSpinningIn, hero.Transform).SpinEffectCR();
        hero.HealHP(gain, false);
        hero.PlayFullPaletteAnim(Def.animPaletteDefs.greenAnim);
        hero.Invincible = false;
    }
}

using System.Collections;
using Emberway.Engine;

namespace Emberway;

public sealed partial class Player
{
    /// <summary>The ember burns up in him, and he gets up.</summary>
    public IEnumerator EmberReviveCR(float reviveHealth)
    {
        var burst = Game.CreateGenEffect(CenterPos, GenEffectType.EmberRevive);
        yield return Wait.Seconds(burst.Animator.CurrentClipTotalTime);
        yield return Game.EmberMergeCR(Game.CreateGenEffect(HeadPos, GenEffectType.NPC_Ember));
        PostRevive(reviveHealth);
        yield return null;
    }
}

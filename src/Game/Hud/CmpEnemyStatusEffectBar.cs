namespace Emberway;

/// <summary>The row of status effects that hangs over a monster.</summary>
public sealed partial class CmpEnemyStatusEffectBar : OrvCmp
{
    /// <summary>None while there is nothing to hang it in.</summary>
    public static CmpEnemyStatusEffectBar? Spawn(Transform? parent, Monster target) =>
        parent is null ? null : UIComponents.ObjFromTemplate<CmpEnemyStatusEffectBar>("CmpEnemyStatusEffectBar", parent);

    public void OnStatusEffectsChanged(Actor actor) { }

    public void Tick(float dt) { }
}

namespace Emberway;

/// <summary>The bar for a charged attack, which fills while the player holds a touch.</summary>
public sealed class CmpSpecialAttackBar : OrvCmp
{
    const string cmpName = "CmpSpecialAttackBar";

    UISprite Fill_UISprite = null!;
    UISprite FillAnimated_UISprite = null!;

    SegmentMarks? marks;

    /// <summary>True while the HUD shows the bar.</summary>
    public bool showing;

    public static CmpSpecialAttackBar Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpSpecialAttackBar>(cmpName, parent)!;
        made.marks ??= new SegmentMarks(made.transform, 0);
        return made;
    }

    /// <summary>The last phase has no length of its own: the charge just stays full.</summary>
    public void Init(SpecialAttackDef def)
    {
        var width = Fill_UISprite.Width;
        marks!.Set([.. def.phases.SkipLast(1).Select(phase => phase.phaseTime)], ratio => new Vector2(ratio * width - width / 2, 0));
    }

    public void UpdateBars(int phaseIndex, float amount)
    {
        Fill_UISprite.FillAmount = amount;
        FillAnimated_UISprite.FillAmount =
            phaseIndex == 0 ? 0
            : amount >= 1 ? 1
            : marks!.Banked(phaseIndex);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}

using Emberway.Utils;

namespace Emberway;

/// <summary>The health bar that hangs over a monster.</summary>
public sealed class CmpHpBar : OrvCmp
{
    const string cmpName = "CmpHpBar";
    const float FadeTime = 0.3f;

    /// <summary>A fade under way is neither full nor gone, so that nothing starts it again.</summary>
    const float FadeStart = 0.01f;

    UIWidget CmpHpBar_UIWidget = null!;
    UISprite barBg_UISprite = null!;
    UISprite Fill_UISprite = null!;
    UISprite LevelBG_UISprite = null!;
    UILabel LevelVal_UILabel = null!;
    UILabel HpVal_UILabel = null!;

    Monster? target;
    int lastHpVal;

    /// <summary>Its monster has let it go; the next update of the bars takes it away.</summary>
    public bool dead;

    /// <summary>None while there is nothing to hang it in.</summary>
    public static CmpHpBar? Spawn(Transform? parent, Monster monster)
    {
        if (parent is null || UIComponents.ObjFromTemplate<CmpHpBar>(cmpName, parent) is not { } bar)
            return null;
        (bar.target, bar.dead, bar.lastHpVal) = (monster, false, -1);
        bar.LevelVal_UILabel.Text = $"{monster.level}";
        bar.CmpHpBar_UIWidget.Alpha = 0;
        Game.currentHPBars.Add(bar);
        bar.SetPosition();
        return bar;
    }

    public void SetPosition()
    {
        if (target.Exists())
            transform.Position = UI.WorldToUI(target.HPBarPosition);
    }

    public void SetType(MonsterDef def)
    {
        var look = def.rarity switch
        {
            MonsterRarity.Elite => "elite",
            MonsterRarity.Rare or MonsterRarity.Unique => "rare",
            _ => "basic",
        };
        barBg_UISprite.Sprite = "health_bar_" + look;
        LevelBG_UISprite.Sprite = "level_bar_" + look;
    }

    public void SetProperties(float fillAmount, int hpLeft)
    {
        if (Game.player.inReviveSequence)
        {
            if (CmpHpBar_UIWidget.Alpha >= 1)
                Game.StartCR(TweenRoutines.Fade(CmpHpBar_UIWidget, 1 - FadeStart, 0, FadeTime));
            return;
        }
        Fill_UISprite.FillAmount = fillAmount;
        if (CmpHpBar_UIWidget.Alpha <= 0)
            Game.StartCR(TweenRoutines.Fade(CmpHpBar_UIWidget, FadeStart, 1, FadeTime));
        if (hpLeft == lastHpVal)
            return;
        lastHpVal = int.Max(hpLeft, 0);
        HpVal_UILabel.Text = $"{lastHpVal}";
    }

    public void SetDepth(ref int depth)
    {
        foreach (var widget in (ReadOnlySpan<UIWidget>)[barBg_UISprite, Fill_UISprite, LevelBG_UISprite, LevelVal_UILabel, HpVal_UILabel])
            widget.Depth = depth++;
    }

    public override void Destroy()
    {
        base.Destroy();
        dead = true;
    }

    public void Despawn()
    {
        target = null;
        ObjectPooling.Despawn(this, cmpName);
    }
}

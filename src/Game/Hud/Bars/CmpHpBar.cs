using Emberway.Utils;

namespace Emberway;

/// <summary>The health bar above a monster.</summary>
public sealed class CmpHpBar : OrvCmp
{
    const string cmpName = "CmpHpBar";
    const float FadeTime = 0.3f;

    /// <summary>The alpha at which a fade starts. It is neither 0 nor 1, so that a running fade isn't started again.</summary>
    const float FadeStart = 0.01f;

    /// <summary>The area that a bar covers with and without its numbers, in world units of the interface.</summary>
    static readonly Vector2 area = new Vector2(24, 11) / 150;
    static readonly Vector2 bareArea = new Vector2(16, 5) / 150;

    /// <summary>In a crowd only the nearest say how much health is left, and none its level, so that the others can be seen.</summary>
    const int MostNumbers = 2;

    /// <summary>Monsters farther away than the nearest six have no bar.</summary>
    const int MostBars = 6;

    const float HighestLift = 30 / 150f;
    const float LiftStep = 1 / 150f;

    UIWidget CmpHpBar_UIWidget = null!;
    UISprite barBg_UISprite = null!;
    UISprite Fill_UISprite = null!;
    UISprite LevelBG_UISprite = null!;
    UILabel LevelVal_UILabel = null!;
    UILabel HpVal_UILabel = null!;

    Monster? target;
    int lastHpVal;
    float lift;

    /// <summary>The monster no longer uses the bar; it is removed at the next update of all bars.</summary>
    public bool dead;

    /// <summary>Returns null when there is no parent for the bar.</summary>
    public static CmpHpBar? Spawn(Transform? parent, Monster monster)
    {
        if (parent is null || UIComponents.ObjFromTemplate<CmpHpBar>(cmpName, parent) is not { } bar)
            return null;
        (bar.target, bar.dead, bar.lastHpVal, bar.lift) = (monster, false, -1, 0);
        bar.LevelVal_UILabel.Text = $"{monster.level}";
        bar.CmpHpBar_UIWidget.Alpha = 0;
        Game.currentHPBars.Add(bar);
        bar.SetPosition();
        return bar;
    }

    public void SetPosition()
    {
        if (target.Exists())
            transform.Position = UI.WorldToUI(target.HPBarPosition).ModY(lift);
    }

    public bool IsShown => CmpHpBar_UIWidget.Alpha > 0;

    /// <summary>Moves the bar up gradually until it doesn't overlap the bars that are already placed.</summary>
    public void MakeRoom(List<Rect> placed)
    {
        var home = transform.Position.Vec2() - new Vector2(0, lift);
        var speaks = placed.Count < MostNumbers && lastHpVal != 0;
        barBg_UISprite.Alpha = Fill_UISprite.Alpha = placed.Count < MostBars ? 1 : 0;
        var size = speaks ? area : bareArea;
        var wanted = 0f;
        for (var i = 0; i < placed.Count && wanted < HighestLift; i++)
        {
            if (!Overlaps(placed[i], home + new Vector2(0, wanted), size))
                continue;
            wanted = placed[i].Top + size.Y / 2 - home.Y;
            i = -1;
        }
        lift = MathF.Round((lift + float.Clamp(MathF.Min(wanted, HighestLift) - lift, -LiftStep, LiftStep)) / LiftStep) * LiftStep;
        placed.Add(Rect.FromCenter(home + new Vector2(0, wanted), size));
        HpVal_UILabel.Alpha = speaks ? 1 : 0;
        LevelBG_UISprite.Alpha = LevelVal_UILabel.Alpha = speaks && !ActorFactory.IsCrowded ? 1 : 0;
    }

    static bool Overlaps(Rect other, Vector2 place, Vector2 size) =>
        MathF.Abs(other.Center.X - place.X) < (other.Width + size.X - LiftStep) / 2
        && MathF.Abs(other.Center.Y - place.Y) < (other.Height + size.Y - LiftStep) / 2;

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
        // Whoever is alive has at least one pixel left.
        Fill_UISprite.FillAmount = hpLeft > 0 ? MathF.Max(fillAmount, 1f / Fill_UISprite.Width) : fillAmount;
        if (CmpHpBar_UIWidget.Alpha <= 0)
            Game.StartCR(TweenRoutines.Fade(CmpHpBar_UIWidget, FadeStart, 1, FadeTime));
        if (hpLeft == lastHpVal)
            return;
        lastHpVal = int.Max(hpLeft, 0);
        HpVal_UILabel.Text = lastHpVal.ToCommaString();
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
        // During a cutscene the bars aren't updated, and this one may still be fading in.
        gameObject.SetActive(false);
    }

    public void Despawn()
    {
        target = null;
        ObjectPooling.Despawn(this, cmpName);
    }
}

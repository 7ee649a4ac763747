/*
 * Makes, starts and moves the flying texts, which are reused from a fixed pool. A spawn method
 * takes a free label through SpawnLabel, then FXLabelData gives it its motion and style.
 * UpdateLabel moves it each tick until its lifetime is over. Spawn methods return null when every
 * label is in use.
 */
namespace Emberway;

/// <summary>The flying texts. Their places are those of the interface.</summary>
public static partial class FXManager
{
    /// <summary>
    /// FXUIParent must be set before this runs. The new label has a lifetime of 0, which marks it
    /// as free.
    /// </summary>
    static FXLabel MakeLabel(int index)
    {
        var item = new SceneObject($"FXLabel_{index}", FXUIParent);
        var label = new FXLabel { gameObject = item, Label = item.Add<UILabel>() };
        item.SetActive(false);
        return label;
    }

    /// <summary>Rises, hangs and falls.</summary>
    public static FXLabel? SpawnScrollLabel(Vector3 Position, string Text, UIInGameLabelType damageStyle) =>
        Spawn(Position, Text, Game.Def.scrollUpAndFall, FXLabelType.Normal, damageStyle);

    /// <summary>Rises and fades.</summary>
    public static FXLabel? SpawnUpAndFade(Vector3 Position, string Text, UIInGameLabelType damageStyle) =>
        Spawn(Position, Text, Game.Def.scrollUpAndFade, FXLabelType.ScrollUpAndFade, damageStyle);

    public static FXLabel? SpawnChooseChestScrollUpAndFade(Vector3 position, string text, UIInGameLabelType damageStyle, FXLabelData labelData) =>
        Spawn(position, text, labelData, FXLabelType.ScrollUpAndFade, damageStyle);

    static FXLabel? Spawn(Vector3 position, string text, FXLabelData data, FXLabelType type, UIInGameLabelType style)
    {
        var label = SpawnLabel(position, text);
        if (label is not null)
            data.SetValuesOnLabel(label, type, style);
        return label;
    }

    /// <summary>
    /// Sets only the text, the place and the basic lifetime. Motion and style stay as the label's
    /// last use left them, unless SetValuesOnLabel follows.
    /// </summary>
    public static FXLabel? SpawnLabel(Vector3 Position, string Text)
    {
        if (FXFindDead(FXLabels) is not { } label)
            return null;
        label.Label.Text = Text;
        FXRevive(label, Position, kLabelLifeTime);
        return label;
    }

    public static void SetLabelStyle(UILabel label, UIInGameLabelType damageStyle)
    {
        if (Game.Def.CurrentUIStyle.GetDamageStyle(damageStyle) is not { } style)
            return;
        label.FontSize = style.fontSize;
        label.Color = style.fontColor;
        // A font that can't be loaded leaves the label with the one it had.
        if (Resources.Load<BitmapFont>(style.font != "" ? style.font : style.dynamicFont) is { } letters)
            label.Font = letters;
        (label.Effect, label.EffectColor, label.EffectDistance) = (style.effect, style.effectColor, style.effectDistance);
    }

    static void UpdateLabel(FXLabel label, float dt)
    {
        if (label.LifeTime <= 0 || !FXTick(label, dt))
            return;
        // The lifetime runs on during this wait, which is why SetValuesOnLabel added startWait to
        // it.
        if (label.curWait > 0)
        {
            label.curWait -= dt;
            return;
        }
        // Kept so that the loss of force can be undone while the text hangs at its top.
        var before = label.force;
        label.force -= label.forceSpeed * dt;
        var (dx, dy) = (label.Velocity.X * dt, label.Velocity.Y * dt * label.force);
        if (label.type == FXLabelType.ScrollUpAndFade)
        {
            dy = Math.Max(0, dy);
            Fade(label, dt);
        }
        // While it hangs, the force is put back each tick and downward movement is cut off. Once
        // waitedOnApex is set, the force may pass 0 and the text falls without a second stop.
        if (label.curApexWait > 0)
        {
            label.waitedOnApex = Game.DecrementTimer(ref label.curApexWait, dt);
            label.force = before;
            dy = Math.Max(0, dy);
        }
        else if (before > 0 && label.force <= 0 && label.apexWaitTime > 0 && !label.waitedOnApex)
        {
            // The force has just crossed 0: from 0.05, with a forceSpeed of 1 and a dt of 0.1, it
            // would be -0.05. It goes back to 0.05 and the hang begins.
            label.force = before;
            label.curApexWait = label.apexWaitTime;
        }
        label.Transform.Position += new Vector3(dx, dy, 0);
    }

    static void Fade(FXLabel label, float dt)
    {
        if (label.curFadeWait > 0)
        {
            label.curFadeWait -= dt;
            return;
        }
        label.curAlpha -= label.fadeSpeed * dt;
        // The colour is built from the style each time, so the alpha isn't multiplied up. curAlpha
        // may sink below 0, hence the limit.
        if (Game.Def.CurrentUIStyle.GetDamageStyle(label.style) is { } style)
            label.Label.Color = style.fontColor.WithAlpha(Math.Max(0, label.curAlpha));
    }
}

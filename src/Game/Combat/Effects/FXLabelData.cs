/*
 * Holds the motion settings for one kind of flying text and copies them onto a label. FXManager
 * must revive the label first, because the waits are added to the lifetime set there.
 */
namespace Emberway;

/// <summary>How a kind of flying text moves.</summary>
public class FXLabelData
{
    public float startWait;
    public float fadeWait;
    public float fadeSpeed = 1;
    public float forceSpeed = 1;
    public float startForce;
    public float apexWaitTime;
    public Vector2 velocity = new(0, 1);

    public void SetValuesOnLabel(FXManager.FXLabel label, FXManager.FXLabelType type, UIInGameLabelType style)
    {
        (label.curWait, label.curFadeWait, label.curApexWait) = (startWait, fadeWait, 0);
        (label.force, label.forceSpeed, label.fadeSpeed) = (startForce, forceSpeed, fadeSpeed);
        (label.apexWaitTime, label.waitedOnApex) = (apexWaitTime, false);
        (label.Velocity, label.style, label.type, label.curAlpha) = (velocity, style, type, 1);
        FXManager.SetLabelStyle(label.Label, style);
        // The waits extend the label's basic lifetime of 1 so that they don't use it up: waits of
        // 0.5, 0.2 and 0.3 make 2 in all.
        label.LifeTime += apexWaitTime + startWait + fadeWait;
    }
}

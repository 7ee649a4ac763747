namespace Emberway;

/// <summary>A small window that pauses the run while it is shown.</summary>
public abstract class CmpRunHold(string templateName) : OrvCmp
{
    protected UISprite BGDim_UISprite = null!;
    protected Transform Window_T = null!;
    IDisposable? pause;

    public bool showing;

    protected void ShowWindow()
    {
        showing = true;
        Window_T.SetActive(false);
        gameObject.SetActive(true);
        Game.JuicyShow(Window_T, true);
        pause ??= Game.Pause(templateName);
    }

    public void Hide()
    {
        showing = false;
        gameObject.SetActive(false);
        pause?.Dispose();
        pause = null;
    }

    public override void Destroy()
    {
        base.Destroy();
        Hide();
        ObjectPooling.Despawn(this, templateName);
    }
}

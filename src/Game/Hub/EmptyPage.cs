namespace Emberway;

/// <summary>A sub-screen that only shows the content of its template.</summary>
public abstract class EmptyPage : UIBase
{
    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (BackPressed())
            Close();
    }
}

namespace Emberway;

/// <summary>A sub-screen that shows only what its template holds.</summary>
public abstract class EmptyPage : UIBase
{
    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (BackPressed())
            Close();
    }
}

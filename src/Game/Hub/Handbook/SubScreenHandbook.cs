namespace Emberway;

/// <summary>Opens the handbook over the hub.</summary>
public sealed class SubScreenHandbook : HubPage
{
    InnerScreenBook InnerScreenBook_InnerScreenBook = null!;

    public override void Init()
    {
        base.Init();
        InnerScreenBook_InnerScreenBook.Init();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        InnerScreenBook_InnerScreenBook.Tick(dt);
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        InnerScreenBook_InnerScreenBook.LocalizationChanged(newLanguage);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        InnerScreenBook_InnerScreenBook.Cleanup();
    }
}

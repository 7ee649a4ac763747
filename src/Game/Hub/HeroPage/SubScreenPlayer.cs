namespace Emberway;

/// <summary>Contains an own page about the hero, which only the developer's screen opens.</summary>
public sealed class SubScreenPlayer : HubPage
{
    InnerScreenPlayer InnerScreenPlayer_InnerScreenPlayer = null!;

    public override void Init()
    {
        base.Init();
        InnerScreenPlayer_InnerScreenPlayer.Init();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        InnerScreenPlayer_InnerScreenPlayer.Tick(dt);
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        InnerScreenPlayer_InnerScreenPlayer.LocalizationChanged(newLanguage);
    }
}

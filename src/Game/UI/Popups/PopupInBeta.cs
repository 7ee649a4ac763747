namespace Emberway;

/// <summary>Says that a feature isn't finished yet. The texts are in the template.</summary>
public sealed class PopupInBeta : UIWindow
{
    OrvButton Ok_OrvButton = null!;

    protected override void OnMade() => Ok_OrvButton.Subscribe(Close, SoundFXType.None);

    protected override OrvButton? OnlyButton => Ok_OrvButton;

    protected override IEnumerator TransInCR() => BulgeInCR();

    protected override IEnumerator TransOutCR() => FadeAwayCR();
}

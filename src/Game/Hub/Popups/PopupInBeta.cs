namespace Emberway;

/// <summary>Says that something isn't finished yet. Its words are those of its template.</summary>
public sealed class PopupInBeta : UIWindow
{
    OrvButton Ok_OrvButton = null!;

    protected override void OnMade() => Ok_OrvButton.Subscribe(Close, SoundFXType.None);

    protected override IEnumerator TransInCR() => BulgeInCR();

    protected override IEnumerator TransOutCR() => FadeAwayCR();
}

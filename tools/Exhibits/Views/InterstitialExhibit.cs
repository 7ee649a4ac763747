namespace Emberway;

public sealed class InterstitialExhibit : WidgetExhibit
{
    protected override string Name => "interstitial";

    protected override void Fill() => CmpInterstitial.Spawn(Board)!.Show();
}

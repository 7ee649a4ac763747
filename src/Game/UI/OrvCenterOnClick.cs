namespace Emberway;

/// <summary>Centres its object in the surrounding list when it is clicked.</summary>
public sealed class OrvCenterOnClick : Component, IUIEvents
{
    const float SpringStrength = 6;

    public void OnClick()
    {
        if (Object.GetInParents<OrvCenterOnChild>() is { } centring)
        {
            if (centring.Enabled)
                centring.CenterOn(Transform);
            return;
        }
        if (Object.GetInParents<UIPanel>() is not { IsClipped: true } panel)
            return;
        var (place, now, view) = (-panel.Transform.InverseTransformPoint(Transform.Position), panel.Transform.LocalPosition, panel.Object.Get<UIScrollView>());
        UISpringPanel.Begin(
            panel.Object,
            new Vector3(view is { MovesX: false } ? now.X : place.X, view is { MovesY: false } ? now.Y : place.Y, now.Z),
            SpringStrength
        );
    }
}

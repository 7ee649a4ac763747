namespace Emberway;

/// <summary>An ability, and what can be done with it.</summary>
public sealed partial class PopupAbilityDetails : UIBase
{
    /// <summary>The ability that it shows has just been learnt or raised.</summary>
    public void OnUpgraded() => Refreshed();

    partial void Refreshed();
}

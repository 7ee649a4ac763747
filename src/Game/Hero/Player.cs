namespace Emberway;

/// <summary>The hero in the world.</summary>
public sealed partial class Player : Actor
{
    public PlayerState state;

    public event Action? OnNoiseMade;

    public bool InOutpost { get; set; }

    public void MadeNoise() => OnNoiseMade?.Invoke();

    protected override void OnCreate()
    {
        InitializeStatusEffects();
        OnStatusEffectsChanged += _ => RefreshDerivedValues();
    }
}

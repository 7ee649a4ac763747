namespace Emberway;

public sealed partial class ScreenHUD
{
    UISprite DamageGlow_UISprite = null!;
    DamageFlasher damageFlasher = null!;

    /// <summary>No warning of low health over a hero who has fallen.</summary>
    public bool hideDamageFlasher;

    void MakeGlow() => damageFlasher = new DamageFlasher(DamageGlow_UISprite, Game.Def.damageFlasherArgs);

    void TickGlow(float dt)
    {
        if (_player.isCriticalHealth && !hideDamageFlasher)
            damageFlasher.Enable(false, 1, -1);
        else if (damageFlasher.IsOn)
            damageFlasher.FallOff();
        damageFlasher.Tick(dt);
    }
}

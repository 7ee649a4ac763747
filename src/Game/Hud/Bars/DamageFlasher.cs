namespace Emberway;

/// <summary>The glow around the screen while the hero's health is low. After recovery it pulses a few more times.</summary>
public sealed class DamageFlasher(UISprite sprite, DamageFlasherArgs args)
{
    const float Faint = 0.01f;

    float accumTime;
    float prog;
    float amount;
    float time = args.time;
    bool useFalloff;

    public bool IsOn => sprite.Object.ActiveSelf;

    /// <param name="seconds">The duration of a pulse; -1 for the default.</param>
    public void Enable(bool falloff, float strength, float seconds)
    {
        if (falloff)
            accumTime = prog = 0;
        (useFalloff, amount, time) = (falloff, strength, seconds == -1 ? args.time : seconds);
        Tick(0);
        sprite.Object.SetActive(true);
    }

    public void FallOff() => useFalloff = true;

    public void Tick(float dt)
    {
        if (time <= 0)
            return;
        var before = prog;
        accumTime += dt;
        prog = float.Clamp(accumTime / time, 0, 1);
        if (accumTime >= time)
            accumTime -= time;
        sprite.Alpha = args.curve?.Evaluate(prog) ?? 1 - prog;
        if (!useFalloff || before <= 0.5f || prog >= 0.5f)
            return;
        amount *= args.falloffMult;
        if (amount < Faint)
            Disable();
    }

    public void Disable() => sprite.Object.SetActive(false);
}

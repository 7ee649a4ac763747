namespace Emberway;

/// <summary>A force that moves a monster by the same amount each step, or by less and less.</summary>
public struct Force(Vector2 forceVector, Vector2 deccel, float time)
{
    public Vector2 forceVector = forceVector;

    /// <summary>The deceleration per second; 0 keeps the force constant.</summary>
    public Vector2 deccel = deccel;

    public float time = time;

    /// <summary>Reduces the force down to 0; it never reverses.</summary>
    public bool TryApplyDecceleration(float dt)
    {
        if (deccel == Vector2.Zero)
            return false;
        forceVector = new Vector2(Slowed(forceVector.X, deccel.X, dt), Slowed(forceVector.Y, deccel.Y, dt));
        return true;
    }

    static float Slowed(float force, float deccel, float dt)
    {
        force += deccel * dt;
        return deccel < 0 ? MathF.Max(force, 0) : MathF.Min(force, 0);
    }
}

namespace Emberway;

/// <summary>Moves a monster by the same way each step, or by less and less.</summary>
public struct Force(Vector2 forceVector, Vector2 deccel, float time)
{
    public Vector2 forceVector = forceVector;

    /// <summary>A second; 0 keeps the force as it is.</summary>
    public Vector2 deccel = deccel;

    public float time = time;

    /// <summary>It runs out to nothing and never turns round.</summary>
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

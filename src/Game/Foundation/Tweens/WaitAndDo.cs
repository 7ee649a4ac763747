namespace Emberway;

/// <summary>Waits like <see cref="WaitUntil"/>, and calls the action with the duration of each step that counted, including the first.</summary>
public class WaitAndDo(float waitTime, Func<bool>? waitPredicate = null, Action<float>? action = null) : Wait
{
    float timer;
    bool done;

    public override bool Poll(float dt)
    {
        if (done)
            return true;
        if (waitPredicate is null || waitPredicate())
        {
            timer += Game.dt;
            action?.Invoke(Game.dt);
        }
        done = timer >= waitTime - 1e-5f;
        return done;
    }
}

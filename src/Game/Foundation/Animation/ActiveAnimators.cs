namespace Emberway;

/// <summary>The active animators of one type, ticked in one pass.</summary>
sealed class ActiveAnimators<T>(Action<T, float> tick)
    where T : Component
{
    readonly List<T> animators = [];

    public void Add(T animator)
    {
        if (!animators.Contains(animator))
            animators.Add(animator);
    }

    /// <summary>Ticks all animators, and removes those that are inactive or destroyed.</summary>
    public void Tick(float dt)
    {
        for (var i = 0; i < animators.Count; )
        {
            var animator = animators[i];
            if (!animator.Exists() || !animator.Object.ActiveInTree)
            {
                animators.RemoveAt(i);
                continue;
            }
            tick(animator, dt);
            i++;
        }
    }

    public void Clear() => animators.Clear();
}

namespace Emberway;

/// <summary>Stops the hero for a scene, a sign or a portal.</summary>
public sealed partial class Player
{
    const float AsGoodAsStopped = 0.9f;

    /// <summary>0 lets the hero run, 1 stops the hero.</summary>
    float _sceneStoppingForce;
    bool inStopWalkingCR;
    Action? onStopped;

    /// <summary>Stops the hero over that distance, then calls back. Further calls meanwhile get their callbacks too.</summary>
    public void StopWalking(float stopDist, Action? onFullyStopped = null)
    {
        if (stopDist <= 0 || finalVelocity <= 0)
        {
            _sceneStoppingForce = 1;
            finalVelocity = 0;
            onFullyStopped?.Invoke();
            return;
        }
        onStopped += onFullyStopped;
        if (!inStopWalkingCR)
            Routines.Start(StopWalkingCR(stopDist), Object);
    }

    public void ContinueWalking() => _sceneStoppingForce = 0;

    IEnumerator StopWalkingCR(float yStopDist)
    {
        inStopWalkingCR = true;
        var goal = Transform.Position.Y + yStopDist;
        for (var before = _sceneStoppingForce; _sceneStoppingForce < 1; )
        {
            var force = 1 - Math.Clamp((goal - Transform.Position.Y) / yStopDist, 0, 1);
            var stands = force < before || force > 0 && force == before;
            _sceneStoppingForce = stands || force > AsGoodAsStopped ? 1 : force;
            before = force;
            if (_sceneStoppingForce < 1)
                yield return Wait.Until(Game.NotPaused);
        }
        inStopWalkingCR = false;
        var finished = onStopped;
        onStopped = null;
        finished?.Invoke();
    }

    void ResetStop()
    {
        inStopWalkingCR = false;
        onStopped = null;
    }
}

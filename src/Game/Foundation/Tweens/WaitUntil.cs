namespace Emberway;

/// <summary>Waits until that many seconds have passed on steps on which the predicate held.</summary>
public sealed class WaitUntil(float waitTime, Func<bool> waitPredicate) : WaitAndDo(waitTime, waitPredicate);

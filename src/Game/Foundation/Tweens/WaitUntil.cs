namespace Emberway;

/// <summary>Waits for that many seconds, counting only the steps on which the condition is true.</summary>
public sealed class WaitUntil(float waitTime, Func<bool> waitPredicate) : WaitAndDo(waitTime, waitPredicate);

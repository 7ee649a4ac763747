namespace Emberway;

/// <summary>Receives the events of an animation beside it and passes them on.</summary>
public sealed class OrvAnimCallback : Component
{
    public event Action<string>? stringCallback;
    public event Action<int>? intCallback;

    public void CallStringCallback(string s) => stringCallback?.Invoke(s);

    public void CallIntCallback(int i) => intCallback?.Invoke(i);
}

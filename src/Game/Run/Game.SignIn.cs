namespace Emberway;

/// <summary>The player's account with a games service.</summary>
public sealed partial class Game
{
    bool WasLoggingIn;

    public void Login(bool In)
    {
        if (In)
        {
            WasLoggingIn = true;
            OrvSOCIAL.LogIn(null);
            return;
        }
        OrvSOCIAL.LogOut();
        if (PlatformManager.saveData is { } save)
            save.autoLogIn = false;
    }

    /// <summary>New players are signed in by themselves. Only who may find an old game of his in the cloud has to wait for it.</summary>
    static IEnumerable<object?> SignIn(bool again)
    {
        if (!again && !InTutorial)
            yield break;
        instance.Login(true);
        if (InTutorial && OrvCLOUD.Slot is { IsEmpty: false })
            yield return Wait.While(() => OrvSOCIAL.IsLoggingIn);
    }

    /// <summary>Sees the one step on which a sign-in has ended.</summary>
    void TickLogin()
    {
        if (WasLoggingIn && OrvSOCIAL.IsLoggedIn && PlatformManager.saveData is { } save)
            save.autoLogIn = true;
        if (WasLoggingIn && !OrvSOCIAL.IsLoggingIn && UI.activeSubscreen is SubScreenOptions options)
            options.SetLoginStateUI(OrvSOCIAL.LoginState);
        WasLoggingIn = OrvSOCIAL.IsLoggingIn;
    }
}

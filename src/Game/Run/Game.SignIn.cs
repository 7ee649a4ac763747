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

    /// <summary>Sees the one step on which a sign-in has ended.</summary>
    void TickLogin()
    {
        if (WasLoggingIn && OrvSOCIAL.IsLoggedIn && PlatformManager.saveData is { } save)
            save.autoLogIn = true;
        WasLoggingIn = OrvSOCIAL.IsLoggingIn;
    }
}

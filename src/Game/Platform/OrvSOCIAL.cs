namespace Emberway;

/// <summary>The player's account with a games service. A desktop has none: signing in takes a moment and works.</summary>
public static class OrvSOCIAL
{
    const float AnswerTime = 2;

    static Action<Action, float>? runDelayed;
    static Action<bool>? loginCallback;

    public static eOrvSocialLogin LoginState { get; private set; }

    public static bool IsLoggedIn => LoginState == eOrvSocialLogin.LoggedIn;

    public static bool IsLoggedOut => LoginState == eOrvSocialLogin.LoggedOut;

    public static bool IsLoggingIn => LoginState == eOrvSocialLogin.LoggingIn;

    public static void Initialize(Action<Action, float> RunDelayedFN)
    {
        runDelayed = RunDelayedFN;
        LoginState = eOrvSocialLogin.LoggedOut;
    }

    /// <summary>Does nothing while somebody is signed in or about to be.</summary>
    public static void LogIn(Action<bool>? callback)
    {
        if (!IsLoggedOut)
            return;
        if (runDelayed is null)
        {
            callback?.Invoke(false);
            return;
        }
        LoginState = eOrvSocialLogin.LoggingIn;
        loginCallback = callback;
        runDelayed(() => HandleAuthentication(true), AnswerTime);
    }

    public static void LogOut()
    {
        if (IsLoggedIn)
            LoginState = eOrvSocialLogin.LoggedOut;
    }

    static void HandleAuthentication(bool success)
    {
        LoginState = success ? eOrvSocialLogin.LoggedIn : eOrvSocialLogin.LoggedOut;
        var callback = loginCallback;
        loginCallback = null;
        callback?.Invoke(success);
    }

    [StaticReset]
    public static void Reset()
    {
        runDelayed = null;
        loginCallback = null;
        LoginState = eOrvSocialLogin.LoggedOut;
    }
}

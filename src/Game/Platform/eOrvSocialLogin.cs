namespace Emberway;

public enum eOrvSocialLogin
{
    LoggedOut = 0,
    LoggingIn = 1,
    LoggedIn = 2,
}

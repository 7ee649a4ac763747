/*
 * Keeps the login state and the cached name and id of the player, and takes reports of
 * achievements and scores. Initialize must supply the delay function before LogIn can succeed;
 * LogIn then moves the state from LoggedOut to LoggingIn, and the delayed HandleAuthentication
 * moves it to LoggedIn and calls the stored callback. Achievement reports need that state and a
 * loaded save, whereas scores go to Leaderboards without a login. Reset drops the delay function,
 * so Initialize is needed again.
 */
namespace Emberway;

/// <summary>
/// The player's account with a games service. A desktop has none: signing in always succeeds after a moment, the name comes from the profile, and
/// reports are stored in the save.
/// </summary>
public static class OrvSOCIAL
{
    const float AnswerTime = 2;
    const float Done = 100;

    /// <summary>The name of a profile that has no name yet.</summary>
    const string Nameless = "Uninitialized";

    static Action<Action, float>? runDelayed;
    static Action<bool>? loginCallback;

    public static eOrvSocialLogin LoginState { get; private set; }

    public static string CachedUserName { get; private set; } = "";

    public static string CachedUserId { get; private set; } = "";

    public static bool IsLoggedIn => LoginState == eOrvSocialLogin.LoggedIn;

    public static bool IsLoggedOut => LoginState == eOrvSocialLogin.LoggedOut;

    public static bool IsLoggingIn => LoginState == eOrvSocialLogin.LoggingIn;

    public static void Initialize(Action<Action, float> RunDelayedFN)
    {
        runDelayed = RunDelayedFN;
        LoginState = eOrvSocialLogin.LoggedOut;
    }

    /// <summary>Does nothing when the player is signed in already or signing in.</summary>
    public static void LogIn(Action<bool>? callback)
    {
        if (!IsLoggedOut)
            return;
        // Without a delay function the answer is an immediate false and the state stays LoggedOut,
        // so a later try is possible.
        if (runDelayed is null)
        {
            callback?.Invoke(false);
            return;
        }
        // Set before the delay starts, so a second call meanwhile returns at the first test and
        // can't replace the stored callback.
        LoginState = eOrvSocialLogin.LoggingIn;
        loginCallback = callback;
        runDelayed(() => HandleAuthentication(true), AnswerTime);
    }

    /// <summary>
    /// A login in progress isn't cancelled: during LoggingIn this changes nothing, and the delayed
    /// answer still signs the player in.
    /// </summary>
    public static void LogOut()
    {
        if (IsLoggedIn)
            LoginState = eOrvSocialLogin.LoggedOut;
    }

    static bool IsInvalid(string? text) => string.IsNullOrEmpty(text) || text.Equals(Nameless, StringComparison.OrdinalIgnoreCase);

    public static string GetUserName() => CachedUserName = Known(CachedUserName, PlayerManager.displayData.name, "name");

    public static string GetUserId() => CachedUserId = Known(CachedUserId, PlatformManager.GetPlayerCode(), "id");

    /// <summary>
    /// Prefers the cached text to the one asked for. If neither is valid, the empty result is
    /// cached but counts as invalid, so the next call asks again; a valid text stays until Reset.
    /// </summary>
    static string Known(string cached, string? asked, string what)
    {
        if (!IsInvalid(cached))
            return cached;
        if (!IsInvalid(asked))
            return asked!;
        Tell($"Player has no valid {what}");
        return "";
    }

    static void Tell(string text) => Log.Info($"[OrvSOCIAL] {text}");

    /// <param name="Value">In percent. Progress never decreases.</param>
    public static void ReportAchievementProgress(string AchievementId, float Value, Action<bool>? callback)
    {
        if (!IsLoggedIn || AchievementId == "" || PlatformManager.saveData is not { } save)
        {
            Tell($"ReportAchievementProgress: {(IsLoggedIn ? "Invalid achievement id" : "Not Authenticated")}");
            callback?.Invoke(false);
            return;
        }
        var reports = save.playerData.localServer.achievementReports;
        // An id without a report counts as 0. With 40 stored, a report of 25 leaves 40, and
        // UnlockAchievement raises it to 100.
        reports[AchievementId] = MathF.Max(Value, reports.GetValueOrDefault(AchievementId));
        Tell($"ReportAchievementProgress: Success: {true}");
        callback?.Invoke(true);
    }

    public static void UnlockAchievement(string AchievementId, Action<bool>? callback) => ReportAchievementProgress(AchievementId, Done, callback);

    /// <param name="LeaderboardId">The name of a <see cref="LeaderboardType"/>.</param>
    public static void SubmitLeaderboardScore(int Score, string LeaderboardId, Action<bool>? callback)
    {
        if (LeaderboardId == "")
            return;
        // An id that can't be parsed posts nothing and answers false.
        var known = Enum.TryParse<LeaderboardType>(LeaderboardId, out var type);
        if (known)
            Leaderboards.Post(type, -1, Score);
        Tell($"SubmitLeaderboardScore: Success: {known}");
        callback?.Invoke(known);
    }

    public static void ShowLeaderboardUI(string LeaderboardId)
    {
        if (Enum.TryParse<LeaderboardType>(LeaderboardId, out var type))
            UI.ShowLeaderboardPopup(type, -1, LeaderboardTimeframe.Overall);
    }

    public static void ShowAchievementsUI()
    {
        Tell(IsLoggedIn ? "Showing achievements" : "Not Authenticated. Cannot show achievements UI");
        if (IsLoggedIn)
            UI.SubScreenRequests.Enqueue(new HandbookRequest(HandbookTab.Achievements));
    }

    static void HandleAuthentication(bool success)
    {
        LoginState = success ? eOrvSocialLogin.LoggedIn : eOrvSocialLogin.LoggedOut;
        // Taken out of the field before the call, so a callback that logs out and in again can
        // store its own without losing it.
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
        (CachedUserName, CachedUserId) = ("", "");
    }
}

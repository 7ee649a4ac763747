namespace Emberway;

/// <summary>Signing in and the save in the cloud. Both are disabled during a run.</summary>
public sealed partial class SubScreenOptions
{
    UILabel SignInStatusLbl_UILabel = null!;
    OrvButton SignInButton_OrvButton = null!;
    OrvLabel SignInLabel_OrvLabel = null!;
    OrvUIAnim SignInSpinner_OrvUIAnim = null!;
    OrvButton CloudButton_OrvButton = null!;

    void WireAccount()
    {
        SignInButton_OrvButton.Subscribe(ClickedLoginButton);
        CloudButton_OrvButton.Subscribe(ClickedCloudButton);
    }

    public void SetLoginStateUI(eOrvSocialLogin login)
    {
        var waiting = login == eOrvSocialLogin.LoggingIn;
        SignInSpinner_OrvUIAnim.Show(waiting ? UIAnimationType.Spinner : UIAnimationType.NONE);
        SignInLabel_OrvLabel.label.Text = Game.TEXT(login == eOrvSocialLogin.LoggedIn ? "ui_sign_out" : "ui_sign_in");
        SignInStatusLbl_UILabel.Text = Game.TEXT(
            login switch
            {
                eOrvSocialLogin.LoggedIn => "ui_signed_into_games_service",
                eOrvSocialLogin.LoggingIn => "ui_signing_in_games_service",
                _ => "ui_signed_out_games_service",
            }
        );
        var free = InHub && !waiting;
        SignInButton_OrvButton.EnableButton(free);
        SignInLabel_OrvLabel.Stroke = free ? UILabelStrokeType.Brown : UILabelStrokeType.Gray;
        CloudButton_OrvButton.EnableButton(InHub && OrvCLOUD.CanSaveToCloud());
    }

    void ClickedLoginButton()
    {
        Game.instance.Login(!OrvSOCIAL.IsLoggedIn);
        SetLoginStateUI(OrvSOCIAL.LoginState);
    }

    void ClickedCloudButton()
    {
        CloudButton_OrvButton.EnableButton(false);
        OrvCLOUD.LoadData(HandleCloudData);
    }

    /// <summary>Ignores a reply that arrives after the screen was closed, perhaps during a run.</summary>
    void HandleCloudData(byte[]? bytes)
    {
        if (state != State.Active || !InHub)
            return;
        if (Game.LoadDataFromCloud(bytes) is { } copy)
            Game.LoadCloudPrompt(copy);
        else
            UI.Tell("ui_common_syncdata", "ui_cloudsync_failed_body");
        SetLoginStateUI(OrvSOCIAL.LoginState);
    }
}

/*
 * Drives the letter list and the viewer for the open letter. SetContent builds the rows from
 * Mailbox.Letters, a click on a row goes through CheckMessage to SetAction, and the collect button
 * runs LootAction, whose reply or failure ends in RewardsRetrieved. Rows and viewer share the same
 * MailInstance objects, so a changed flag shows up only after the matching refresh call. The owner
 * has to set host before rewards are collected, and calls Cleanup when it closes.
 */
namespace Emberway;

/// <summary>
/// The list of the player's letters, and the open letter with its rewards. The mailbox and the handbook each have a reader, from the template
/// UI/Parts/MailReader, and both show the same letters.
/// </summary>
public sealed class MailReader : Component
{
    readonly List<CmpMailItem> mailItems = [];
    MailInstance? selectedMessage;
    /// <summary>
    /// Counted from the rows in SetContent and lowered by CheckMessage as letters are opened.
    /// </summary>
    int newCount;

    UILabel NewMessagesAmountLabel_UILabel = null!;
    UIGrid MailListingGrid_UIGrid = null!;
    UIScrollView MailListingScroll_UIScrollView = null!;
    Transform NoMail_T = null!;
    Transform Viewer_T = null!;
    UILabel MessageTitleLabel_UILabel = null!;
    UITextList MessageBody_UITextList = null!;
    Transform ActionSection_T = null!;
    Transform LeftChest_T = null!;
    Transform RightChest_T = null!;
    Transform ActionsGrid_T = null!;
    UIGrid ActionsGrid_UIGrid = null!;
    UILabel ActionDescriptionLabel_UILabel = null!;
    UILabel Action1Label_UILabel = null!;
    OrvLabel Action1Label_OrvLabel = null!;
    UILabel Action2Label_UILabel = null!;
    OrvButton Action1Button_OrvButton = null!;
    OrvButton Action2Button_OrvButton = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;
    OrvButton NewsIcon_OrvButton = null!;
    Transform StatusNotification_T = null!;
    UILabel RetentionWarningLabel_UILabel = null!;

    /// <summary>The view to open again after the player has sorted gear that didn't fit into the inventory.</summary>
    public UISubType host;

    protected override void OnCreate()
    {
        // The UI fields start as null, so Bind has to run before the first Subscribe.
        UIComponents.Bind(this, Object);
        NewsIcon_OrvButton.Subscribe(ShowNews);
    }

    void ShowNews()
    {
        UI.ShowPopup(UISubType.PopupNews);
        // Marks all available news as seen at once, which is why the notification can be hidden
        // without another check.
        Game.localDataInstance.MarkNewsItemsSeen(DefManager.GetSortedAvailableNews().Select(news => news.id));
        StatusNotification_T.SetActive(false);
    }

    /// <summary>Lists the letters again and closes the open one.</summary>
    public void SetContent()
    {
        // Removes the rows of an earlier fill; without this, a second call would list the letters
        // twice.
        Cleanup();
        Mailbox.Open();
        foreach (var letter in Mailbox.Letters)
        {
            var row = CmpMailItem.Spawn(MailListingGrid_UIGrid.Transform);
            // A row from the pool may not land at the end of the grid, so its place is set
            // explicitly: 0 for the newest letter, then 1, and so on.
            row.transform.SiblingIndex = mailItems.Count;
            row.SetContent(letter);
            row.BG_OrvButton.clickCallback = () => CheckMessage(letter);
            mailItems.Add(row);
        }
        newCount = mailItems.Count(row => row.mailItem.isNew);
        selectedMessage = null;
        RefreshSelected();
        NoMail_T.SetActive(mailItems.Count == 0);
        MailListingGrid_UIGrid.Reposition();
        MailListingScroll_UIScrollView.ResetPosition();
        RetentionWarningLabel_UILabel.Text = Game.TEXT("ui_mail_retention_warning").Replace("{DAYS}", $"{DefManager.GetMailRetentionDays()}");
        // The && binds first: the mark shows when ScreenGame asks for it, or when there is new
        // news and also at least one post.
        StatusNotification_T.SetActive(ScreenGame.ShowNewsNotif() || DefManager.NewNews() && PopupNews.Posts().Count > 0);
    }

    void RefreshSelected()
    {
        // With no letter selected, no row matches, so all frames are hidden.
        foreach (var row in mailItems)
            row.MailSelectedFG_T.SetActive(row.mailItem == selectedMessage);
        NewMessagesAmountLabel_UILabel.Text = $"{newCount}";
        Viewer_T.SetActive(selectedMessage is not null);
    }

    /// <summary>Opens a letter.</summary>
    public void CheckMessage(MailInstance message)
    {
        if (message.isNew)
        {
            message.isNew = false;
            mailItems.Find(row => row.mailItem == message)?.SetIsNew();
            // Compares the value from before the decrement, so the check runs only when the last
            // unread letter is opened: going from 3 to 2 does nothing, from 1 to 0 it does.
            if (newCount-- == 1)
                ScreenGame.instance.OrNone()?.CheckForNewNotifications();
        }
        selectedMessage = message;
        RefreshSelected();
        MessageTitleLabel_UILabel.Text = message.Subject;
        MessageBody_UITextList.Clear();
        MessageBody_UITextList.Add(message.Body);
        SetAction(message);
        // A letter reopened while its request is still running gets its spinner back instead of
        // the buttons.
        ShowActionSpinner(message.makingServerRequest);
    }

    /// <summary>
    /// Whether the template has rewards decides what is laid out, and HasAction decides whether it
    /// can be used. Collecting changes only the latter, so the whole section disappears afterwards.
    /// </summary>
    void SetAction(MailInstance message)
    {
        var show = message.HasAction;
        ActionSection_T.SetActive(show);
        var invited = message.mailType == MailType.GuildInvite;
        var carries = message.MailDef is { rewards.Length: > 0 };
        LeftChest_T.SetActive(carries);
        RightChest_T.SetActive(carries);
        Action1Button_OrvButton.Object.SetActive(invited || carries);
        Action2Button_OrvButton.Object.SetActive(invited);
        Action1Button_OrvButton.EnableButton(!invited && show);
        Action2Button_OrvButton.EnableButton(false);
        Action1Label_OrvLabel.Stroke = invited ? UILabelStrokeType.Gray : UILabelStrokeType.DarkGreen;
        Action1Label_UILabel.Text =
            invited ? Game.TEXT("ui_common_accept")
            : carries ? Game.TEXT("ui_common_collect")
            : "";
        Action2Label_UILabel.Text = invited ? Game.TEXT("ui_common_decline") : "";
        ActionDescriptionLabel_UILabel.Text = Game.TEXT(invited ? "ui_mail_invite_ready" : "ui_mail_loot_ready");
        // LootAction is attached only while there are rewards left to collect.
        Action1Button_OrvButton.Subscribe(!invited && carries && show ? LootAction : null, SoundFXType.UiClickPositive);
        ActionsGrid_UIGrid.Reposition();
    }

    /// <summary>
    /// Buttons and spinner take each other's place, so the button can't be pressed again during a
    /// request.
    /// </summary>
    void ShowActionSpinner(bool show)
    {
        ActionsGrid_T.SetActive(!show);
        if (show)
            UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        else
            UIComponents.HideSpinner(Spinner_OrvUIAnim);
    }

    /// <summary>
    /// Looks at all listed letters, so one running request also holds back collecting from any
    /// other letter.
    /// </summary>
    bool IsMakingServerRequest() => mailItems.Exists(row => row.mailItem.makingServerRequest);

    void LootAction()
    {
        // The letter is kept in a local variable, because the player may open another one before
        // the reply arrives.
        if (selectedMessage is not { } message || IsMakingServerRequest())
            return;
        message.makingServerRequest = true;
        ShowActionSpinner(true);
        ServerManager.SendRequest(
            new RetrieveMailRewardsRequest { function = "MailService.RetrieveReward", mailId = message.id },
            json => RewardsRetrieved(message, ServerManager.GetResponseOfType(json, out RetrieveMailRewardsResponse reply) && reply.success ? reply : null),
            _ => RewardsRetrieved(message, null)
        );
    }

    /// <summary>The rewards have been granted already. When the request failed, the letter keeps them and the player can try again.</summary>
    void RewardsRetrieved(MailInstance message, RetrieveMailRewardsResponse? reply)
    {
        // Cleared on success and failure alike; a flag left standing would make LootAction return
        // early for all listed letters.
        message.makingServerRequest = false;
        // If another letter is open by now, its buttons and spinner must not be touched.
        if (selectedMessage == message)
        {
            ShowActionSpinner(false);
            SetAction(message);
        }
        if (reply is null)
        {
            UI.Tell("ui_request_failed_title", "ui_request_failed_body");
            return;
        }
        mailItems.Find(row => row.mailItem == message)?.CheckAction();
        // The way back to host is passed only when some gear is pending; otherwise nothing is
        // opened after the rewards.
        Game.HandleRewards(reply.rewardData, rewardSequenceFinished: reply.rewardData?.pendingGear is { Length: > 0 } ? () => UI.ShowSubScreen(host) : null);
    }

    /// <summary>
    /// A running request is not cancelled. Its reply then finds neither a selection nor a row, but
    /// still passes the rewards to Game.HandleRewards.
    /// </summary>
    public void Cleanup()
    {
        UIComponents.CleanupOrvCmpList(mailItems);
        selectedMessage = null;
    }
}

/*
 * Fills one row of the letter list from a MailInstance. MailReader spawns the row, calls
 * SetContent and attaches the click handler; later it calls SetIsNew or CheckAction to refresh
 * just the marks that a change affects. Destroy gives the row back to the pool.
 */
namespace Emberway;

/// <summary>A letter in the list, with its age, and marks for unread letters and uncollected rewards.</summary>
public sealed class CmpMailItem : OrvCmp
{
    /// <summary>
    /// Names both the template and the pool, so Spawn and Destroy have to use the same value.
    /// </summary>
    public const string cmpName = "CmpMailItem";

    UILabel SubjectLabel_UILabel = null!;
    OrvLabel SubjectLabel_OrvLabel = null!;
    UILabel TimeSentLabel_UILabel = null!;
    Transform NotificationIcon_T = null!;
    Transform ItemIncluded_T = null!;
    UISprite ItemIncluded_UISprite = null!;
    Transform ItemCollectBG_T = null!;

    public OrvButton BG_OrvButton = null!;

    /// <summary>The frame of the open letter; the owner of the list shows it.</summary>
    public Transform MailSelectedFG_T = null!;

    public MailInstance mailItem = null!;

    public static CmpMailItem Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpMailItem>(cmpName, parent)!;

    public void SetContent(MailInstance cmpMailItem)
    {
        mailItem = cmpMailItem;
        SubjectLabel_UILabel.Text = mailItem.Subject;
        // Worked out once per fill; the age doesn't advance while the list stays open.
        TimeSentLabel_UILabel.Text = TimeSpan.FromSeconds(ServerManager.CurrentUnixTime - mailItem.createdAtUnixTimestamp).LocalizedFormattedSpan();
        CheckAction();
        SubjectLabel_OrvLabel.SetColorAndStroke(mailItem.SubjectLabelColor, mailItem.SubjectStrokeColor);
        SetIsNew();
    }

    public void CheckAction()
    {
        ItemIncluded_T.SetActive(mailItem.HasAction);
        ItemCollectBG_T.SetActive(mailItem.HasAction);
        ItemIncluded_UISprite.Sprite = mailItem.ItemIcon;
    }

    public void SetIsNew() => NotificationIcon_T.SetActive(mailItem.isNew);

    public override void Destroy()
    {
        base.Destroy();
        // The handler holds on to the old letter, and a row reused from the pool would open that
        // one.
        BG_OrvButton.clickCallback = null;
        ObjectPooling.Despawn(this, cmpName);
    }
}

namespace Emberway;

/// <summary>The same letters as in the mailbox.</summary>
public sealed partial class InnerScreenBook
{
    MailReader Reader_MailReader = null!;
}

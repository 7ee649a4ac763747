/*
 * Gives a MailReader a window of its own and leaves the letters to it: SetContent fills the reader
 * each time, and Cleanup empties it together with the window.
 */
namespace Emberway;

/// <summary>The player's mailbox, in a window of its own.</summary>
public sealed class SubScreenMailbox : UIWindow
{
    MailReader Reader_MailReader = null!;
    OrvButton Close_OrvButton = null!;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
        // Set when the window is made, before a letter can be opened, so that the way back after
        // sorting gear leads here.
        Reader_MailReader.host = UISubType.SubScreenMailbox;
    }

    public override void SetContent(UIRequest request) => Reader_MailReader.SetContent();

    protected override void OpenSound() => Audio.PlaySound(SoundFXType.UiSwipeVertical);

    protected override void CloseSound() => Audio.PlaySound(SoundFXType.UiSwipeVertical);

    public override void Cleanup()
    {
        base.Cleanup();
        Reader_MailReader.Cleanup();
    }
}

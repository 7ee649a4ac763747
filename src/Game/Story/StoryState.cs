namespace Emberway;

/// <summary>Everything that is told and taught, back at its beginning.</summary>
public static class StoryState
{
    public static void Reset()
    {
        DialogueTreeManager.Reset();
        PopupDialog.Forget();
        PopupTip.instance = null;
        AutoModeDef.currentDialogContinueTime = 0;
        Game.ForgetStory();
    }
}

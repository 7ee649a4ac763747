namespace Emberway;

/// <summary>What the screen says when the game can't start.</summary>
public sealed partial class ScreenLoad
{
    Transform Fault_T = null!;
    UILabel FaultText_UILabel = null!;

    public void ShowFault(Exception fault)
    {
        ContentContainer_T.Object.SetActive(false);
        LanguageSelectorContainer_T.Object.SetActive(false);
        Fault_T.Object.SetActive(true);
        FaultText_UILabel.Text = fault switch
        {
            ContentException => $"{Game.TEXT("ui_load_fault_body")}\n{fault.Message}",
            IOException or UnauthorizedAccessException => $"{Game.TEXT("ui_load_locked_body")}\n{fault.Message}",
            _ => $"{fault.GetType().Name}: {fault.Message}",
        };
    }
}

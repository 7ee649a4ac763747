namespace Emberway;

/// <summary>The way to what is played beside the road.</summary>
public sealed partial class InnerScreenBattle
{
    Transform GamesButton_T = null!;
    OrvButton GamesButton_OrvButton = null!;
    Transform GamesNotif_T = null!;

    void BindGames() => GamesButton_OrvButton.Subscribe(() => UI.ShowSubScreen(UISubType.SubScreenMain_V3), SoundFXType.UiClickPositive);

    void ShowGames()
    {
        GamesButton_T.SetActive(SubScreenMain_V3.IsOpen);
        GamesNotif_T.SetActive(SubScreenMain_V3.HasNews);
    }
}

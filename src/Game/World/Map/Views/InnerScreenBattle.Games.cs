namespace Emberway;

/// <summary>The buttons for the town and the minigames.</summary>
public sealed partial class InnerScreenBattle
{
    Transform GamesButton_T = null!;
    OrvButton GamesButton_OrvButton = null!;
    Transform GamesNotif_T = null!;

    Transform TownButton_T = null!;
    OrvButton TownButton_OrvButton = null!;
    Transform TownNotif_T = null!;

    void BindGames()
    {
        GamesButton_OrvButton.Subscribe(() => UI.ShowSubScreen(UISubType.SubScreenMain_V3), SoundFXType.UiClickPositive);
        TownButton_OrvButton.Subscribe(ScreenTownView.Enter, SoundFXType.UiClickPositive);
    }

    void ShowGames()
    {
        GamesButton_T.SetActive(SubScreenMain_V3.IsOpen);
        GamesNotif_T.SetActive(SubScreenMain_V3.HasNews);
        TownButton_T.SetActive(PlayerManager.IsVellTownUnlocked());
        TownNotif_T.SetActive(PlayerManager.npcStateData.GetNewVellTownResidents().Length > 0);
    }
}

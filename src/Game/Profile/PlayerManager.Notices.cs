namespace Emberway;

public static partial class PlayerManager
{
    static bool _showingNotInGuildPopup;

    /// <summary>Tells the player once, however many requests the guild's service refuses.</summary>
    public static void HandleNotInGuild()
    {
        if (_showingNotInGuildPopup)
            return;
        _showingNotInGuildPopup = true;
        UI.Tell("ui_no_longer_in_guild_title", "ui_no_longer_in_guild_body", () => _showingNotInGuildPopup = false);
    }

    /// <summary>The fanfare, and then its music.</summary>
    /// <param name="playOtherMusicTime">Seconds after which other music follows; 0 for none.</param>
    public static IEnumerator VictoryFanfareCR(float playOtherMusicTime, MusicType otherMusic)
    {
        yield return Wait.Seconds(Audio.PlaySound(SoundFXType.BattleVictoryFanfare));
        Audio.PlayMusic(MusicType.VictoryFanfare, crossFade: false);
        if (playOtherMusicTime > 0)
            Game.DelayedFunction(() => Audio.PlayMusic(otherMusic), playOtherMusicTime);
    }
}

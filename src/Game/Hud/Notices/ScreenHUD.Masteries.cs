namespace Emberway;

/// <summary>Banners for what the player has beaten for the first time.</summary>
public sealed partial class ScreenHUD
{
    const float BannerTime = 3;

    MonsterMastery? heardMastery;

    /// <summary>A profile that was loaded anew counts anew.</summary>
    void HearMastery()
    {
        if (heardMastery == PlayerManager.monsterMastery)
            return;
        heardMastery = PlayerManager.monsterMastery;
        heardMastery.OnFirstMonsterKill += monster => TellMastery(Game.TEXT("ui_common_firstkill"), monster.Name);
        heardMastery.OnEliteKill += monster => TellMastery(Game.TEXT("ui_common_elitekill"), $"{Game.TEXT("ui_common_elite")} {monster.Name}");
        heardMastery.OnCompletedMastery += TellMastery;
    }

    void TellPerk(PlayerPerkDef perk) => QueueEvent(Game.TEXT("ui_player_perk_unlocked"), perk.LocalizedName, UIAnimationType.PlayerPerkIcon, BannerTime);

    void TellMastery(string title, string body) => QueueEvent(title, body, UIAnimationType.MonsterMasteryScore, BannerTime);
}

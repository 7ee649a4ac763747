namespace Emberway;

/// <summary>How it holds the hero up. He works out the most of it himself and keeps his notes here.</summary>
public sealed partial class Monster
{
    public bool engageMentZoneActive;
    public bool applyingPlayerSlow;
    public float currentNormalSlow;
    public float currentTickSlow;
    public float currentMaxSlow;
    public float currentEngagementSlow;

    void UpdateEngageZone(float dt)
    {
        if (!monsterDef.useEngagementZone || !engageMentZoneActive)
            return;
        if (targetPlayer.Exists() && targetPlayer.HeadPos.Y >= EngageZoneY)
            currentEngagementSlow += monsterDef.engageZoneSlowdown * dt;
        else
            currentEngagementSlow = 0;
    }
}

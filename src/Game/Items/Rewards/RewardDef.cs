namespace Emberway;

/// <summary>One gift, wherever it comes from: a kind, what exactly, and how much of it.</summary>
public partial class RewardDef
{
    public RewardType rewardType;
    public int defId;
    public int amount;
    public bool isExlusive;

    public RewardDef Clone() => (RewardDef)MemberwiseClone();

    public void Initialize()
    {
    }
}

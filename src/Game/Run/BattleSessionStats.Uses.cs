namespace Emberway;

/// <summary>How often each slot was used.</summary>
public sealed partial class BattleSessionStats
{
    public void CountAbility(int slot)
    {
        switch (slot)
        {
            case 0: ability1UseCount++; break;
            case 1: ability2UseCount++; break;
            case 2: ability3UseCount++; break;
            case 3: ability4UseCount++; break;
        }
    }

    public void CountItem(int slot)
    {
        switch (slot)
        {
            case 0: item1UseCount++; break;
            case 1: item2UseCount++; break;
            case 2: item3UseCount++; break;
            case 3: item4UseCount++; break;
        }
    }
}

using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The bonuses of emberprints. Looping bonuses are given once and last for the whole run.</summary>
public class EmberprintBonusDefs : BaseDataFile
{
    /// <summary>The chance in percent.</summary>
    public float twoBonusChance = 40;

    public List<EmberBonusDef> emberBonuses = [];
    public List<EmberBonusDef> loopingBonuses = [];
    public List<EmberBonusDef> dragonBonuses = [];

    /// <summary>While set, emberprints with looping bonuses offer nothing.</summary>
    public bool renewedEmberprint;

    [JsonIgnore]
    public readonly List<EmberBonusDef> permanentBonuses = [];

    List<EmberBonusDef> Left(EmberBonusType type) =>
        type switch
        {
            EmberBonusType.Loop => loopingBonuses,
            EmberBonusType.Dragon => dragonBonuses,
            _ => emberBonuses,
        }
            is var bonuses
            ? bonuses.FindAll(bonus => !bonus.disabled && !permanentBonuses.Contains(bonus))
            : [];

    public int GetBonusesLeft(EmberBonusType type) => Left(type).Count;

    /// <summary>Selects random bonuses by weight, each at most once.</summary>
    public List<EmberBonusDef> Roll(EmberBonusType type, int count)
    {
        var left = Left(type);
        var rolled = new List<EmberBonusDef>();
        while (rolled.Count < count && left.Count > 0)
        {
            var bonus = left[Utils.Array.Weights([.. left.Select(candidate => candidate.weight)])];
            bonus.isDragonBonus |= type == EmberBonusType.Dragon;
            left.Remove(bonus);
            rolled.Add(bonus);
        }
        return rolled;
    }

    public void ApplyToPlayer(EmberBonusDef bonus)
    {
        if (bonus.isLooping && !permanentBonuses.Contains(bonus))
            permanentBonuses.Add(bonus);
        var effect = bonus.statusEffect.CloneIt();
        effect.infiniteDuration |= bonus.isLooping;
        effect.ApplyToPlayer(Game.player, this);
    }

    /// <summary>An emberprint makes one offer per run; one with looping bonuses only when there is a bonus that the hero doesn't have.</summary>
    public bool CanShowBonuses() =>
        Emberprint.instance.OrNone() is not { } fire
        || !fire.HasOffered
            && (!fire.currentNodeCmp.loopBonusPrint || !renewedEmberprint && GetBonusesLeft(EmberBonusType.Loop) + GetBonusesLeft(EmberBonusType.Dragon) > 0);

    public EmberBonusDef? GetDef(int id) => emberBonuses.Concat(loopingBonuses).Concat(dragonBonuses).FirstOrDefault(bonus => bonus.id == id);

    public int[] GetLoopingBonusIds() => [.. permanentBonuses.Select(bonus => bonus.id)];

    /// <summary>Gives the run's looping bonuses to the hero again after a reset during the run.</summary>
    public void ApplyCurrentLoopingBonuses(IEnumerable<int> ids)
    {
        foreach (var bonus in ids.Select(GetDef).OfType<EmberBonusDef>().Where(bonus => bonus.isLooping).ToList())
            ApplyToPlayer(bonus);
    }

    /// <summary>Removes the bonuses before the next run.</summary>
    public void Cleanup() => permanentBonuses.Clear();
}

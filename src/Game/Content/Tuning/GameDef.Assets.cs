namespace Emberway;

/// <summary>The larger tables of tuning: each a file of its own, read when it is first asked for.</summary>
public sealed partial class GameDef
{
    Curves? _curves;
    SummonSequenceData? _summonSequenceData;
    DamageNumberData? _damageNumberData;
    LuckData? _luckData;
    BattleEffectDefs? _battleEffectDefs;
    GenEffectSpinnerDefs? _genEffectSpinnerDefs;
    ElementTable? _elementTable;

    public Curves curves => LazyLoadDef(ref _curves, "Curves");

    public SummonSequenceData summonSequenceData => LazyLoadDef(ref _summonSequenceData, "SummonSequenceData");

    public DamageNumberData damageNumberData => LazyLoadDef(ref _damageNumberData, "DamageNumberData");

    public LuckData luckData => LazyLoadDef(ref _luckData, "LuckData");

    public BattleEffectDefs battleEffectDefs => LazyLoadDef(ref _battleEffectDefs, "BattleEffectDefs");

    public GenEffectSpinnerDefs genEffectSpinnerDefs => LazyLoadDef(ref _genEffectSpinnerDefs, "GenEffectSpinnerDefs");

    public ElementTable elementTable => LazyLoadDef(ref _elementTable, "ElementTable");
}

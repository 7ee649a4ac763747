/*
 * Gives access to tuning tables through properties that load on demand. Each property hands its
 * private field and an asset path to LazyLoadDef, which returns the field when it is filled and
 * otherwise loads the asset and stores it there. The fields belong to the GameDef instance, so a
 * second instance would fill its own. MapRaidDefs works the same way through LazyLoadAllDefs, but
 * collects a whole folder into a list. Code should go through the properties, since a field stays
 * null until its property has been read.
 */
namespace Emberway;

/// <summary>The larger tables of tuning values: each has its own file, which is read on first use.</summary>
public sealed partial class GameDef
{
    /// <summary>
    /// To add a table, declare a nullable field here and a property below that passes it by ref.
    /// The field's type decides what the asset is loaded as and must derive from OrvData.
    /// </summary>
    UISettings? _uiSettings;
    /// <summary>
    /// The two styles share one type and differ only in their path, so each needs its own field.
    /// </summary>
    UIStyle? styleBitmap;
    UIStyle? styleDynamic;
    Curves? _curves;
    AudioData? _audioData;
    UIAnimations? _uiAnimations;
    AbilityAdjustments? _abilityAdjustments;
    ASTARSettings? _astarSettings;
    MonsterDefs? _monsterDefs;
    EnemyProjectileDefs? _enemyProjectileDefs;
    GenEffectDefs? _genericEffectDefs;
    SummonSequenceData? _summonSequenceData;
    DamageNumberData? _damageNumberData;
    ProjectileDefs? _projectileDefs;
    DropletDefs? _dropletDefs;
    SwitchDefs? _switchDefs;
    SpecialAttackDefs? _specialAttackDefs;
    ComboAttackDefs? _comboAttackDefs;
    AttackChainDefs? _attackChainDefs;
    SuperAbilityDefs? _superAbilityDefs;
    LuckData? _luckData;
    BattleEffectDefs? _battleEffectDefs;
    MonsterMasteryKillDef? _monsterMasteryDef;
    EmberprintDefs? _emberprintDefs;
    MerchantDefs? _merchantDefs;
    TrunkDefs? _trunkDefs;
    UICmpPrefabs? _uiCmpPrefabs;
    GenEffectSpinnerDefs? _genEffectSpinnerDefs;
    BossHelperDefs? _bossHelperDefs;
    GearPerkTimers? _gearPerkTimers;
    CharDefs? _charDefs;
    AreaSignDefs? _areaSignDefs;
    CutSceneData? _cutSceneData;
    RewardingData? _rewardData;
    WarpPortalDefs? _warpPortalDefs;
    VellTownDef? _vellTownDef;
    CreditsData? _creditsData;
    TriggerDefs? _triggerDefs;
    ArcheryDefs? _archeryDefs;
    FishingBehaviorData? _fishingBehavior;
    ChooseChestVisualDefs? _chooseChestVisualDefs;
    GameModeChoiceSignDefs? _gameModeChoiceSignDefs;
    MinecartMadnessDefs? _minecartMadnessDefs;
    LocalNotificationDefs? _localNotificationDefs;
    UIOrvAnimClips? _uiOrvAnimClips;
    MerchantVisualsFile? _merchantVisuals;
    PlayerEffectsDef? _playerEffectsDef;
    ElementTable? _elementTable;
    DialogueTreeData? _dialogueTreeData;
    AutoModeDef? _autoModeDef;
    /// <summary>
    /// Null means that the folder has not been read yet; an empty list means that it was read and
    /// held nothing.
    /// </summary>
    List<MapRaidDef>? _mapRaidDefs;

    /// <summary>
    /// The result is typed as never null, yet a missing asset does come back as null after the
    /// error is logged. The field then stays null, so the next read tries to load and logs again.
    /// </summary>
    public UISettings uiSettings => LazyLoadDef(ref _uiSettings, "UISettings");

    /// <summary>
    /// CurrentUIStyle picks this one unless the language is Chinese, Korean or Japanese.
    /// </summary>
    public UIStyle UIStyleBitmap => LazyLoadDef(ref styleBitmap, "UIStyle_Bitmap");

    /// <summary>
    /// Loaded only when something asks for it, which CurrentUIStyle does for Chinese, Korean and
    /// Japanese. After a change of language both styles stay in their fields.
    /// </summary>
    public UIStyle UIStyleDynamic => LazyLoadDef(ref styleDynamic, "UIStyle_Dynamic");

    public Curves curves => LazyLoadDef(ref _curves, "Curves");

    public AudioData audioData => LazyLoadDef(ref _audioData, "AudioData");

    public UIAnimations uiAnimations => LazyLoadDef(ref _uiAnimations, "UIAnimations");

    public AbilityAdjustments abilityAdjustments => LazyLoadDef(ref _abilityAdjustments, "AbilityAdjustments");

    public ASTARSettings astarSettings => LazyLoadDef(ref _astarSettings, "ASTARSettings");

    /// <summary>
    /// AsyncLoadDefs requests this table early under the same path, so a renamed asset must be
    /// changed in both places. That request doesn't fill the field; the first read here does.
    /// </summary>
    public MonsterDefs MonsterDefs => LazyLoadDef(ref _monsterDefs, "MonsterDefs");

    public EnemyProjectileDefs enemyProjectileDefs => LazyLoadDef(ref _enemyProjectileDefs, "EnemyProjectileDefs");

    /// <summary>
    /// Also requested early by AsyncLoadDefs, which then preloads the table's Template with a count
    /// of 300.
    /// </summary>
    public GenEffectDefs genericEffectDefs => LazyLoadDef(ref _genericEffectDefs, "GenEffectDefs");

    public SummonSequenceData summonSequenceData => LazyLoadDef(ref _summonSequenceData, "SummonSequenceData");

    public DamageNumberData damageNumberData => LazyLoadDef(ref _damageNumberData, "DamageNumberData");

    public ProjectileDefs projectileDefs => LazyLoadDef(ref _projectileDefs, "ProjectileDefs");

    public DropletDefs dropletDefs => LazyLoadDef(ref _dropletDefs, "DropletDefs");

    public SwitchDefs switchDefs => LazyLoadDef(ref _switchDefs, "SwitchDefs");

    public SpecialAttackDefs specialAttackDefs => LazyLoadDef(ref _specialAttackDefs, "SpecialAttackDefs");

    public ComboAttackDefs comboAttackDefs => LazyLoadDef(ref _comboAttackDefs, "ComboAttackDefs");

    public AttackChainDefs attackChainDefs => LazyLoadDef(ref _attackChainDefs, "AttackChainDefs");

    public SuperAbilityDefs superAbilityDefs => LazyLoadDef(ref _superAbilityDefs, "SuperAbilityDefs");

    public LuckData luckData => LazyLoadDef(ref _luckData, "LuckData");

    public BattleEffectDefs battleEffectDefs => LazyLoadDef(ref _battleEffectDefs, "BattleEffectDefs");

    /// <summary>
    /// The path follows the type's name and not the property's: the asset is MonsterMasteryKillDef.
    /// </summary>
    public MonsterMasteryKillDef monsterMasteryDef => LazyLoadDef(ref _monsterMasteryDef, "MonsterMasteryKillDef");

    public EmberprintDefs emberprintDefs => LazyLoadDef(ref _emberprintDefs, "EmberprintDefs");

    public MerchantDefs merchantDefs => LazyLoadDef(ref _merchantDefs, "MerchantDefs");

    public TrunkDefs trunkDefs => LazyLoadDef(ref _trunkDefs, "TrunkDefs");

    public UICmpPrefabs uiCmpPrefabs => LazyLoadDef(ref _uiCmpPrefabs, "UICmpPrefabs");

    public GenEffectSpinnerDefs genEffectSpinnerDefs => LazyLoadDef(ref _genEffectSpinnerDefs, "GenEffectSpinnerDefs");

    public BossHelperDefs bossHelperDefs => LazyLoadDef(ref _bossHelperDefs, "BossHelperDefs");

    public GearPerkTimers gearPerkTimers => LazyLoadDef(ref _gearPerkTimers, "GearPerkTimers");

    public CharDefs charDefs => LazyLoadDef(ref _charDefs, "CharDefs");

    public AreaSignDefs areaSignDefs => LazyLoadDef(ref _areaSignDefs, "AreaSignDefs");

    public CutSceneData cutSceneData => LazyLoadDef(ref _cutSceneData, "CutSceneData");

    /// <summary>
    /// The asset is named RewardingData, unlike the property.
    /// </summary>
    public RewardingData rewardData => LazyLoadDef(ref _rewardData, "RewardingData");

    public WarpPortalDefs warpPortalDefs => LazyLoadDef(ref _warpPortalDefs, "WarpPortalDefs");

    public VellTownDef vellTownDef => LazyLoadDef(ref _vellTownDef, "VellTownDef");

    public CreditsData creditsData => LazyLoadDef(ref _creditsData, "CreditsData");

    public TriggerDefs triggerDefs => LazyLoadDef(ref _triggerDefs, "TriggerDefs");

    public ArcheryDefs archeryDefs => LazyLoadDef(ref _archeryDefs, "ArcheryDefs");

    /// <summary>
    /// The path ends in Data, which the property's name leaves out.
    /// </summary>
    public FishingBehaviorData fishingBehavior => LazyLoadDef(ref _fishingBehavior, "FishingBehaviorData");

    public ChooseChestVisualDefs chooseChestVisualDefs => LazyLoadDef(ref _chooseChestVisualDefs, "ChooseChestVisualDefs");

    public GameModeChoiceSignDefs gameModeChoiceSignDefs => LazyLoadDef(ref _gameModeChoiceSignDefs, "GameModeChoiceSignDefs");

    public MinecartMadnessDefs minecartMadnessDefs => LazyLoadDef(ref _minecartMadnessDefs, "MinecartMadnessDefs");

    public LocalNotificationDefs localNotificationDefs => LazyLoadDef(ref _localNotificationDefs, "LocalNotificationDefs");

    public UIOrvAnimClips uiOrvAnimClips => LazyLoadDef(ref _uiOrvAnimClips, "UIOrvAnimClips");

    /// <summary>
    /// The path ends in File, as the type does, and must match the asset's name exactly.
    /// </summary>
    public MerchantVisualsFile merchantVisuals => LazyLoadDef(ref _merchantVisuals, "MerchantVisualsFile");

    public PlayerEffectsDef playerEffectsDef => LazyLoadDef(ref _playerEffectsDef, "PlayerEffectsDef");

    public ElementTable elementTable => LazyLoadDef(ref _elementTable, "ElementTable");

    public DialogueTreeData dialogueTreeData => LazyLoadDef(ref _dialogueTreeData, "DialogueTreeData");

    public AutoModeDef AutoModeDef => LazyLoadDef(ref _autoModeDef, "AutoModeDef");

    /// <summary>
    /// The closing slash is needed because the asset's name is appended directly: a raid named A is
    /// loaded from Map/Raids/A. The names are listed from tuning/Map/Raids/, while the load takes
    /// the path without tuning/. Assets that don't load as a MapRaidDef are left out without an
    /// error, and the list is kept even when it is empty, so the folder is read once.
    /// </summary>
    public List<MapRaidDef> MapRaidDefs => LazyLoadAllDefs(ref _mapRaidDefs, "Map/Raids/");
}

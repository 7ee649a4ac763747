namespace Emberway;

/// <summary>The values of each battle effect, one record per effect.</summary>
public class BattleEffectDefs : OrvData
{
    public MeteorData meteorData = new();
    public EarthRuptureData earthRuptureData = new();
    public ChainLightningData chainLightningData = new();
    public LightningBoltData lightningBoltData = new();
    public ShockData shockData = new();
    public ExplosionData explosionData = new();
    public DarkData darkData = new();
    public IceData iceData = new();
    public BlackHoleData blackHoleData = new();
    public EarthSpikeData earthSpikeData = new();
    public LavaGeyserData lavaGeyserData = new();
    public LunarBeamData lunarBeamData = new();
    public GrandFinaleWeaponSpecialData grandFinaleWeaponSpecialData = new();
    public GrandFinaleEnemyEffectData grandFinaleEnemyEffectData = new();
    public EndlessStrikeData endlessStrikeData = new();
    public VigilanteData vigilanteData = new();
    public NightmaresEmbraceData nightmaresEmbraceData = new();
    public DivinerAuraData divinerAuraData = new();
    public StaticShockData staticShockData = new();
    public BrillianceMantleData brillianceMantleData = new();
    public QuakeData quakeData = new();
    public SolarFlareData solarFlareData = new();
    public BladeArmorData bladeArmorData = new();
    public AzureData azureData = new();
    public ExcaliburData excaliburData = new();
    public ShadowSoldierData shadowSoldierData = new();
    public GrandFinaleData grandFinaleData = new();
    public EdgeOfDawnData edgeOfDawnData = new();
    public RisingSerpentData risingSerpentData = new();
    public BomboldAssaultData bomboldAssaultData = new();
    public SandStormData sandStormData = new();
    public NagaCurseData nagaCurseData = new();
    public TombstoneData tombstoneData = new();
    public ZephyrData zephyrData = new();
    public ZephyrData artilleryData = new();
    public FinalBoughData finalBoughData = new();
    public FireArmorData fireArmorData = new();
    public EnemyLightningBoltData enemyLightningBoltData = new();
    public SpikedShieldData spikedShieldData = new();
    public WildGrowthData wildGrowthData = new();
    public WildGrowthWeaponSpecialData wildGrowthWeaponSpecialData = new();
    public AttackChain_SwordChargedShotData attackChain_SwordChargedShotData = new();
    public AttackChain_StaffMultishotData attackChain_StaffMultishotData = new();
    public AttackChain_DaggerThrowData attackChain_DaggerThrowData = new();
}

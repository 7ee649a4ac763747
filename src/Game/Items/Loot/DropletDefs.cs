/*
 * Keeps the shared look and timing data of droplets and finds a definition by its type. OnEnable
 * indexes the data array, and GetDef reads only that index, so a change to data shows up once
 * OnEnable has run again.
 */
namespace Emberway;

/// <summary>How droplets look and bounce.</summary>
public class DropletDefs : OrvData
{
    public float deathFlickerTime = 0.3f;
    public float deathFlickerTotalTime = 2;
    public float chestDeathPitchOffset = 0.033f;
    public LootDroplet? dropletTemplate;
    public DropletDef[] data = [];
    public OrvAnimationClip? basicChestDroplet;
    public OrvAnimationClip? basicChestDropletBounce;
    public OrvAnimationClip? magicChestDroplet;
    public OrvAnimationClip? magicChestDropletBounce;
    public OrvAnimationClip? rareChestDroplet;
    public OrvAnimationClip? rareChestDropletBounce;
    public OrvAnimationClip? mythicChestDroplet;
    public OrvAnimationClip? mythicChestDropletBounce;
    public OrvAnimationClip? legendaryChestDroplet;
    public OrvAnimationClip? legendaryChestDropletBounce;

    Dictionary<LootItemTypes, DropletDef> dropletDefs = [];

    protected override void OnEnable() => dropletDefs = data.FirstBy(def => def.currentDropType);

    /// <summary>
    /// None gives null without a lookup, and so does a type that has no entry.
    /// </summary>
    public DropletDef? GetDef(LootItemTypes type) => type == LootItemTypes.None ? null : dropletDefs.GetValueOrDefault(type);
}

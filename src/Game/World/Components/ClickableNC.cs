namespace Emberway;

/// <summary>A character or an object that reacts to a tap. Its looks are defined here.</summary>
public sealed class ClickableNC : NodeComponent
{
    public enum ClickableType
    {
        None = 0,
        Ruzado = 1,
        Dialog = 2,
        Mixy = 3,
        Moxie = 4,
        Halmon = 5,
    }

    public ClickableType clickType;
    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? onCickClip;
    public OrvAnimationClip? afterClickClip;
    public Palette? paletteSprite;
    public int paletteVariation;
    public WorldSortingLayers sortingLayer;
    public float sortingLayerOffset;
    public DialogueTree? onClickDialog;
    public Vector2 notificationPosition;

    bool? _spawnedRuzado;

    public override void Reset()
    {
        base.Reset();
        _spawnedRuzado = null;
    }

    /// <summary>Whether the travelling trader appears here is decided once each time the hero passes.</summary>
    public override bool CanSpawn() => base.CanSpawn() && (clickType != ClickableType.Ruzado || (_spawnedRuzado ??= RollForRuzado()));

    bool RollForRuzado()
    {
        foreach (var id in PlayerManager.ruzadoData?.availableNodeDefIds ?? [])
        {
            if (DefManager.ruzadoDefFile.GetNodeDef(id) is { } place && place.mapNodeId == mapNodeId && Rng.Range(0, 100) < place.spawnChance)
                return true;
        }
        return false;
    }

    public override SceneObject? Spawn() => Game.CreateClickable(this, WorldPos).Object;
}

namespace Emberway;

/// <summary>A person or a thing that answers a tap. Its whole look stands here.</summary>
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

    /// <summary>The trader is here or elsewhere: that is settled once for each time the hero comes by.</summary>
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

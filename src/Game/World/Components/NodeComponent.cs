namespace Emberway;

/// <summary>Something that a node spawns on its section when the hero comes near and its conditions hold.</summary>
public abstract class NodeComponent : INodeComponent
{
    /// <summary>How far above the screen a component can spawn.</summary>
    const float SpawnAhead = 3;

    public float radius;
    public Color alternateColor = Color.Clear;
    public float alternateRadius = 1.3f;

    /// <summary>Seconds for which the component must be able to spawn before it does.</summary>
    public float activationDelay;

    public Spawnables? onActivateSpawnables;
    public long globalId;
    public int mapNodeId;
    public Vector2 localPosition;
    public NodeCmpType type;
    public List<Condition> activationConditions = [];

    public bool spawnedIntoWorldAtSomePoint;
    public MapSection? visualMapSection;
    public State state;
    public float curActivationDelay;

    public enum State
    {
        NotActive = 0,
        Active = 1,
        Dead = 2,
    }

    /// <summary>The component whose conditions are being checked.</summary>
    static NodeComponent? asking;
    bool beingAsked;

    public int AreaId => Map.CurrentMap?.GetMapNode(mapNodeId)?.areaId ?? 0;

    public Vector2 WorldPos => GetWorldPosFromSection();

    public Vector2 GetWorldPosFromSection()
    {
        if (!visualMapSection.Exists())
            return Vector2.Zero;
        var world = visualMapSection.Transform.TransformPoint(new Vector3(localPosition, 0));
        return new Vector2(world.X, world.Y);
    }

    public virtual NodeComponent Clone() => (NodeComponent)MemberwiseClone();

    public virtual void Reset() { }

    public virtual bool CanSpawn() => GenericCanSpawn();

    public virtual bool CanSpawnDuringCredits() => false;

    public virtual SceneObject? Spawn() => null;

    public virtual void Tick(float dt) { }

    /// <summary>A copy whose conditions have their own random rolls.</summary>
    internal NodeComponent CloneForSection()
    {
        var copy = Clone();
        copy.activationConditions = [.. activationConditions.Select(condition => condition.Clone())];
        return copy;
    }

    public bool GenericCanSpawn() =>
        state != State.Dead && visualMapSection.Exists() && WorldPos.Y - SpawnAhead < CameraController.Max.Y && MeetsConditionalCheck();

    /// <summary>Components that depend on each other never become active.</summary>
    public bool MeetsConditionalCheck()
    {
        if (activationConditions.Count == 0)
            return true;
        if (beingAsked)
            return false;
        var before = asking;
        (asking, beingAsked) = (this, true);
        try
        {
            return ConditionManager.MeetsAllConditions(Game.player, activationConditions);
        }
        finally
        {
            (asking, beingAsked) = (before, false);
        }
    }

    /// <summary>Finds another component by its id, first on the same section, since the same node may occur again above.</summary>
    public NodeComponent? FindOther(long id) =>
        visualMapSection.OrNone()?.currentNode?.allComponents.Find(component => component.globalId == id) ?? Map.CurrentMap?.GetNodeComponent(id);

    /// <summary>Finds the component with that id from the point of view of the component whose condition is being checked.</summary>
    public static NodeComponent? FindAsked(long id) => asking is null ? Map.CurrentMap?.GetNodeComponent(id) : asking.FindOther(id);

    public void TrySpawn(float dt)
    {
        if (state != State.NotActive || !CanSpawn() || !NoSpawnDelay(dt))
            return;
        if (Game.state == GameState.CreditsRoll && !CanSpawnDuringCredits())
            return;
        SpawnNow();
    }

    /// <summary>Counts down the delay, and returns true when it has ended.</summary>
    public bool NoSpawnDelay(float dt)
    {
        curActivationDelay -= dt;
        return curActivationDelay <= 0;
    }

    /// <summary>Activates the component at once, without its delay.</summary>
    internal void SpawnNow()
    {
        state = State.Active;
        if (onActivateSpawnables is not null && Map.CurrentArea is { } area)
            onActivateSpawnables.Spawn(new Vector3(WorldPos, 0), area.id);
        spawnedIntoWorldAtSomePoint = true;
        Spawn();
    }
}

/*
 * Decides when and where a layer's particles appear. Each Tick moves the two boxes along with the
 * camera, turns their height into a fraction of the section, and waits for either a climbed
 * distance or a time. Both ways take the next interval from the density curve and end in requests
 * queued at EnviroGenerator, which creates the particles. Curves leave their queue as the view
 * climbs and do not come back.
 */
namespace Emberway;

/// <summary>One active layer of a section: two spawn boxes just above the screen, from which particles drift in.</summary>
public sealed class AtmosphereLayerInst
{
    readonly AtmosphereLayerDef def;
    readonly Queue<AtmosphereCurve> spawnCurveLayout;
    readonly float sectionMinY;
    readonly float sectionMaxY;
    readonly float totalSectionDist;
    readonly Vector2 spawnSize;

    AtmosphereCurve curve;
    float currentDistRatioMin;
    float currentDistRatioMax;
    Bounds spawnBoundsLeft;
    Bounds spawnBoundsRight;
    float curSpawnTime;
    float curSpawnDist;
    float lastSpawnDist;

    public AtmosphereLayerInst(AtmosphereLayerDef def, MapSection mapSection)
    {
        this.def = def;
        var bounds = mapSection.TilemapWorldBounds;
        (sectionMinY, sectionMaxY, totalSectionDist) = (bounds.Min.Y, bounds.Max.Y, bounds.Size.Y);
        // Measured once, so a later change of the view's size does not alter the boxes. With a
        // view 20 wide, a relative width of 0.5 gives 5.
        spawnSize = new Vector2(def.useAbsolutes ? def.spawnWidth : def.spawnWidth * CameraController.worldBounds.Extents.X, def.spawnHeight);
        spawnCurveLayout = new Queue<AtmosphereCurve>(def.spawnCurves);
        curve = spawnCurveLayout.TryDequeue(out var first) ? first : new AtmosphereCurve();
        currentDistRatioMax = curve.percentDist;
        var density = curve.curve.Evaluate(0);
        // Runs from maximum to minimum, because a higher density means a shorter interval: 10 and
        // 2 at density 0.25 give 8.
        curSpawnDist = Between(def.spawnDistanceMax, def.spawnDistanceMin, density);
        curSpawnTime = Between(def.spawnTimeMax, def.spawnTimeMin, density);
    }

    static float Between(float from, float to, float t) => float.Lerp(from, to, Math.Clamp(t, 0, 1));

    public void Tick(float dt)
    {
        PlaceBoxes();
        var ratio = Math.Clamp((spawnBoundsLeft.Center.Y - sectionMinY) / totalSectionDist, 0, 1);
        // Tests the upper edge of the box, while the ratio uses its centre. Outside the section
        // the spawn timer stands still.
        if (spawnBoundsLeft.Max.Y <= sectionMinY || spawnBoundsLeft.Max.Y >= sectionMaxY)
            return;
        Audio.PlaySound(def.ambientSound);
        if (def.useSpawnDistance)
            SpawnByDistance(ratio);
        else
            SpawnByTime(ratio, dt);
    }

    void PlaceBoxes()
    {
        var view = CameraController.worldBounds;
        var y = view.Max.Y + def.spawnHeight / 2 + def.spawnOffset.Y;
        // With a view 20 wide the centres lie 5 to each side, so boxes of relative width 1 cover
        // exactly the left and right halves.
        var apart = def.spawnOffset.X + (def.useAbsolutes ? 0 : view.Extents.X / 2);
        var x = view.Center.X;
        if (def.snapSpawningToCenterPath && Map.GetCurrentSection(new Vector3(x, y, 0)) is { } under)
            x = under.PosOnPathFromWorldPos(new Vector3(x, y, 0), LanePosition.CenterLane, out _).X;
        var size = new Vector3(spawnSize, 0);
        spawnBoundsLeft = Bounds.FromSize(new Vector3(x - apart, y, 0), size);
        spawnBoundsRight = Bounds.FromSize(new Vector3(x + apart, y, 0), size);
    }

    void SpawnByDistance(float ratio)
    {
        var distance = ratio * totalSectionDist;
        // Going back down makes the difference smaller, so nothing spawns until the view has
        // climbed past the last spawn by the whole interval.
        if (curSpawnDist > distance - lastSpawnDist)
            return;
        curSpawnDist = Between(def.spawnDistanceMax, def.spawnDistanceMin, Density(ratio));
        lastSpawnDist = distance;
        MakeLeftAndRightParticle();
    }

    void SpawnByTime(float ratio, float dt)
    {
        curSpawnTime -= dt;
        if (curSpawnTime > 0)
            return;
        curSpawnTime = Between(def.spawnTimeMax, def.spawnTimeMin, Density(ratio));
        var count = Rng.Range(def.spawnCountMin, def.spawnCountMax);
        for (var i = 0; i < count; i++)
            MakeLeftAndRightParticle();
    }

    /// <summary>Moves on to the next curve when the current one has ended, at most one at a time.</summary>
    float Density(float ratio)
    {
        if (ratio >= currentDistRatioMax)
        {
            // Must be read before the next curve replaces this one. With ends at 0.3 and 0.8, the
            // second curve starts at 0.3, and a ratio of 0.55 evaluates it at 0.5. When the queue
            // is empty, the last curve runs once more over the rest up to 1.
            currentDistRatioMin = curve.percentDist;
            if (spawnCurveLayout.TryDequeue(out var next))
                curve = next;
            currentDistRatioMax = next?.percentDist ?? 1;
        }
        var range = currentDistRatioMax - currentDistRatioMin;
        // The range is zero when a curve ends at 1 and the ratio reaches 1; the curve's end is
        // used then.
        return curve.curve.Evaluate(range > 0 ? (ratio - currentDistRatioMin) / range : 1);
    }

    void MakeLeftAndRightParticle()
    {
        // Both sides share the kind, but each draws its own place.
        var kind = def.particles.RandElement();
        if (def.spawnLeftSide)
            Request(kind, spawnBoundsLeft);
        if (def.spawnRightSide)
            Request(kind, spawnBoundsRight);
    }

    void Request(EnviroParticleDef? kind, Bounds box)
    {
        var place = new Vector2(Rng.Range(box.Min.X, box.Max.X), Rng.Range(box.Min.Y, box.Max.Y));
        EnviroGenerator.QueueRequest(new(kind, def.windDirection * def.windForce, def.windAccel, def.windMaxAccel, place));
    }
}

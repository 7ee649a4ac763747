namespace Emberway;

/// <summary>Texts that fly up in a fight, and the dust of running feet. There are only so many; when all are out, nothing new is shown.</summary>
public static partial class FXManager
{
    public const int kLabelCapacity = 15;
    public const int kSmokeCapacity = 10;
    public const float kLabelLifeTime = 1;

    /// <summary>The HUD is there. Until then nothing is shown.</summary>
    public static bool initialized { get; private set; }

    static Transform? FXUIParent;
    static FXLabel[] FXLabels = [];
    static FXRunSmoke[] FXSmokes = [];

    /// <summary>Once, by the HUD.</summary>
    public static void FXInit(Transform parent)
    {
        if (initialized)
            return;
        FXUIParent = new SceneObject("FXUIParent", parent).Transform;
        FXUIParent.Reset();
        FXLabels = [.. Enumerable.Range(0, kLabelCapacity).Select(MakeLabel)];
        FXSmokes = MakeSmokes();
        initialized = true;
    }

    public static void Tick(float dt)
    {
        foreach (var label in FXLabels)
            UpdateLabel(label, dt);
        foreach (var smoke in FXSmokes)
        {
            if (smoke.LifeTime > 0)
                FXTick(smoke, dt);
        }
    }

    public static T? FXFindDead<T>(T[] all, int StartIndex = 0) where T : FXBase
    {
        for (var i = StartIndex; i < all.Length; i++)
        {
            if (all[i].LifeTime <= 0)
                return all[i];
        }
        return null;
    }

    public static void FXRevive(FXBase fx, Vector3 position, float lifeTime)
    {
        (fx.LifeTime, fx.Timer) = (lifeTime, 0);
        fx.gameObject.SetActive(true);
        fx.Transform.Reset();
        fx.Transform.Position = position;
    }

    /// <summary>False once its time is up.</summary>
    public static bool FXTick(FXBase fx, float dt)
    {
        fx.Timer += dt;
        if (fx.Timer <= fx.LifeTime)
            return true;
        FXKill(fx);
        return false;
    }

    public static void FXKill(FXBase fx)
    {
        (fx.Timer, fx.LifeTime) = (fx.LifeTime, 0);
        fx.gameObject.SetActive(false);
    }

    public static void FXKill(FXBase[] all) => Array.ForEach(all, FXKill);

    internal static void Reset() => (initialized, FXUIParent, FXLabels, FXSmokes) = (false, null, [], []);
}

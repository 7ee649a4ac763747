namespace Emberway;

public static partial class EffectManager
{
    /// <summary>Raised with what is to be seen, where and on whom; whoever shows the effects listens.</summary>
    public static event Action<EffectType, Vector3, Transform?>? EffectCalled;

    public static void PlayEffect(EffectType effectType, Vector3 position, Transform? parentTransform) => EffectCalled?.Invoke(effectType, position, parentTransform);

    public static void PlayFgEffect(EffectType effectType, Vector3 position, Transform? parentTransform) => EffectCalled?.Invoke(effectType, position, parentTransform);
}

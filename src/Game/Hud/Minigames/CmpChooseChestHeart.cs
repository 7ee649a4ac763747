/*
 * Shows one heart as full or empty by comparing its zero-based index with the number of hearts
 * left. Spawn makes and initializes it, the owner then calls UpdateForHealth, and Destroy returns
 * it to the pool.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>One attempt to open a chest, shown as available or used.</summary>
public sealed class CmpChooseChestHeart : OrvCmp
{
    const string CMP_NAME = "CmpChooseChestHeart";

    Transform FullHeart_T = null!;
    Transform EmptyHeart_T = null!;

    int _heartIndex;

    public static CmpChooseChestHeart Spawn(Transform parent, int heartIndex)
    {
        var made = UIComponents.ObjFromTemplate<CmpChooseChestHeart>(CMP_NAME, parent)!;
        made.Initialize(heartIndex);
        return made;
    }

    public void Initialize(int heartIndex)
    {
        _heartIndex = heartIndex;
        transform.SiblingIndex = heartIndex;
        // Starts the heart full, whatever a reused object showed before: index 2 gets 3 hearts,
        // and 2 < 3.
        UpdateForHealth(heartIndex + 1);
    }

    /// <summary>
    /// Exactly one of the two pictures is active afterwards. With 1 heart left, index 0 is full and
    /// index 1 is empty.
    /// </summary>
    public void UpdateForHealth(int currentHearts)
    {
        FullHeart_T.Object.SetActive(_heartIndex < currentHearts);
        EmptyHeart_T.Object.SetActive(_heartIndex >= currentHearts);
    }

    /// <summary>
    /// Animates the picture that is active now, so a changed count has to go through
    /// UpdateForHealth first.
    /// </summary>
    public void Pop()
    {
        foreach (var heart in (Transform[])[FullHeart_T, EmptyHeart_T])
        {
            if (heart.Object.ActiveSelf)
                TweenRoutines.Pop(heart);
        }
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}

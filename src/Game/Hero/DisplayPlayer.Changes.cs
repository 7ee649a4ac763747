/*
 * Shows a change of gear on the menu figure, by a short white flash on the changed pieces or a
 * cheer that ends in the idle pose.
 */
using Emberway.Engine;

namespace Emberway;

public sealed partial class DisplayPlayer
{
    /// <summary>New armour and helmets light up.</summary>
    public void FlashChanged(EquipSlotType[] pieces)
    {
        const float brightness = 0.8f, time = 0.35f;
        // The indexes follow the order in Init: 1 is the armour and 2 the helmet. Other slots
        // don't flash.
        if (pieces.Contains(EquipSlotType.Armor))
            highlights[1].Highlight(Color.White, brightness, time, Game.Def.curves.flashCurve);
        if (pieces.Contains(EquipSlotType.Helmet))
            highlights[2].Highlight(Color.White, brightness, time, Game.Def.curves.flashCurve);
    }

    /// <summary>Once, and comes to rest.</summary>
    public void Cheer(PlayerDisplayData worn)
    {
        SetDisplayData(worn, "class_change");
        // The handler removes itself before it starts the idle clip, so the end of a later clip
        // can't trigger it again.
        Body_OrvAnimator.onFinished = () =>
        {
            Body_OrvAnimator.onFinished = null;
            PlayAnimation("FrontIdle");
        };
    }
}

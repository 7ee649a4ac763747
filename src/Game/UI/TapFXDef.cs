/*
 * Holds the scale and speed that UI.ShowTapFX gives each tap animation.
 */
namespace Emberway;

public class TapFXDef
{
    public float scale = 0.5f;
    public float speed = 4;
}

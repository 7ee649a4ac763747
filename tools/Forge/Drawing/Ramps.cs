/*
 * Holds the shared ramps that drawings take their tones from. Each passes five colours, from
 * shadow to shine, as tones 1 to 5, and the constructor of Ramp derives tone 0, the outline, from
 * the shadow. Picture.Recoloured finds a ramp by reference, not by name or colours, so a drawing
 * and its palette must use the same object. Fields are initialised in the order of the text, so a
 * ramp built here from another with As or In has to stand below it.
 */
namespace Emberway.Forge;

/// <summary>The game's colours. Use them with <c>using static Emberway.Forge.Ramps;</c></summary>
public static class Ramps
{
    // Bodies
    public static readonly Ramp Skin = new("skin", 0x7a3b3e, 0xb8654c, 0xe39a6c, 0xf8c898, 0xffe8c4);
    /// <summary>
    /// The outline takes 50, 46 and 62 percent of the shadow's red, green and blue, rounded down:
    /// 0x5c2b36 gives 0x2e1321.
    /// </summary>
    public static readonly Ramp TanSkin = new("tan skin", 0x5c2b36, 0x94503f, 0xc07d52, 0xdfa872, 0xf7d09c);
    public static readonly Ramp BrownSkin = new("brown skin", 0x40202f, 0x6c3a36, 0x965a42, 0xbb8157, 0xdfad7c);
    public static readonly Ramp DarkSkin = new("dark skin", 0x2a1728, 0x4a2a34, 0x6c4238, 0x91604a, 0xb98a66);
    public static readonly Ramp GreenSkin = new("green skin", 0x1f3a34, 0x33613a, 0x578e3c, 0x8dbf49, 0xd2ea7e);
    public static readonly Ramp BlueSkin = new("blue skin", 0x232a5c, 0x34508c, 0x4c7fb8, 0x7cb4dc, 0xc0ecf4);
    public static readonly Ramp RedSkin = new("red skin", 0x4a1638, 0x862a40, 0xc24a42, 0xe97f54, 0xffc084);
    public static readonly Ramp PurpleSkin = new("purple skin", 0x2e1c50, 0x54307c, 0x8450a4, 0xb47cc8, 0xe6b4e8);
    public static readonly Ramp Bone = new("bone", 0x4f3f56, 0x85747c, 0xbcae9e, 0xe8dfc6, 0xfffcec);
    public static readonly Ramp GreyFur = new("grey fur", 0x2a2438, 0x494058, 0x70667a, 0x9f959f, 0xd2cacb);
    public static readonly Ramp BrownFur = new("brown fur", 0x36202e, 0x603a34, 0x8e5c3e, 0xba8a56, 0xe2bc80);
    public static readonly Ramp Slime = new("slime", 0x174252, 0x1c7070, 0x29a682, 0x64d892, 0xc8f8b4);

    // Hair
    public static readonly Ramp BrownHair = new("brown hair", 0x3b1d2e, 0x6b3030, 0xa1562e, 0xd08239, 0xf2b858);
    public static readonly Ramp BlondHair = new("blond hair", 0x6a3428, 0xa8662c, 0xdca038, 0xf6d05c, 0xfff2a4);
    public static readonly Ramp BlackHair = new("black hair", 0x17142a, 0x282442, 0x403c62, 0x625f8a, 0x9a9abc);
    public static readonly Ramp RedHair = new("red hair", 0x4a1430, 0x8a2632, 0xc8442e, 0xf07a3c, 0xffb870);
    public static readonly Ramp WhiteHair = new("white hair", 0x4c4c72, 0x7c82a2, 0xb0b8cc, 0xdce4ea, 0xffffff);
    public static readonly Ramp BlueHair = new("blue hair", 0x1a2458, 0x28489c, 0x3a7ad0, 0x66b2f0, 0xbce8ff);
    public static readonly Ramp PinkHair = new("pink hair", 0x5a1c56, 0x9c347a, 0xdc5a98, 0xf892b8, 0xffd0dc);
    public static readonly Ramp GreenHair = new("green hair", 0x123c44, 0x1e6c52, 0x369e58, 0x74cc64, 0xc4f088);

    // Cloth
    public static readonly Ramp Red = new("red", 0x46123a, 0x862040, 0xc4383e, 0xee6a4a, 0xffa878);
    public static readonly Ramp Orange = new("orange", 0x5c1f34, 0xa63c2c, 0xe06a2a, 0xfa9c3c, 0xffd47c);
    public static readonly Ramp Yellow = new("yellow", 0x6c3a2a, 0xb06e26, 0xe8a82c, 0xfcd84a, 0xfff6a0);
    public static readonly Ramp Green = new("green", 0x143f40, 0x1f6c44, 0x38a24a, 0x80d25e, 0xd6f6a0);
    /// <summary>
    /// Blue and green can be swapped in one call of Recoloured, as it reads the tones from the
    /// unchanged picture: 0x347cc0 becomes 0x38a24a and the other way round.
    /// </summary>
    public static readonly Ramp Blue = new("blue", 0x1b2c5c, 0x264c92, 0x347cc0, 0x55ace2, 0xa8e6f8);
    public static readonly Ramp Navy = new("navy", 0x191a3e, 0x28305e, 0x3c4c86, 0x5e78b2, 0x98b8dc);
    public static readonly Ramp Purple = new("purple", 0x281448, 0x4b2370, 0x7e3ea0, 0xb466c8, 0xe8aaea);
    public static readonly Ramp Pink = new("pink", 0x5c1c50, 0xa03470, 0xdc5c8c, 0xf896ac, 0xffd4d4);
    /// <summary>
    /// The shine equals Ink.White, but as a tone of a ramp it changes when the ramp is recoloured,
    /// while the plain ink stays.
    /// </summary>
    public static readonly Ramp White = new("white", 0x5a5480, 0x8e8cb0, 0xc0c2d6, 0xe8ecf2, 0xffffff);
    public static readonly Ramp Black = new("black", 0x16122a, 0x26203e, 0x3a3354, 0x564e70, 0x82799a);

    // Materials
    public static readonly Ramp Leather = new("leather", 0x331c28, 0x593430, 0x865432, 0xb27e48, 0xdcae70);
    public static readonly Ramp DarkLeather = new("dark leather", 0x221626, 0x3e2832, 0x5e3f3c, 0x84604e, 0xb08c6c);
    public static readonly Ramp Steel = new("steel", 0x2c3050, 0x4e5a7c, 0x8092ae, 0xb8c8d8, 0xf4fcff);
    public static readonly Ramp DarkSteel = new("dark steel", 0x1c1c38, 0x32365a, 0x4e587e, 0x7888a6, 0xb4c6d6);
    public static readonly Ramp Gold = new("gold", 0x612c30, 0xa0561f, 0xda9226, 0xf9ce48, 0xfff6a8);
    public static readonly Ramp Copper = new("copper", 0x4c2030, 0x86402e, 0xbe6e3c, 0xe8a060, 0xffd6a0);
    /// <summary>
    /// A Bevel in this ramp has 0x6e3e30 at the bottom edge, 0x9e6238 and 0xca904e on the face and
    /// 0xecc07c along the top; the shadow counts only through the outline derived from it, which
    /// colours the rim.
    /// </summary>
    public static readonly Ramp Wood = new("wood", 0x40222e, 0x6e3e30, 0x9e6238, 0xca904e, 0xecc07c);
    public static readonly Ramp Stone = new("stone", 0x373652, 0x595a76, 0x83889c, 0xb0b8c0, 0xe2eae8);
    public static readonly Ramp Leaf = new("leaf", 0x1a3e3c, 0x2a6040, 0x408846, 0x72b44c, 0xb8da68);
    public static readonly Ramp Pine = new("pine", 0x163640, 0x1f524c, 0x2f7656, 0x579c5e, 0x9aca78);

    // Light
    public static readonly Ramp Fire = new("fire", 0xa01c3c, 0xe8442c, 0xff8a2c, 0xffc850, 0xfff8c0);
    public static readonly Ramp Ice = new("ice", 0x2c5aa8, 0x48a0dc, 0x80d4f4, 0xc0f2fc, 0xffffff);
    /// <summary>
    /// The hue turns from violet to yellow between dark and middle. A spark in its last stage
    /// therefore has a yellow head, 0xe8d85c, and a violet tail, 0xa888f0, because Stage.Sparks
    /// draws the tail one tone lower.
    /// </summary>
    public static readonly Ramp Shock = new("shock", 0x6a3cb4, 0xa888f0, 0xe8d85c, 0xfff4a0, 0xffffff);
    public static readonly Ramp Arcane = new("arcane", 0x4a1c98, 0x8c3ce0, 0xc878fc, 0xecb8ff, 0xffffff);
    /// <summary>
    /// Stage.Smoke with its default darkest tone of 2 starts at 0x349834; a light of 0.5 gives 2 +
    /// 4 * 0.5 = 4, which is 0xd0f85c.
    /// </summary>
    public static readonly Ramp Venom = new("venom", 0x1c5440, 0x349834, 0x84d434, 0xd0f85c, 0xfcffc8);
}

namespace Emberway.Forge;

/// <summary>Colours of light and smoke that only effects use.</summary>
public static class EffectRamps
{
    public static readonly Ramp Impact = new("impact", 0x9a4a34, 0xe08a34, 0xfcc44c, 0xfff0a8, 0xffffff);
    public static readonly Ramp Holy = new("holy", 0xa8642c, 0xe8b040, 0xfce07c, 0xfffac8, 0xffffff);
    public static readonly Ramp Gloom = new("gloom", 0x1c0c30, 0x3c1860, 0x7434a0, 0xbc64dc, 0xf4c0ff);
    public static readonly Ramp Blood = new("blood", 0x5c0c2c, 0xa41838, 0xe43c40, 0xff7c5c, 0xffd0b0);
    public static readonly Ramp Earth = new("earth", 0x4c2c30, 0x84543c, 0xbc8850, 0xe8c07c, 0xfff4cc);
    public static readonly Ramp Heal = new("heal", 0x1c7058, 0x34b46c, 0x7ce880, 0xccffb0, 0xffffff);
    public static readonly Ramp Dust = new("dust", 0x6c5048, 0x94745c, 0xc0a07c, 0xe4cca4, 0xfff4d8);
    public static readonly Ramp Smoke = new("smoke", 0x3c3448, 0x645a70, 0x948a98, 0xc8c0c4, 0xf4f0ec);
}

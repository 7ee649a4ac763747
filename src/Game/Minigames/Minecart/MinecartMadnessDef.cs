namespace Emberway;

public class MinecartMadnessDef
{
    public int typeId;
    public int maxHearts = 4;
    public MinecartDef minecartDef = new();
    public int comboCoinsReq = 6;
    public float comboMultiplier = 0.5f;
    public int comboMaxLevel = 4;
    public int pointsPerMeter = 1;
    public int pointsPerEmerald = 5;
    public int heartQuartersPerWrench = 4;
    public int pointsPerHeartIfFullHP = 50;
    public float onLoopSpeedIncrease;
}

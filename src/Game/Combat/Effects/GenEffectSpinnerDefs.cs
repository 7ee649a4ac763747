namespace Emberway;

public class GenEffectSpinnerDefs : OrvData
{
    public GenEffectSpinnerData orbSpinningOut = new();
    public GenEffectSpinnerData orbSpinningIn = new();
}

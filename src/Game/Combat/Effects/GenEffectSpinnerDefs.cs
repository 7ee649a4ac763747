namespace Emberway;

public partial class GenEffectSpinnerDefs : OrvData
{
    public GenEffectSpinnerData orbSpinningOut = new();
    public GenEffectSpinnerData orbSpinningIn = new();
}

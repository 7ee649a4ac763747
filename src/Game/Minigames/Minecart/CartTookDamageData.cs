/*
 * Default hop heights and times for three strengths of hit, from which Minecart.TakeDamage
 * chooses.
 */
namespace Emberway;

public class CartTookDamageData
{
    public float hopTimeSml = 0.2f;
    public float hopAmountSml = 0.1f;
    public float hopTimeMed = 0.2f;
    public float hopAmountMed = 0.15f;
    public float hopTimeLrg = 0.2f;
    public float hopAmountLrg = 0.2f;
}

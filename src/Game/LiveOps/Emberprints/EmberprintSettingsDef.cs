/*
 * Pairs an area with a cost and an advert flag.
 */
namespace Emberway;

public class EmberprintSettingsDef
{
    public Areas areaId;
    public int cost;
    public bool ads;
}

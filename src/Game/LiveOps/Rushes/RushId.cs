/*
 * The numbers are also area ids and form icon names and text keys.
 */
namespace Emberway;

public enum RushId
{
    ShiftingSands = 13,
    RuinedTemple = 30,
    CityOfTheDead = 31,
    FoggyBog = 55,
}

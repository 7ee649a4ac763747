/*
 * Names the secrets; SessionSecretDefs uses the values as keys for its lookup.
 */
namespace Emberway;

public enum SessionSecretType
{
    None = 0,
    SavedAnimal = 1,
    ShroudedLights = 2,
    FortressPillars1 = 3,
    FortressPillars2 = 4,
    FortressPillars3 = 5,
    TempleHammer1 = 6,
    TempleHammer2 = 7,
    TempleHammer3 = 8,
}

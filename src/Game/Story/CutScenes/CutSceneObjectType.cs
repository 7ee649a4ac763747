/*
 * Tells what kind of figure a CutSceneObjectDef describes; TintFrame treats Camera specially.
 */
namespace Emberway;

public enum CutSceneObjectType
{
    NonObject = 0,
    Prop = 1,
    NPC = 2,
    Monster = 4,
    UIProp = 8,
    Camera = 16,
    Vell = 32,
}

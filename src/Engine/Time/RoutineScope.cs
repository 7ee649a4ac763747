namespace Emberway.Engine;

/// <summary>What ends a routine besides its owner. Ending a scope ends all routines that were started in it.</summary>
public enum RoutineScope
{
    App,
    Run,
    Fight,
}

namespace Emberway;

/// <summary>Monsters in his way hold him up.</summary>
public sealed partial class Player
{
    float GetMonsterModifier(float dt) => 0;
}

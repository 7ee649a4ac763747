namespace Emberway;

public class NPCState
{
    public Character npc = Character.None;
    public NPCStateType state;
}

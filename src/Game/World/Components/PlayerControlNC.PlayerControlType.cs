/*
 * Names the actions that a PlayerControlNC can perform, each with an explicit number. The numbers
 * form groups with wide gaps, so an action can be added to a group without renumbering others.
 * Whether an action runs directly or through Takeovers is decided in Perform, not by its number.
 */
namespace Emberway;

public sealed partial class PlayerControlNC
{
    public enum PlayerControlType
    {
        ForceCenterLaneSwap = 0,
        ForceRightLaneSwap = 1,
        ForceLeftLaneSwap = 2,
        ForceSwingWeapon = 3,
        QuestTaskComplete = 5000,
        CutSceneWarpNode = 5001,
        NPCStateChange = 5002,
        PlayCheerAnimation = 10000,
        LaneSwappingDisabled = 100000,
        LaneSwappingEnabled = 100001,
        InputDisabled = 100002,
        InputEnabled = 100003,
        DungeonEnding = 200000,
        RushEnding = 200001,
        StartArchery = 300000,
        StartChooseChest = 300001,
        InitFishing = 300002,
        GoFishing = 300003,
        StartMinecartMadness = 300004,
        FadeOutMusic = 400000,
        PlayFootstepSounds = 400001,
        StopFootstepSounds = 400002,
        PlayerSpawnPoint = 500000,
        TutorialEmberEncounter = 600000,
        TutorialMonaEncounter = 600001,
        UIShowAreaName = 700000,
        ShowCurrentAreaStats = 700001,
    }
}

namespace Emberway;

/// <summary>One of Ludvig's minigames in play, without its entrance: <c>Look minigame chests -at 12 out.png</c>.</summary>
public sealed class MinigameExhibit() : RunExhibit(games)
{
    static readonly Dictionary<string, Action<ScreenHUD>> games = new()
    {
        ["range"] = _ => Play(0),
        ["chests"] = _ => Play(1),
        ["mine"] = _ => Play(2),
    };

    public override string Kind => "minigame";

    public override float Moment => 16;

    static void Play(int id)
    {
        PlayerManager.DiscoverMinigame(id, null);
        PlayerManager.minigameData.GetInst(id)!.isNew = false;
        Game.startedMinigameFromScreen = true;
        SideModes.EnterMinigame(id);
    }
}

/*
 * Starts the real game in a temporary folder and triggers one named HUD moment in it. Show stores
 * the name, prepares the settings and launches; Tick then drives the game frame by frame. Once
 * loading is complete, Tick starts a run, counts three seconds and calls the action from the
 * moments table a single time. The game keeps ticking afterwards, so the moment can play out.
 */
namespace Emberway;

/// <summary>
/// What the HUD shows at rare moments, over a real run: <c>Look hud revive out.png</c>. A further word is the language. The moment
/// itself comes after three seconds.
/// </summary>
public sealed class HudExhibit : Exhibit
{
    const float Beginning = 3;

    /// <summary>
    /// Names offers these keys, and Tick looks the wanted one up with the indexer, which throws for
    /// an unknown name. The areas entry takes the first node of the second and third distinct area:
    /// area ids 1, 1, 2, 3, 4 give nodes of areas 2 and 3.
    /// </summary>
    static readonly Dictionary<string, Action<ScreenHUD>> moments = new()
    {
        ["revive"] = _ => Fall(),
        ["effects"] = _ => Ail(),
        ["wound"] = _ => Game.player.TakeDamage(new DamageData { amount = 60, ignoresDefense = true, canBeBlocked = false, canBeDodged = false }, null),
        ["fork"] = hud => hud.ShowFork([MapPathType.Left, MapPathType.Straight, MapPathType.Right], Game.player.Position + new Vector2(0, 8)),
        ["areas"] = hud => hud.ShowAreaSignUI(new SplitAreaChoiceNC { nodeChoicesIds = [.. (Map.CurrentMap?.mapNodeDefs ?? []).Where(node => node is not null).GroupBy(node => node!.areaId).Skip(1).Take(2).Select(area => area.First()!.id)] }),
        ["modes"] = hud => hud.ShowGameModeChoiceSignUI(new GameModeChoiceNC { gameMode = GameModeChoice.Fishing, choicePathType = MapPathType.Right, continuePathType = MapPathType.Straight }),
        ["outpost"] = hud => hud.OnOutpostCentered(false),
        ["wipe"] = hud => Game.StartCR(hud.CircleWipeFullCR(null, false)),
        ["close"] = hud => Game.StartCR(hud.CloseOnHeroCR()),
    };

    string wanted = "";
    /// <summary>
    /// Negative until the run has been started; afterwards the seconds since then.
    /// </summary>
    float time = -1;

    public override string Kind => "hud";

    public override IEnumerable<string> Names => moments.Keys;

    public override float Moment => 6;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        wanted = name;
        var folder = Directory.CreateTempSubdirectory("emberway-").FullName;
        Game.UseSaveLocation(folder);
        Game.gameSettings = new GameSettingsData { initialLanguageSet = true };
        // The name must match in case; an unknown language leaves the default in place.
        if (more.Count > 0 && Enum.TryParse<LocalizedLanguage>(more[0], out var language))
            Game.gameSettings.selectedLanguage = language;
        Game.SaveGameSettingsToDisk();
        Launcher.Start(folder);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        if (!Game.loadComplete || wanted == "")
            return;
        if (time < 0)
            ScreenGame.StartFirstRun(0);
        // Lifts the initial -1 to 0 before adding dt, so the run is not started again on the next
        // tick.
        time = MathF.Max(time, 0) + dt;
        // If the HUD isn't there after three seconds, the moment waits for the first tick that
        // finds it.
        if (time < Beginning || ScreenHUD.instance.OrNone() is not { } hud)
            return;
        moments[wanted](hud);
        wanted = "";
    }

    /// <summary>
    /// The gems and chests come first, so that they already belong to the run when the hero's HP
    /// reaches 0.
    /// </summary>
    static void Fall()
    {
        PlayerManager.ModifyGems(40);
        foreach (var chest in (int[])[2, 3, 2, 4, 2])
            Game.currentStats!.AddLoot(new ChestInst { defId = chest });
        Game.player.SetCurrentHP(0);
    }

    static void Ail()
    {
        foreach (var type in (StatusEffectType[])[StatusEffectType.Poison, StatusEffectType.Burn, StatusEffectType.DefUp, StatusEffectType.Haste, StatusEffectType.CritUp])
            Game.player.AddStatusEffect(new StatusEffect(type, null, 1));
    }
}

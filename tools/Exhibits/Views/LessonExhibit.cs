namespace Emberway;

/// <summary>
/// The lessons for a new player on the first road, from the moment at which each appears: <c>Look lesson useShield -at 4 out.png</c>.
/// </summary>
public sealed class LessonExhibit : LiveExhibit
{
    const float Reading = 1;
    const float Follows = 4;
    const int StepsATap = 15;
    const int Vial = 7;

    float read;
    int step;

    public override string Kind => "lesson";

    public override IEnumerable<string> Names =>
        ["swingWeapon", "useShield", "useChargeAttack", .. buttons.Keys.Select(flag => $"{flag}"), .. homecoming.Keys.Select(flag => $"{flag}")];

    /// <summary>The lessons in the hub.</summary>
    static readonly Dictionary<SeenFlag, Action<CharacterClassInst>> homecoming = new()
    {
        [SeenFlag.firstAbility] = hero => hero.TryAddingAbilities([6], false),
        [SeenFlag.firstGear] = hero =>
        {
            hero.level = 6;
            PlayerManager.ModifyGold(3000, false);
        },
        [SeenFlag.firstSkill] = hero =>
        {
            (hero.level, hero.skillPoints) = (3, 2);
            hero.TryAddingNewSkills();
        },
    };

    /// <summary>Sets up the situation in which each button of the run is explained.</summary>
    static readonly Dictionary<SeenFlag, Action> buttons = new()
    {
        [SeenFlag.firstPotion] = () => Game.player.SetCurrentHP(40),
        [SeenFlag.firstCombo] = () => Enumerable.Range(0, 60).ToList().ForEach(_ => Game.player.comboAttack.Hit()),
        [SeenFlag.firstSuper] = () => Game.player.ModSuper(9999),
        [SeenFlag.firstCast] = () => { },
        [SeenFlag.firstItem] = () => Game.player.SetCurrentHP(30),
        [SeenFlag.firstTool] = () => { },
        [SeenFlag.firstReward] = () =>
            PlayerManager.playerAchievements.ModProgress(Achieve.DistanceRunner, DefManager.GetAchieveDef((int)Achieve.DistanceRunner)!.goals[0]),
        [SeenFlag.firstAuto] = () =>
        {
            PlayerManager.CurrentClassInst!.level = 5;
            SeenFlags.SetSeenFlag(SeenFlag.firstRest, true);
        },
    };

    /// <summary>Lessons that wait until no monster is in sight.</summary>
    static readonly SeenFlag[] quiet = [SeenFlag.firstReward, SeenFlag.firstAuto];

    public override float Moment => 3;

    public override void Tick(float dt)
    {
        base.Tick(dt);
        // Follows the tip's finger after a while.
        read = UI.activePopup is PopupTip { state: UIBase.State.Active } ? read + dt : 0;
        if (read < Follows || Scene.Find("TapButton") is not { ActiveInTree: true } button)
            return;
        read = 0;
        var place = UI.camera.WorldToScreen(button.Transform.Position);
        Input.Feed(new InputEvent(InputKind.PointerPressed, place));
        Input.Feed(new InputEvent(InputKind.PointerReleased, place));
    }

    public override void Show(string name, IReadOnlyList<string> more)
    {
        var wanted = Enum.Parse<SeenFlag>(name);
        if (buttons.TryGetValue(wanted, out var matters))
        {
            ShowButton(wanted, matters, more);
            return;
        }
        if (homecoming.TryGetValue(wanted, out var won))
        {
            StartGame(more);
            PlatformManager.saveData!.finishedTutorial = true;
            PlayerManager.ModifyGold(-PlayerManager.Gold, false);
            won(PlayerManager.CurrentClassInst!);
            var zone = Game.Def.AdventureMap.mapZoneDefs[0];
            Game.currentStartGameParams = new StartGameParams(StartGameType.MapMode, null, null, zone.areas[0], zone, StartGameEntryPoint.MapMode)
            {
                showWallCrumbleIfComplete = false,
            };
            UI.activeScreen!.Init();
            return;
        }
        loop = new GameLoop(Showroom.Start(more, teach: true));
        StepUntil(() =>
        {
            if (SeenFlags.HasSeen(wanted))
                return true;
            Play();
            return false;
        });
    }

    void ShowButton(SeenFlag wanted, Action matters, IReadOnlyList<string> words)
    {
        StartGame(words);
        var hero = PlayerManager.CurrentClassInst!;
        hero.TryAddingAbilities([6], false);
        hero.Equip(EquipSlotType.Ability, 0, 6);
        PlayerManager.AddItems(new ItemInst { itemDefId = Vial, count = 3 }, setNewFlag: false, tryToEquip: true, refreshEquipCount: true);
        PlayerManager.AddToolInstance(DefManager.GetToolDef(0)!.MakeNew(), true);
        foreach (var other in buttons.Keys.Where(other => other != wanted))
            SeenFlags.SetSeenFlag(other, true);
        Enter(_ => true);
        StepUntil(() =>
            ScreenHUD.instance is { Object.ActiveInTree: true, inScreenTransition: false }
            && (quiet.Contains(wanted) ? ActorFactory.currentOnScreenMonsters.Count == 0 : ActorFactory.currentOnScreenMonsters.Count > 1)
        );
        matters();
        StepUntil(() =>
        {
            ScreenHUD.instance!.TickLessons(60);
            return SeenFlags.HasSeen(wanted);
        });
    }

    void Play()
    {
        read = UI.IsShowingPopup() ? read + Clock.StepLength : 0;
        if (PopupDialog.showingDialogEnd)
            PopupDialog.Answer(-1);
        else if (UI.activePopup is PopupStory && read > Reading)
            Input.Feed(new InputEvent(InputKind.KeyPressed, default, Key.Escape));
        else if (UI.activePopup is PopupTip tip && read > 5)
            tip.Skip();
        else if (Game.state == GameState.Playing && step++ % StepsATap == 0)
            Game.player.UseWeapon();
    }
}

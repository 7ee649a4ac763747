using Emberway.Engine;

namespace Emberway.Tests.Content;

public sealed class DefinitionTests : IDisposable
{
    public void Dispose() => OrvDefinition.FlushAllDefs();

    static Sword[] Load(string json) => OrvDefinition.LoadJSONFile<SwordFile>(new Dictionary<string, string> { ["SwordFile"] = json })!.swords;

    [Fact]
    public void The_first_definition_with_an_id_is_registered_for_its_own_type()
    {
        Load(
            """{ "swords": [ { "id": 1, "niceName": "First", "enabled": true }, { "id": 1, "niceName": "Second" }, { "id": 2 } ], "shields": [ { "id": 1 } ], "weights": [ 1, 2 ], "spares": null }"""
        );

        Assert.Equal("First", OrvDefinition.LookupDefinition<Sword>(1)?.niceName);
        Assert.Equal([1, 2], OrvDefinition.GetDefs<Sword>().Select(sword => sword.id));
        Assert.Equal(1, OrvDefinition.GetEnabledCount<Sword>());
        Assert.NotNull(OrvDefinition.LookupDefinition<Shield>(1));
        Assert.Null(OrvDefinition.LookupDefinition<Shield>(2));
    }

    [Fact]
    public void A_missing_file_is_reported_and_registers_nothing()
    {
        Assert.Null(OrvDefinition.LoadJSONFile<SwordFile>(new Dictionary<string, string>()));
        Assert.Empty(OrvDefinition.GetDefs<Sword>());
    }

    [Fact]
    public void Only_a_changed_definition_is_verified_again()
    {
        var sword = new Sword { enabled = true, verified = true };
        Assert.Empty(sword.Verify());
        Assert.True(sword.IsEnabled());

        sword.dirty = true;
        Assert.Equal(["blunt"], sword.Verify());
        Assert.False(sword.IsEnabled());
    }

    [Theory]
    [InlineData(7, "", "Id: 7 ( <unnamed>)")]
    [InlineData(7, "Oak", "Id: 7 (Oak)")]
    public void A_definition_prints_its_id_and_name(int id, string name, string text) => Assert.Equal(text, new Sword { id = id, niceName = name }.ToString());

    [Fact]
    public void Validation_distinguishes_disabled_and_missing_ids()
    {
        Load("""{ "swords": [ { "id": 1, "enabled": true }, { "id": 2 } ] }""");
        var messages = new List<OrvDataMessage>();
        for (var id = 1; id <= 3; id++)
            OrvDefinition.CheckIfDefExistsAndEnabled<Sword>("Chest 4", id, messages, "prize");
        Assert.Equal(
            ["Chest 4 has an invalid prize of 2, Sword is disabled", "Chest 4 has an invalid prize of 3, Sword wasnt found"],
            messages.Select(message => message.message)
        );
    }

    [Fact]
    public void Validation_results_list_warnings_before_infos()
    {
        var none = new OrvDataValidationResults([]);
        Assert.Equal((true, "", "Verification Complete"), (none.valid, none.message, none.title));

        var some = new OrvDataValidationResults([new(eOrvDataMessageSeverity.Info, "fine"), new(eOrvDataMessageSeverity.Warning, "odd {0}", 5)]);
        Assert.Equal((true, "Verification Issues"), (some.valid, some.title));
        Assert.Equal(
            ["Verification Completed with Minor Issues: Errors[0], Warnings[1], Info[1]", "--Warnings--", "odd 5", "", "--Info--", "fine", "", ""],
            some.message.Split(Environment.NewLine)
        );
    }

    public static TheoryData<Type, string, string> SortedFiles =>
        new()
        {
            { typeof(CharacterClassDefDataFile), "characterClassDefs", "id" },
            { typeof(CharacterLevelDefs), "characterLevelDefs", "level" },
            { typeof(GearPerkDefDataFile), "gearPerkDefs", "id" },
            { typeof(ItemDefDataFile), "itemDefs", "id" },
            { typeof(KeyItemFile), "defs", "id" },
            { typeof(MailDataFile), "mailTemplates", "id" },
            { typeof(PlayerAchievementFile), "defs", "id" },
            { typeof(PlayerPerkDefDataFile), "perkDefs", "id" },
            { typeof(SkillDefs), "skillDefs", "id" },
            { typeof(DungeonDefsFile), "dungeonDefs", "dungeonId" },
            { typeof(BlessingDataFile), "blessings", "id" },
            { typeof(MerchantShopFile), "defs", "id" },
            { typeof(RushDefsFile), "rushDefs", "rushId" },
            { typeof(ToolDefsDataFile), "toolDefs", "id" },
        };

    [Theory]
    [MemberData(nameof(SortedFiles))]
    public void Definition_files_are_sorted_for_the_editor(Type type, string list, string key)
    {
        var file = (BaseDataFile)Json.Read(type, $$"""{ "{{list}}": [ { "{{key}}": 2 }, { "{{key}}": 0 }, { "{{key}}": 1 } ] }""", "");
        file.ProcessDataForDefEditor();
        var records = ((Array)type.GetField(list)!.GetValue(file)!).Cast<object>();
        Assert.Equal([0, 1, 2], records.Select(record => Convert.ToInt32(record.GetType().GetField(key)!.GetValue(record))));
    }

    [Fact]
    public void A_misspelt_key_is_an_error_in_content_but_not_in_saves()
    {
        const string Text = "{\n\"maxPlayerEnergi\": 50 }";
        var error = Assert.Throws<ContentException>(() => Json.ReadContent<MapModeFile>(Text, "defs/MapMode.json"));
        Assert.StartsWith("defs/MapMode.json, line 2: ", error.Message);
        Assert.Contains("maxPlayerEnergi", error.Message);
        Assert.Equal(new MapModeFile().maxPlayerEnergy, Json.Read<MapModeFile>(Text, "a save").maxPlayerEnergy);
    }

    [Fact]
    public void A_saved_file_can_be_loaded_again()
    {
        var folder = Directory.CreateTempSubdirectory("emberway").FullName;
        var file = new SwordFile
        {
            version = 3,
            swords =
            [
                new Sword
                {
                    id = 5,
                    niceName = "Élan",
                    enabled = true,
                },
            ],
        };
        OrvDefinition.SaveJSONData(new SwordFile(), $"{folder}/defs");
        OrvDefinition.SaveJSONData(file, $"{folder}/defs");
        var text = File.ReadAllText($"{folder}/defs/SwordFile.json");
        Directory.Delete(folder, true);
        Assert.Equal("Élan", Load(text)[0].niceName);
        Assert.Equal(file.ToJson(), text);
    }

    [Fact]
    public void An_imported_table_is_registered_and_saved_with_its_own_function()
    {
        object? saved = null;
        AI_DefManager.InitializeSpecialType(AI_DefManager.tempRaidData, DefFileType.Raids, data => saved = data);
        var table = AI_DefManager.GetDefFileForType(DefFileType.Raids)!;
        AI_DefManager.Reset();
        table.SaveFunc(table.Data);
        Assert.IsType<TempRaids>(saved);
        Assert.True(table.ValidateFunc().valid);
    }

    [Fact]
    public void Imported_tables_are_converted_to_definitions()
    {
        var node = new TempSkillTreeDef
        {
            skillDefId = 4,
            parentSkillDefId = 2,
            parentSkillReqLevel = 3,
            requiredLevel = 9,
            totalSkillPoints = 5,
            visualOrder = 1,
        }.GetFinal();
        Assert.Equal(
            (4, 2, 3, 9, 5, 1, -1),
            (
                node.skillDefId,
                node.parentSkillDefId,
                node.parentSkillRequiredLevel,
                node.requiredLevel,
                node.totalSkillPoints,
                node.visualOrder,
                node.grantAbilityDefId
            )
        );

        var rolled = new GearPerkDef { canBeRandomlySelected = true, applicableGearSubtypes = [GearSubtype.Sword, GearSubtype.Axe, GearSubtype.Helmet] };
        var given = new GearPerkDef { canBeRandomlySelected = false, applicableGearSubtypes = [GearSubtype.Sword] };
        new GearPerkDefDataFile { gearPerkDefs = [rolled, given] }.AddInGenericCases();
        Assert.Equal(
            [GearSubtype.Sword, GearSubtype.Axe, GearSubtype.Helmet, GearSubtype.GenericWeapon, GearSubtype.GenericHelmet],
            rolled.applicableGearSubtypes
        );
        Assert.Single(given.applicableGearSubtypes);

        var frame = new WeaponColliderFrame();
        frame.boxCollider.enabled = frame.circleCollider.enabled = true;
        new GlobalGearValues { abilityColliders = [new() { frames = [frame] }] }.MigrateColliderStuff();
        Assert.Equal((true, false), (frame.boxCollider.enabled, frame.circleCollider.enabled));
    }

    sealed class Sword : OrvDefinition
    {
        public override List<string> ErrorCheck() => ["blunt"];
    }

    sealed class Shield : OrvDefinition;

    sealed class SwordFile : OrvJSONDefinitionFile<SwordFile>
    {
        public Sword[] swords = [];
        public List<Shield> shields = [];
        public int[] weights = [];
        public Shield[]? spares = null;
    }
}

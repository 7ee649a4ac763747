namespace Emberway;

public static partial class PlayerManager
{
    public static bool processingRequest;

    /// <summary>Raised after the hero has taken the new class.</summary>
    public static event Action? OnClassSwitch;

    static Dictionary<CharacterClass, CharacterClassInst> _classInstances = [];
    static CharacterClass _currentClass;

    /// <summary>Classes that the content has switched off for now. They wait in the save, with all they have reached.</summary>
    static List<CharacterClassInst> disabledClasses = [];

    public static CharacterClassInst? GetClassInstance(CharacterClass characterClass) => _classInstances.GetValueOrDefault(characterClass);

    public static CharacterClassInst? CurrentClassInst => GetClassInstance(_currentClass);

    public static List<CharacterClassInst> AllClassInstances() => [.. _classInstances.Values];

    public static List<CharacterClassInst> GetAllClassInstances() => AllClassInstances();

    public static CharacterClass CurrentCharacterClass
    {
        get => _currentClass;
        set
        {
            _currentClass = value;
            RefreshDisplayData();
        }
    }

    public static CharacterClassDef? PlayerClassDef => DefManager.GetCharacterDefForClass(_currentClass);

    public static string PlayerClassNameString => LocalizationManager.GetText("character_class_name_" + (int)_currentClass);

    public static int PlayerLevel => CurrentClassInst?.level ?? 1;

    public static string PlayerLevelString => LocalizationManager.GetText("ui_common_level").Replace("{LEVEL}", PlayerLevel.ToString());

    public static int HighestLevel() => Math.Max(1, GetMaxCharacterLevel());

    public static int GetMaxCharacterLevel() => _classInstances.Values.Select(inst => inst.level).DefaultIfEmpty().Max();

    public static bool IsVellTownUnlocked() => keyItems.HasKeyItem(0);

    public static bool AnyNewClasses() => _classInstances.Values.Any(inst => inst.isNew);

    public static bool AnyNewSkills() => CurrentClassInst?.HasNewSkills() ?? false;

    public static bool IsAbilityInAbilitySlotIndex(int index) => CurrentClassInst?.GetInstanceIdForSlot(EquipSlotType.Ability, index) is not (null or -1);

    static void SetClasses(CharacterClassInst[] saved)
    {
        _classInstances = [];
        disabledClasses = [.. saved.Where(inst => DefManager.IsCharacterClassDisabled(inst.classDefId))];
        Fill(_classInstances, saved.Except(disabledClasses), inst => inst.classDefId);
        foreach (var inst in _classInstances.Values)
        {
            inst.Initialize();
            inst.isNew |= Game.localDataInstance.CheckForNotification((long)inst.classDefId, NotificationType.Class);
        }
        if (CurrentClassInst is null && _classInstances.Count > 0)
            _currentClass = _classInstances.Keys.First();
    }

    public static void AddClassInstance(CharacterClassInst inst)
    {
        if (_classInstances.TryAdd(inst.classDefId, inst))
            inst.Initialize();
    }

    public static bool AddNewClassInstances(CharacterClassInst[]? newClasses)
    {
        foreach (var inst in newClasses ?? [])
            AddClassInstance(inst);
        return newClasses is { Length: > 0 };
    }

    public static void TrySwitchCharacter(CharacterClass toClass) => HandleSwitchResponse(toClass);

    public static void HandleSwitchResponse(CharacterClass toClass)
    {
        if (!_classInstances.ContainsKey(toClass))
            return;
        CurrentCharacterClass = toClass;
        hero?.SetClassInst(CurrentClassInst!);
        OnClassSwitch?.Invoke();
        SavePlayerData(false);
    }
}

namespace Emberway;

/// <summary>Tracks which residents have come home, and which of them the player hasn't visited since.</summary>
public sealed class NPCTracking
{
    /// <summary>The residents who are at home, as last saved.</summary>
    public NPCState[] npcStates = [];

    const float BannerSeconds = 3;

    readonly SortedDictionary<Character, NPCStateType> residents = [];
    readonly SortedSet<Character> fresh = [];

    /// <summary>The saved text until it is first needed; null afterwards.</summary>
    string? unread = "";

    SortedDictionary<Character, NPCStateType> Residents
    {
        get
        {
            if (unread is { } saved)
                Read(saved);
            return residents;
        }
    }

    public int Population => Residents.Values.Count(state => state != NPCStateType.Closed);

    public void BuildResidentLookup()
    {
        residents.Clear();
        fresh.Clear();
        foreach (var node in Game.Def.vellTownDef.nodes)
        {
            if (node.resident != Character.None)
                residents[node.resident] = node.homeAtFirst ? NPCStateType.InTown : NPCStateType.Closed;
        }
    }

    /// <param name="updatedTrackingJSON">Empty for a new player: then some residents are at home already.</param>
    public void ReloadNPCTracking(string updatedTrackingJSON) => unread = updatedTrackingJSON;

    void Read(string saved)
    {
        unread = null;
        BuildResidentLookup();
        if (saved == "")
            return;
        try
        {
            npcStates = Json.Read<NPCTracking>(saved, nameof(NPCTracking)).npcStates;
        }
        catch (ContentException error)
        {
            Log.Error($"The states of the town's residents can't be read and begin anew: {error.Message}");
            return;
        }
        foreach (var known in npcStates.Where(known => IsResident(known.npc)))
        {
            residents[known.npc] = known.state;
            if (Game.localDataInstance.GetNotificationsForType(NotificationType.VellTown).Contains((long)known.npc))
                fresh.Add(known.npc);
        }
    }

    public bool IsResident(Character character) => Residents.ContainsKey(character);

    public NPCStateType GetNPCState(Character chara) => Residents.GetValueOrDefault(chara, NPCStateType.NonResident);

    public bool NPCIsInState(Character chara, NPCStateType state) => IsResident(chara) && Residents[chara] == state;

    public bool IsNPCNew(Character chara) => Residents.ContainsKey(chara) && fresh.Contains(chara);

    /// <summary>Returns true when the character has just come home.</summary>
    public bool UpdateNPCState(Character chara, NPCStateType state)
    {
        if (!IsResident(chara))
            return false;
        var comesHome = Residents[chara] == NPCStateType.Closed && state != NPCStateType.Closed;
        Residents[chara] = state;
        if (comesHome && fresh.Add(chara))
            Game.localDataInstance.AddNotification((long)chara, NotificationType.VellTown);
        return comesHome;
    }

    /// <summary>
    /// Residents go home after meeting the hero, and the player is told where to find them. Before the town is open nothing is said: later its button
    /// shows that somebody new is there.
    /// </summary>
    public void MeetOnTheRoad(Character chara)
    {
        if (!UpdateNPCState(chara, NPCStateType.InTown))
            return;
        PlayerManager.SavePlayerData(toCloud: false);
        Game.SaveLocalDataToDisk();
        if (!PlayerManager.IsVellTownUnlocked())
            return;
        UI.QueueEventOnScreen(
            Game.Def.charDefs.GetChar(chara)?.Name ?? "",
            Game.TEXT("ui_town_goes_home"),
            UIAnimationType.NONE,
            BannerSeconds,
            UISubType.ScreenHUD
        );
    }

    public void VisitedResident(Character chara)
    {
        fresh.Remove(chara);
        Game.localDataInstance.CheckForNotification((long)chara, NotificationType.VellTown);
    }

    public long[] GetNewVellTownResidents() => [.. Residents.Keys.Where(fresh.Contains).Select(chara => (long)chara)];

    public string PrepareAndReturnSerializedJSONString()
    {
        if (unread is not null)
            return unread;
        npcStates = [.. Residents.Where(pair => pair.Value != NPCStateType.Closed).Select(pair => new NPCState { npc = pair.Key, state = pair.Value })];
        return Json.Write(this);
    }
}

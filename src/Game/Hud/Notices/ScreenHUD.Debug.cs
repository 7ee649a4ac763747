namespace Emberway;

/// <summary>For developers: a log of the last hits, and the chance that the next monster drops gear.</summary>
public sealed partial class ScreenHUD
{
    const int MAX_LOG_MESSAGES = 11;

    readonly Queue<string> _logMessages = [];
    bool _debugLogActive;

    UILabel DebugLogLabel_UILabel = null!;
    UILabel CurrentLootDrop_UILabel = null!;

    public bool ShowsDebugLog => _debugLogActive;

    public void AddDebugMessage(string message)
    {
        _logMessages.Enqueue(message);
        if (_logMessages.Count > MAX_LOG_MESSAGES)
            _logMessages.Dequeue();
        if (_debugLogActive)
            DebugLogLabel_UILabel.Text = string.Join('\n', _logMessages);
    }

    public void ToggleDebugLog()
    {
        _debugLogActive = !_debugLogActive && ScreenDebug.IsDeveloper;
        DebugLogLabel_UILabel.Object.SetActive(_debugLogActive);
        CurrentLootDrop_UILabel.Object.SetActive(_debugLogActive);
        ClearDebugMessages();
        Game.DamageLabelCreated -= NoteBlow;
        if (_debugLogActive)
            Game.DamageLabelCreated += NoteBlow;
    }

    void ClearDebugMessages()
    {
        _logMessages.Clear();
        DebugLogLabel_UILabel.Text = "";
    }

    void NoteBlow(Vector3 place, string amount, DamageFontType kind) => AddDebugMessage($"{kind} {amount}");

    void DEBUG_RefreshDebugUi()
    {
        if (_debugLogActive)
            CurrentLootDrop_UILabel.Text = FormattableString.Invariant($"{_player.gearDropTicker:0.0}");
    }
}

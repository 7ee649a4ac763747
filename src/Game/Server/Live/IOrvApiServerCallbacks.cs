namespace Emberway;

/// <summary>Receives messages that concern the whole game instead of a single request.</summary>
public interface IOrvApiServerCallbacks
{
    void VersionMismatchCallback(string version);

    void ServerErrorCallback(SpecialCaseServerResponse_V3 specialResponse);

    void InvalidSessionCallback();

    void HighLoadCallback();

    void InMaintenanceModeCallback();

    void SetMaintenanceModeTime(int maintenanceModeUnixStartTime);

    void SetNewVersionTime(int newVersionUnixStartTime);

    void Banned(string playerCode);
}

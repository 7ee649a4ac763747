namespace Emberway;

/// <summary>Is told what concerns the whole game and not one request.</summary>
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

/*
 * Keeps one maintenance banner and one new-version banner, shared by all bars. A start time goes
 * straight to its banner while a bar exists; otherwise it waits in a static field until
 * InitializeSlideouts runs for the next bar. Ticking then drives both countdowns.
 */
namespace Emberway;

/// <summary>The server's announcements hang below the newest bar.</summary>
public sealed partial class CmpTopInfo
{
    static BannerShowInfo? _maintenanceInfo;
    static BannerShowInfo? _newVersionInfo;

    // Set before a bar existed.
    static int _maintenanceStartUnixTime = -1;
    static int _newVersionStartUnixTime = -1;

    Transform MaintenanceModeContainer_T = null!;
    UILabel MaintenanceModeLabel_UILabel = null!;
    Transform NewVersionContainer_T = null!;
    UILabel NewVersionLabel_UILabel = null!;

    public static void SetMaintenanceModeStartTime(int startTime) => SetStartTime(_maintenanceInfo, ref _maintenanceStartUnixTime, startTime);

    public static void SetNewVersionStartTime(int startTime) => SetStartTime(_newVersionInfo, ref _newVersionStartUnixTime, startTime);

    static void SetStartTime(BannerShowInfo? banner, ref int pending, int startTime)
    {
        if (startTime == -1)
            return;
        // A banner outlives its bar, so its existence alone doesn't mean that there is something
        // to slide it on.
        if (banner is not null && bars.Count > 0)
            banner.SetStartTime(startTime);
        else
            pending = startTime;
    }

    void InitializeSlideouts()
    {
        // Existing banners are kept, so a new bar continues their countdowns and doesn't repeat
        // limits already shown.
        _maintenanceInfo ??= new BannerShowInfo("ui_server_maintenance_mode_time", 60, 120, 300, 600);
        _newVersionInfo ??= new BannerShowInfo("ui_server_new_version", 60, 120, 300, 600, 900);
        // Binding comes first, since setting a time may start a slide on the container at once.
        _maintenanceInfo.Bind(MaintenanceModeContainer_T, MaintenanceModeLabel_UILabel);
        _newVersionInfo.Bind(NewVersionContainer_T, NewVersionLabel_UILabel);
        _maintenanceInfo.SetStartTime(_maintenanceStartUnixTime);
        _newVersionInfo.SetStartTime(_newVersionStartUnixTime);
        // Cleared once handed over, or the next bar would put an old time over a newer one. The
        // banners ignore -1.
        _maintenanceStartUnixTime = _newVersionStartUnixTime = -1;
    }

    static void TickBanners(float dt)
    {
        _newVersionInfo?.Tick(dt);
        _maintenanceInfo?.Tick(dt);
    }

    static void StopSlides()
    {
        _maintenanceInfo?.StopSlide();
        _newVersionInfo?.StopSlide();
    }

    static void ResetBanners()
    {
        _maintenanceInfo = _newVersionInfo = null;
        _maintenanceStartUnixTime = _newVersionStartUnixTime = -1;
    }
}

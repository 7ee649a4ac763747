using Tmds.DBus.Protocol;

namespace Emberway;

/// <summary>Shows reminders to the player.</summary>
public interface INotificationService
{
    /// <param name="clicked">May be called on another thread.</param>
    void Show(DesktopReminders.Reminder reminder, Action clicked);

    /// <summary>Removes the reminders that are still on the screen or in the desktop's list.</summary>
    void RemoveShown();
}

/// <summary>The notification service of a Linux desktop, reached over the session's D-Bus. Other systems show nothing.</summary>
public sealed class NotificationService : INotificationService
{
    const string Service = "org.freedesktop.Notifications";
    const string ServicePath = "/org/freedesktop/Notifications";

    /// <summary>The action that the service reports for a click on the notification itself.</summary>
    const string DefaultAction = "default";

    /// <summary>The service chooses how long the notification stays.</summary>
    const int UsualTime = -1;

    readonly Dictionary<uint, Action> shown = [];
    DBusConnection? connection;

    /// <summary>The calls are made one after another, so that a reminder can't appear after it has been removed.</summary>
    Task calls = Task.CompletedTask;

    public void Show(DesktopReminders.Reminder reminder, Action clicked)
    {
        var (smallIcon, largeIcon) = (FileAddress(reminder.smallIcon), FileAddress(reminder.largeIcon));
        Call(async () =>
        {
            var bus = connection ??= await Connect();
            var message = Notification(bus, reminder.title, reminder.body, smallIcon, largeIcon);
            var number = await bus.CallMethodAsync(message, static (answer, _) => answer.GetBodyReader().ReadUInt32());
            lock (shown)
                shown[number] = clicked;
        });
    }

    public void RemoveShown() =>
        Call(() =>
        {
            lock (shown)
            {
                foreach (var number in shown.Keys)
                    connection?.TrySendMessage(Removal(connection, number));
                shown.Clear();
            }
            return Task.CompletedTask;
        });

    void Call(Func<Task> call) =>
        calls = calls.ContinueWith(_ => Try(call), CancellationToken.None, TaskContinuationOptions.None, TaskScheduler.Default).Unwrap();

    async Task Try(Func<Task> call)
    {
        try
        {
            await call();
        }
        catch (Exception error) when (error is DBusExceptionBase or IOException or PlatformNotSupportedException)
        {
            Log.Info($"The desktop didn't show a reminder: {error.Message}");
            // A service that refuses one reminder still shows the earlier ones, and reports clicks on them.
            if (error is DBusErrorReplyException)
                return;
            connection?.Dispose();
            connection = null;
        }
    }

    async Task<DBusConnection> Connect()
    {
        if (!OperatingSystem.IsLinux() || DBusAddress.Session is not { } address)
            throw new PlatformNotSupportedException("there is no D-Bus session");
        var bus = new DBusConnection(address);
        await bus.ConnectAsync();
        await bus.WatchSignalAsync<(uint Number, string Action)>(Service, ServicePath, Service, "ActionInvoked", ReadAction, OnAction, ObserverFlags.None);
        return bus;
    }

    static (uint Number, string Action) ReadAction(Message message, object? state)
    {
        var reader = message.GetBodyReader();
        return (reader.ReadUInt32(), reader.ReadString());
    }

    /// <summary>The service reports the clicks on every program's notifications.</summary>
    void OnAction(Notification<(uint Number, string Action)> signal)
    {
        if (!signal.HasValue || signal.Value.Action != DefaultAction)
            return;
        Action? clicked;
        lock (shown)
            shown.Remove(signal.Value.Number, out clicked);
        clicked?.Invoke();
    }

    static MessageBuffer Notification(DBusConnection bus, string title, string body, string smallIcon, string largeIcon)
    {
        using var writer = bus.GetMessageWriter();
        writer.WriteMethodCallHeader(Service, ServicePath, Service, "Notify", "susssasa{sv}i");
        writer.WriteString("Emberway");
        writer.WriteUInt32(0);
        writer.WriteString(smallIcon);
        writer.WriteString(title);
        writer.WriteString(body);
        writer.WriteArray(new[] { DefaultAction, "Emberway" });
        writer.WriteDictionary(new Dictionary<string, VariantValue> { ["image-path"] = largeIcon, ["sound-name"] = "message-new-instant" });
        writer.WriteInt32(UsualTime);
        return writer.CreateMessage();
    }

    static MessageBuffer Removal(DBusConnection bus, uint number)
    {
        using var writer = bus.GetMessageWriter();
        writer.WriteMethodCallHeader(Service, ServicePath, Service, "CloseNotification", "u", MessageFlags.NoReplyExpected);
        writer.WriteUInt32(number);
        return writer.CreateMessage();
    }

    static string FileAddress(string icon) => Resources.TryFind($"Textures/{icon}.png", out var file) ? new Uri(file).AbsoluteUri : "";
}

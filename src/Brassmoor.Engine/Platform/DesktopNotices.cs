using System.Collections.Concurrent;
using System.Net;
using Tmds.DBus.Protocol;

namespace Brassmoor.Engine;

/// <summary>The notices of a Linux desktop: small messages that come up beside whatever the player does.</summary>
/// <param name="address">Of the session's bus; null where there is none.</param>
public sealed class DesktopNotices(string application, string? address) : IDisposable
{
    const string Service = "org.freedesktop.Notifications", Path = "/org/freedesktop/Notifications";
    const uint NewNotice = 0;
    const int UsualTime = -1;

    readonly ConcurrentDictionary<uint, string> shown = [];
    Task<DBusConnection>? connection;
    bool readsMarkup;

    /// <summary>So long may the desktop take to show one.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(5);

    /// <summary>The player has clicked on one of them. It is called on any thread.</summary>
    public event Action? Clicked;

    /// <summary>Shows a notice. False when nobody here takes it.</summary>
    public async Task<bool> Show(string title, string text)
    {
        if (address == null)
            return false;
        try
        {
            await Send(title, text).WaitAsync(Patience);
            return true;
        }
        catch (Exception) // whatever is wrong with somebody else's service: there is another way to tell the player
        {
            Dispose();
            return false;
        }
    }

    async Task Send(string title, string text)
    {
        var bus = await (connection ??= Connect());
        var notice = Notify(bus, title, readsMarkup ? WebUtility.HtmlEncode(text) : text);
        var id = await bus.CallMethodAsync(notice, static (message, _) => message.GetBodyReader().ReadUInt32());
        shown[id] = title;
    }

    async Task<DBusConnection> Connect()
    {
        var bus = new DBusConnection(address!);
        try
        {
            await bus.ConnectAsync();
            readsMarkup = (await bus.CallMethodAsync(Call(bus, "GetCapabilities"), static (message, _) => message.GetBodyReader().ReadArrayOfString()))
                .Contains("body-markup");
            await bus.WatchSignalAsync(Service, Path, Service, "ActionInvoked", static (message, _) => message.GetBodyReader().ReadUInt32(),
                (Notification<uint> notice) => HandleClick(notice.Value), ObserverFlags.None, emitOnCapturedContext: false);
            return bus;
        }
        catch
        {
            bus.Dispose();
            throw;
        }
    }

    void HandleClick(uint id)
    {
        if (shown.TryRemove(id, out _))
            Clicked?.Invoke();
    }

    static MessageBuffer Call(DBusConnection bus, string method)
    {
        using var writer = bus.GetMessageWriter();
        writer.WriteMethodCallHeader(Service, Path, Service, method);
        return writer.CreateMessage();
    }

    MessageBuffer Notify(DBusConnection bus, string title, string text)
    {
        using var writer = bus.GetMessageWriter();
        writer.WriteMethodCallHeader(Service, Path, Service, "Notify", "susssasa{sv}i");
        writer.WriteString(application);
        writer.WriteUInt32(NewNotice);
        writer.WriteString("applications-games");
        writer.WriteString(title);
        writer.WriteString(text);
        writer.WriteArray((string[])["default", application]); // a click on the notice itself
        writer.WriteDictionary((KeyValuePair<string, VariantValue>[])[]);
        writer.WriteInt32(UsualTime);
        return writer.CreateMessage();
    }

    public void Dispose()
    {
        if (connection is { IsCompletedSuccessfully: true, Result: var bus })
            bus.Dispose();
        connection = null;
    }
}

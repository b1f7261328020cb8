using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Brassmoor.Backend;

/// <summary>The server on a port of this machine, for two games at once. Nobody else can reach it.</summary>
public sealed class LoopbackServer : IDisposable
{
    readonly GameServer server;
    readonly HttpListener listener = new();

    /// <summary>Opens the port; 0 takes a free one.</summary>
    public LoopbackServer(GameServer server, int port = 0)
    {
        this.server = server;
        Address = new Uri($"http://127.0.0.1:{(port == 0 ? FreePort() : port)}");
        listener.Prefixes.Add($"{Address}");
        listener.Start();
    }

    public Uri Address { get; }

    /// <summary>Answers until the server is closed.</summary>
    public async Task Run()
    {
        while (listener.IsListening)
        {
            try
            {
                _ = Answer(await listener.GetContextAsync().ConfigureAwait(false));
            }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
        }
    }

    public void Dispose() => listener.Close();

    async Task Answer(HttpListenerContext context)
    {
        try
        {
            await Write(context.Response, await Ask(context.Request).ConfigureAwait(false)).ConfigureAwait(false);
        }
        catch (Exception e) when (e is HttpListenerException or IOException or ObjectDisposedException)
        {
            // The game hung up.
        }
    }

    /// <summary>Whoever knows a player's id is the player, so a web page must not ask in our name.</summary>
    async Task<Response> Ask(HttpListenerRequest request)
    {
        if (request.Url is not { IsLoopback: true } url)
            return new(403);
        var body = new MemoryStream();
        await request.InputStream.CopyToAsync(body).ConfigureAwait(false);
        return server.Answer(new(request.HttpMethod, url.PathAndQuery, body.ToArray()));
    }

    static async Task Write(HttpListenerResponse output, Response response)
    {
        if (response.Late > TimeSpan.Zero)
            await Task.Delay(response.Late).ConfigureAwait(false);
        var body = Encoding.UTF8.GetBytes(response.Body);
        output.StatusCode = response.Status;
        output.ContentType = "application/json";
        output.ContentLength64 = body.Length;
        await output.OutputStream.WriteAsync(response.IsCut ? body.AsMemory(0, body.Length / 2) : body).ConfigureAwait(false);
        if (response.IsCut)
            output.Abort();
        else
            output.Close();
    }

    static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}

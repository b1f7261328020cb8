using System.Net;
using System.Net.Sockets;

namespace Brassmoor.Backend;

/// <summary>The server on a port of this machine, for two games at once. Nobody else can reach it.</summary>
public sealed class LoopbackServer : IDisposable
{
    /// <summary>So many requests may be open at once.</summary>
    const int MaxRequests = 300;

    readonly GameServer server;
    readonly HttpListener listener = new();
    int openRequests;

    /// <summary>Opens the port; 0 takes a free one.</summary>
    public LoopbackServer(GameServer server, int port = 0)
    {
        this.server = server;
        Address = new Uri($"http://127.0.0.1:{(port == 0 ? FreePort() : port)}");
        listener.Prefixes.Add($"{Address}");
        listener.Start();
    }

    public Uri Address { get; }

    /// <summary>So long may a request take to arrive, and an answer to be fetched.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(10);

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
            var isCrowded = Interlocked.Increment(ref openRequests) > MaxRequests;
            await Write(context.Response, isCrowded ? new(503) : await AskInTime(context.Request).ConfigureAwait(false)).ConfigureAwait(false);
        }
        catch (Exception)
        {
            // The game hung up, or does not take its answer.
            context.Response.Abort();
        }
        finally
        {
            Interlocked.Decrement(ref openRequests);
        }
    }

    async Task<Response> AskInTime(HttpListenerRequest request)
    {
        try
        {
            return await Ask(request).WaitAsync(Patience).ConfigureAwait(false);
        }
        catch (TimeoutException)
        {
            return new(408);
        }
    }

    /// <summary>Whoever knows a player's id is the player, so a web page must not ask in our name.</summary>
    async Task<Response> Ask(HttpListenerRequest request)
    {
        var body = await ReadAtMost(Records.MaxBytes, request.InputStream).ConfigureAwait(false);
        return request.Url is not { IsLoopback: true } url ? new(403)
            : body == null ? new(413)
            : server.Answer(new(request.HttpMethod, url.PathAndQuery, body));
    }

    /// <summary>All that was sent, or null when it was more. It is read to its end: before that, nobody listens to an answer.</summary>
    static async Task<byte[]?> ReadAtMost(int maxBytes, Stream input)
    {
        var (body, part, length) = (new MemoryStream(), new byte[16384], 0L);
        for (int count; (count = await input.ReadAsync(part).ConfigureAwait(false)) > 0;)
            if ((length += count) <= maxBytes)
                body.Write(part, 0, count);
        return length <= maxBytes ? body.ToArray() : null;
    }

    async Task Write(HttpListenerResponse output, Response response)
    {
        if (response.Late > TimeSpan.Zero)
            await Task.Delay(response.Late).ConfigureAwait(false);
        var body = response.Body;
        output.StatusCode = response.Status;
        output.ContentType = response.ContentType;
        output.ContentLength64 = body.Length;
        output.KeepAlive = response.Status is not (408 or 503);
        if (!response.IsHead)
            await output.OutputStream.WriteAsync(response.IsCut ? body.AsMemory(0, body.Length / 2) : body).AsTask().WaitAsync(Patience).ConfigureAwait(false);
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

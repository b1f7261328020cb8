using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Brassmoor.Backend;

/// <summary>
/// The server on a port of this machine, for two games at once. Nobody else can reach it. Each connection brings one request and takes
/// its answer, and has only so much time for both.
/// </summary>
public sealed class LoopbackServer : IDisposable
{
    /// <summary>So many connections may be open at once. For one more the oldest is closed: most likely it is silent.</summary>
    const int MaxConnections = 300;

    static readonly TimeSpan restWhenCrowded = TimeSpan.FromSeconds(0.1);

    readonly GameServer server;
    readonly TcpListener listener;
    readonly List<TcpClient> open = [];
    volatile bool isClosed;

    /// <summary>Opens the port; 0 takes a free one.</summary>
    public LoopbackServer(GameServer server, int port = 0)
    {
        (this.server, listener) = (server, new(IPAddress.Loopback, port));
        listener.Start();
        Address = new Uri($"http://{listener.LocalEndpoint}");
    }

    public Uri Address { get; }

    /// <summary>So long may a request take to arrive, and an answer to be fetched.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(10);

    /// <summary>Answers until the server is closed.</summary>
    public async Task Run()
    {
        while (!isClosed)
        {
            try
            {
                _ = Answer(await listener.AcceptTcpClientAsync().ConfigureAwait(false));
            }
            catch (Exception) when (isClosed)
            {
                return;
            }
            catch (SocketException)
            {
                await Task.Delay(restWhenCrowded).ConfigureAwait(false); // the machine has no room for more connections
            }
        }
    }

    public void Dispose()
    {
        isClosed = true;
        listener.Dispose();
    }

    async Task Answer(TcpClient client)
    {
        MakeRoomFor(client);
        try
        {
            using var connection = client.GetStream();
            var response = await Ask(connection).ConfigureAwait(false);
            if (response.Late > TimeSpan.Zero)
                await Task.Delay(response.Late).ConfigureAwait(false);
            using var patience = new CancellationTokenSource(Patience);
            await connection.WriteAsync(ToBytes(response), patience.Token).ConfigureAwait(false);
            client.Client.Shutdown(SocketShutdown.Send);
            await connection.CopyToAsync(Stream.Null, patience.Token).ConfigureAwait(false); // who still sends would not hear the answer
        }
        catch (Exception)
        {
            // The game hung up, or does not take its answer.
        }
        finally
        {
            client.Dispose();
            lock (open)
                open.Remove(client);
        }
    }

    void MakeRoomFor(TcpClient client)
    {
        lock (open)
        {
            open.Add(client);
            if (open.Count <= MaxConnections)
                return;
            open[0].Dispose();
            open.RemoveAt(0);
        }
    }

    async Task<Response> Ask(Stream connection)
    {
        using var patience = new CancellationTokenSource(Patience);
        try
        {
            var (request, status) = await HttpReader.Read(connection, patience.Token).ConfigureAwait(false);
            return request == null ? new(status) : server.Answer(request);
        }
        catch (OperationCanceledException)
        {
            return new(408);
        }
    }

    static byte[] ToBytes(Response response)
    {
        var length = response.Status == 204 ? "" : $"Content-Length: {response.Body.Length}\r\n";
        var head = $"HTTP/1.1 {response.Status} \r\nContent-Type: {response.ContentType}\r\n{length}Connection: close\r\n\r\n";
        var body = response.IsHead ? [] : response.IsCut ? response.Body[..(response.Body.Length / 2)] : response.Body;
        return [.. Encoding.ASCII.GetBytes(head), .. body];
    }
}

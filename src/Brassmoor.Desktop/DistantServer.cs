using Brassmoor.Model;

namespace Brassmoor.Desktop;

/// <summary>
/// The way to a server elsewhere. Whoever knows a player's id can play for him, so a request that carries it goes to that server and nowhere
/// else, whatever it answers. The files of events may lie with others.
/// </summary>
public sealed class DistantServer : DelegatingHandler
{
    readonly HttpMessageInvoker others = new(new SocketsHttpHandler());

    DistantServer() : base(new SocketsHttpHandler { AllowAutoRedirect = false })
    {
    }

    public static HttpClient Connect(Uri address) => new(new DistantServer()) { BaseAddress = address };

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        request.Headers.Contains(ServerRequest.PlayerHeader) ? base.SendAsync(request, cancellationToken) : others.SendAsync(request, cancellationToken);

    protected override void Dispose(bool disposing)
    {
        others.Dispose();
        base.Dispose(disposing);
    }
}

using System.Globalization;
using System.Net.Http.Headers;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Brassmoor.Model;

/// <summary>One call to the game's server: what is asked, and what is done with the answer. It is sent once.</summary>
public abstract class ServerRequest(GameState game, HttpMethod method, string path)
{
    /// <summary>Who asks.</summary>
    public const string PlayerHeader = "PLAYER_GUID";

    const int TimeoutSeconds = 8;

    protected const int Megabyte = 1 << 20;

    public readonly GameState Game = game;

    public virtual RequestType Type => RequestType.Irrelevant;

    public override string ToString() => GetType().Name;

    /// <summary>A longer answer is none.</summary>
    protected virtual int MaxAnswerBytes => Megabyte;

    /// <summary>Brings so much that it may take its time: it is late only when nothing more comes.</summary>
    protected virtual bool IsDownload => false;

    /// <summary>How much of the answer has come.</summary>
    public long BytesReceived => call?.BytesReceived ?? 0;

    ServerLine.Call? call;

    /// <summary>The JSON to send, if there is any; written when the request leaves.</summary>
    protected virtual string? CreateUploadData() => null;

    /// <summary>Takes the answer. The status that it returns decides whether the request has succeeded: from 200 to 204 it has.</summary>
    protected virtual int OnResponse(ServerAnswer answer) => answer.Status;

    public virtual void OnSuccess()
    {
    }

    public virtual void OnFailure()
    {
    }

    /// <summary>Sends it; <paramref name="finished"/> hears in a later step whether it has succeeded.</summary>
    internal void Send(Action<bool> finished)
    {
        var message = new HttpRequestMessage(method, path);
        if (path[0] == '/')
            Introduce(message.Headers);
        call = new(TimeoutSeconds, MaxAnswerBytes, answer => finished(Take(answer) is >= 200 and <= 204)) { IsDownload = IsDownload };
        Game.Server.Line.Send(message, CreateUploadData(), call);
    }

    /// <summary>Tells who asks. Whoever knows a player's id can play for him, so nobody but the game's server learns it.</summary>
    void Introduce(HttpRequestHeaders headers)
    {
        headers.Add("CLIENT_VERSION", GameState.clientVersion.ToString(CultureInfo.InvariantCulture));
        headers.Add(PlayerHeader, Game.Player.UserGuid.Length > 0 ? Game.Player.UserGuid : "unset");
        headers.Add("DEVICE_ID", Game.Surroundings.Device.Id);
        headers.Add("UNIX_TIME_MS", Game.ZvTime.NowMs.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>Whatever is wrong with an answer, the request has failed and nothing else.</summary>
    int Take(ServerAnswer? answer)
    {
        try
        {
            return answer == null ? 0 : OnResponse(answer);
        }
        catch (Exception e)
        {
            var report = new GenericMessage($"SendRequestCoroutine {e.GetType().Name}");
            report.details["request_type"] = ToString();
            report.details["unscaled_time"] = Math.Round(Game.ZvTime.UnscaledTime, 1);
            report.details["exception"] = e.ToString();
            Game.Server.SendGenericMessage(report);
            return 0;
        }
    }
}

/// <summary>Asks for a record. A missing one counts as a failure, so that it is asked for again.</summary>
public abstract class GetRequest<T>(GameState game, string path, JsonTypeInfo<T> type) : ServerRequest(game, HttpMethod.Get, path)
    where T : class
{
    protected abstract void Handle(T answer);

    protected override int OnResponse(ServerAnswer answer)
    {
        if (answer.Status != 200)
            return answer.Status;
        if (answer.Read(type) is not { } record)
            return 0;
        Handle(record);
        return answer.Status;
    }
}

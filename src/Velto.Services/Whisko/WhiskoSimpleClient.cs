using System.Diagnostics;
using Whisko.Network;
using Whisko.Transport;

namespace Whisko;

/// <summary>The player's connection to the chat: proves who he is, pairs answers with requests and tells what others say. Everything is told on the scene's thread.</summary>
/// <remarks>Further file: Requests (what can be asked of the service).</remarks>
public partial class WhiskoSimpleClient : EngineTcpClient
{
    public const string Version = "0.5.0";
    public const string LastWhisperIdKey = "Whisko/LastWhisperId";
    const int LeaveStep = 10;

    readonly Dictionary<int, Waiting> _waiting = [];
    readonly List<int> _expired = [];

    /// <summary>A request without an answer so far.</summary>
    sealed record Waiting(Type Answer, Action<IBase?> Callback, TimeSpan Patience)
    {
        public readonly long Since = Stopwatch.GetTimestamp();
    }

    public Config Config { get; } = new();

    public event Action? OnAuthorized;
    public event Action<Publish>? OnPublish;
    public event Action<Whisper>? OnWhisper;
    public event Action<Notify>? OnNotify;
    public event Action<Unnotify>? OnUnnotify;

    public bool IsAuthorized { get; private set; }
    public bool IsListening { get; private set; }
    public bool IsDisconnecting { get; private set; }
    public string ChannelId { get; private set; } = "";

    /// <summary>The user as the service knows him; empty without a connection.</summary>
    public string UserId { get; private set; } = "";

    /// <summary>The last whisper to the user that has arrived, also in earlier runs; the service sends what came after it.</summary>
    public long LastWhisperId { get; private set; }

    /// <summary>Under which it is kept for that user: one machine may have several.</summary>
    public static string LastWhisperIdKeyOf(string userId) => $"{LastWhisperIdKey}/{userId}";

    public static WhiskoSimpleClient Instantiate(Func<Routine<string?>> onAuthToken, float timeout = Config.DefaultTimeout) =>
        Instantiate<WhiskoSimpleClient>(onAuthToken, timeout);

    protected static T Instantiate<T>(Func<Routine<string?>> onAuthToken, float timeout)
        where T : WhiskoSimpleClient, new()
    {
        var client = new SceneObject("WhiskoClient").Add<T>();
        client.Config.OnAuthToken = onAuthToken;
        client.Config.Timeout = timeout;
        return client;
    }

    protected override int AnswersDue => _waiting.Count;

    /// <summary>Takes leave of the service, which then ends the connection.</summary>
    public override void Close()
    {
        if (Status == ConnectionStatus.Disconnected)
            return;
        if (IsAuthorized)
        {
            Send(new Disconnect(IdPool.Borrow()));
            IsDisconnecting = true;
            IsAuthorized = false;
        }
        if (IsDisconnecting)
            base.Close();
        else
            Abandon(); // the service doesn't know him yet, and would wait for more
    }

    /// <summary>Waits until the service has heard the farewell, for when no further frames come.</summary>
    /// <param name="msTimeout">Milliseconds.</param>
    public void SyncClose(int msTimeout = DefaultLeaveTimeout)
    {
        Close();
        for (var left = msTimeout / LeaveStep; left > 0 && Status != ConnectionStatus.Disconnected; left--)
        {
            Thread.Sleep(LeaveStep);
            Poll();
        }
        Abandon();
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (!paused)
            return;
        SyncClose(LeaveTimeout);
        Poll();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        _expired.Clear(); // first, since an answer may have thrown: ids are lent again
        foreach (var (id, waiting) in _waiting)
            if (Stopwatch.GetElapsedTime(waiting.Since) > waiting.Patience)
                _expired.Add(id);
        foreach (var id in _expired)
            Answer(id, null);
    }

    protected override void Opened()
    {
        base.Opened();
        Run(PostOpen());
    }

    async Routine PostOpen()
    {
        var token = Config.OnAuthToken is { } get ? await get() : null;
        SendWithCallback<ConnectAck>(
            new Connect(IdPool.Borrow(), token ?? ""),
            0,
            ack =>
            {
                if (ack?.ReturnCode.IsSuccess() ?? false)
                {
                    IsAuthorized = true;
                    ChannelId = ack.ChannelId;
                    UserId = ack.UserId;
                    LastWhisperId = Preferences.Get(LastWhisperIdKeyOf(UserId), 0L);
                    OnAuthorized?.Invoke();
                    return;
                }
                Close();
                RaiseException(ack is null ? ClientException.HandshakeTimeout() : ClientException.AuthorizationFail(ack.ReturnCode));
            }
        );
    }

    protected override void Received(Packet packet)
    {
        base.Received(packet);
        switch (packet.body)
        {
            case { } answer when packet.header.Type.IsAck():
                Answer(answer.Id, answer);
                break;
            case Publish publish:
                publish.SetIsSelf(UserId);
                OnPublish?.Invoke(publish);
                break;
            // After the farewell there may be no frame in which it could be kept; the next connection brings it again.
            case Whisper whisper when !IsDisconnecting:
                whisper.SetIsSelf(UserId);
                OnWhisper?.Invoke(whisper);
                SaveLastWhisperId(whisper.MessageId); // now that it has been taken
                break;
            case Notify notify:
                OnNotify?.Invoke(notify);
                break;
            case Unnotify unnotify:
                OnUnnotify?.Invoke(unnotify);
                break;
        }
    }

    protected override void Closed(bool isSilent)
    {
        base.Closed(isSilent);
        if (IsAuthorized && !IsDisconnecting)
            RaiseException(ClientException.UnexpectedClose());
        ResetOnClose();
        StopRoutines(); // the next connection gets a token of its own
        foreach (var id in _waiting.Keys.ToArray())
            Answer(id, null);
    }

    protected virtual void ResetOnClose()
    {
        IsAuthorized = false;
        IsListening = false;
        IsDisconnecting = false;
        ChannelId = "";
        UserId = "";
    }

    public void SaveLastWhisperId(long id)
    {
        LastWhisperId = id;
        if (UserId != "")
            Preferences.Set(LastWhisperIdKeyOf(UserId), id);
    }

    public void ResetLastWhisperId() => SaveLastWhisperId(0);
}

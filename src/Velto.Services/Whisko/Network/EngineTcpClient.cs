using Whisko.Transport;

namespace Whisko.Network;

/// <summary>Owns one connection to a chat service at a time, and tells on the scene's thread what happens to it.</summary>
public class EngineTcpClient : Component
{
    const int DefaultConnectTimeout = 3000;
    const string Authority = "cacert";
    public const int DefaultLeaveTimeout = 1000;

    TcpConnection? _connection;
    bool _isOpen;

    public event Action? OnOpen;
    public event Action? OnClose;
    public event Action<Exception>? OnError;
    public event Action<Packet>? OnMessage;

    public ConnectionStatus Status => _connection?.Status ?? ConnectionStatus.Disconnected;

    /// <summary>Milliseconds for which the service may take its time with the last words and the farewell.</summary>
    internal int LeaveTimeout { get; set; } = DefaultLeaveTimeout;

    /// <summary>Answers that the service owes and that turning more frames won't bring sooner.</summary>
    protected virtual int AnswersDue => 0;

    protected override void OnWake() =>
        Engine
            .Current.ExpectAnswerWhile(() =>
                _connection is { Status: not ConnectionStatus.Disconnected } connection
                && (_isOpen ? connection.Answers < AnswersDue : !connection.HasNews)
            )
            .EndWith(this);

    protected override void OnEnabled() => Screen.PauseChanged += OnApplicationPause;

    protected override void OnDisabled() => Screen.PauseChanged -= OnApplicationPause;

    /// <summary>Does nothing while there is a connection. The outcome comes as <see cref="OnOpen"/> or <see cref="OnError"/>.</summary>
    /// <param name="connectTimeout">Milliseconds; 0 or less waits for ever.</param>
    public void Open(string host, int port, int connectTimeout = DefaultConnectTimeout, bool useSsl = false)
    {
        if (Status != ConnectionStatus.Disconnected)
            return;
        Poll(); // what the last one has left to say
        // A service whose certificate is no public one: its authority is packaged with the program.
        if (useSsl && X509Manager.Certificate is null && Packaged.Has(Authority) && Packaged.Load<TextAsset>(Authority) is { } authority)
            try
            {
                X509Manager.Load(System.Text.Encoding.ASCII.GetBytes(authority.Text));
            }
            catch (System.Security.Cryptography.CryptographicException fault)
            {
                Log.Warn($"'{Authority}' holds no certificate: {fault.Message}"); // the service may have a public one
            }
        _isOpen = false;
        _connection = new(host, port, connectTimeout, useSsl, X509Manager.Certificate);
    }

    /// <summary>What was sent before still goes out and is answered.</summary>
    public virtual void Close() => _connection?.Close(LeaveTimeout);

    /// <summary>Does not wait for what is still on its way.</summary>
    protected void Abandon() => _connection?.Abandon();

    /// <summary>Nothing is sent, and nothing reported, without a connection.</summary>
    public virtual void Send(Packet packet) => _connection?.Send(packet);

    public void RaiseException(Exception error) => OnError?.Invoke(error);

    /// <summary>Before the window is minimised, and when it is back.</summary>
    protected virtual void OnApplicationPause(bool paused)
    {
        if (paused)
            Close();
    }

    protected override void OnDestroyed() => Close();

    protected override void OnFrame() => Poll();

    /// <summary>Hands on what has happened since the last time.</summary>
    protected void Poll()
    {
        var connection = _connection;
        while (connection == _connection && connection is not null && connection.TryTake(out var next))
        {
            if (next.Packet is { } packet)
                Received(packet);
            else if (next.Error is { } error)
                RaiseException(error);
            else if (next.IsOpen)
            {
                _isOpen = true;
                Opened();
            }
            else
            {
                _connection = null;
                Closed(next.IsSilent);
            }
        }
    }

    protected virtual void Opened() => OnOpen?.Invoke();

    protected virtual void Received(Packet packet) => OnMessage?.Invoke(packet);

    /// <param name="isSilent">There never was a connection, and its error has told so.</param>
    protected virtual void Closed(bool isSilent)
    {
        if (!isSilent)
            OnClose?.Invoke();
    }
}

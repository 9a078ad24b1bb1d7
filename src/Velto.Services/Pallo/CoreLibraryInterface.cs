using System.Collections.Concurrent;
using System.Net.WebSockets;
using System.Security.Cryptography.X509Certificates;
using System.Threading.Channels;

namespace Pallo;

/// <summary>One websocket at a time. It works on threads of its own; everything is told inside <see cref="poll"/> or <see cref="close"/>.</summary>
public sealed class CoreLibraryInterface(Action onOpen, Action onClose, Action<byte[]> onMessage, Action<ConnectionError> onError)
{
    public enum State
    {
        Connecting,
        Open,
        Closing,
        Closed,
    }

    const int LargestMessage = 4 << 20;

    // A flood is told in many small portions, so that no frame takes long.
    const int MostAtOnce = 100;
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    // A line may go dead without a word. It has to be missed before the game gives up what it has asked over it, after nine seconds.
    static readonly TimeSpan KeepAliveInterval = TimeSpan.FromSeconds(2),
        KeepAliveTimeout = TimeSpan.FromSeconds(4);

    Connection? _client;
    int _lastReason = -1;

    public State getConnectionState() => _client?.State ?? State.Closed;

    /// <summary>The websocket's own word for why the last connection ended; -1 when it had none.</summary>
    public int getLastReason() => _lastReason;

    /// <summary>Something has come that <see cref="poll"/> will tell.</summary>
    public bool HasNews => _client is { Events.IsEmpty: false };

    /// <param name="authorities">Trusted beside those of the platform.</param>
    public void open(string address, int port, string endPoint, bool useSsl, X509Certificate2Collection authorities)
    {
        DestoryClient();
        _client = new(new(useSsl ? "wss" : "ws", address, port, endPoint), authorities);
    }

    public void poll()
    {
        var client = _client;
        for (var told = 0; told < MostAtOnce && client == _client && client is not null && client.Events.TryDequeue(out var next); told++)
        {
            if (next.Message is { } message)
                onMessage(message);
            else if (next.Error is { } error)
                onError(error);
            else if (next.IsOpen)
                onOpen();
            else
            {
                _client = null;
                _lastReason = client.Reason;
                onClose();
            }
        }
    }

    /// <summary>In the order of the calls. False, and nothing is sent, without an open connection.</summary>
    public bool send(byte[] bytes) => getConnectionState() == State.Open && _client!.Outgoing.Writer.TryWrite(bytes);

    /// <summary>What was sent before still goes out. False when there is nothing to close, and then nothing is told.</summary>
    public bool close()
    {
        if (_client is not { } client)
            return false;
        _client = null;
        client.Close();
        onClose();
        return true;
    }

    /// <summary>Ends the connection without a word to anybody.</summary>
    public void DestoryClient()
    {
        _client?.Close();
        _client = null;
    }

    readonly record struct Event(byte[]? Message = null, ConnectionError? Error = null, bool IsOpen = false);

    sealed class Connection
    {
        readonly ClientWebSocket _socket = new();
        readonly CancellationTokenSource _end = new();
        public readonly ConcurrentQueue<Event> Events = [];
        public readonly Channel<byte[]> Outgoing = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
        volatile int _state;
        public volatile int Reason = -1;

        public Connection(UriBuilder address, X509Certificate2Collection authorities) => Task.Run(() => Run(address, authorities));

        public State State => (State)_state;

        async Task Run(UriBuilder place, X509Certificate2Collection authorities)
        {
            using var own = authorities.Count == 0 ? null : Web.CreateClient(check: Web.Trusting(authorities));
            try
            {
                var address = place.Uri;
                if (!Web.Allows(address))
                    throw new WebSocketException($"Not a safe address: {address}");
                _socket.Options.KeepAliveInterval = KeepAliveInterval;
                _socket.Options.KeepAliveTimeout = KeepAliveTimeout;
                using (var patience = CancellationTokenSource.CreateLinkedTokenSource(_end.Token))
                {
                    patience.CancelAfter(Patience);
                    await _socket.ConnectAsync(address, own ?? Web.Client, patience.Token).ConfigureAwait(false);
                }
                _state = (int)State.Open;
                Events.Enqueue(new(IsOpen: true));
                var sending = Send();
                await Receive().ConfigureAwait(false);
                Outgoing.Writer.TryComplete();
                await sending.ConfigureAwait(false);
            }
            catch (OperationCanceledException)
            {
                if (_state == (int)State.Connecting)
                    Events.Enqueue(new(Error: ConnectionError.TimeOut));
            }
            catch (Exception e)
                when (e is WebSocketException or IOException or HttpRequestException or InvalidDataException or UriFormatException)
            {
                if (_state == (int)State.Connecting)
                    Events.Enqueue(new(Error: ConnectionError.ConnectionFailure));
            }
            finally
            {
                _state = (int)State.Closed;
                _end.Cancel();
                Events.Enqueue(default);
                _socket.Dispose();
            }
        }

        async Task Send()
        {
            await foreach (var bytes in Outgoing.Reader.ReadAllAsync(_end.Token).ConfigureAwait(false))
                await _socket.SendAsync(bytes.AsMemory(), WebSocketMessageType.Binary, true, _end.Token).ConfigureAwait(false);
            if (_socket.State == WebSocketState.Open)
                await _socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, _end.Token).ConfigureAwait(false);
        }

        async Task Receive()
        {
            var reader = new WebSocketReader(_socket, LargestMessage);
            while (await reader.Read(_end.Token).ConfigureAwait(false) is { } message)
                Events.Enqueue(new(message));
            Reason = (int?)_socket.CloseStatus ?? -1;
        }

        public void Close()
        {
            _state = (int)State.Closing;
            Outgoing.Writer.TryComplete();
            _end.CancelAfter(TimeSpan.FromSeconds(2)); // time for what is on its way
        }
    }
}

using System.Collections.Concurrent;
using System.IO.Pipelines;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Threading.Channels;
using Whisko.Transport;

namespace Whisko.Network;

/// <summary>One connection to the chat service. Works on threads of its own and keeps what happened until somebody takes it.</summary>
sealed class TcpConnection
{
    readonly CancellationTokenSource _end = new();
    readonly Channel<byte[]> _outgoing = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    volatile int _status = (int)ConnectionStatus.Connecting;

    readonly ConcurrentQueue<Event> _events = [];
    readonly ConcurrentQueue<Event> _pongEvents = []; // told first: they prove that the connection lives

    /// <summary>A packet, an error, the opening, or the end, which is always the last; <paramref name="IsSilent"/> when nobody need hear of it.</summary>
    public readonly record struct Event(Packet? Packet = null, Exception? Error = null, bool IsOpen = false, bool IsSilent = false);

    public TcpConnection(string host, int port, int connectTimeout, bool useSsl, X509Certificate2? authority) =>
        Task.Run(() => Run(host, port, connectTimeout, useSsl, authority));

    public ConnectionStatus Status => (ConnectionStatus)_status;

    public bool HasNews => !_events.IsEmpty || !_pongEvents.IsEmpty;

    /// <summary>Those among the news that somebody has asked for.</summary>
    public int Answers => _pongEvents.Count + _events.Count(static next => next.Packet is { } packet && packet.header.Type.IsAck());

    public bool TryTake(out Event next) => _pongEvents.TryDequeue(out next) || _events.TryDequeue(out next);

    /// <summary>In the order of the calls; nothing without a connection.</summary>
    public void Send(Packet packet)
    {
        if (Status == ConnectionStatus.Connected)
            _outgoing.Writer.TryWrite(packet.ToBytes());
    }

    /// <summary>What was sent before still goes out and is answered, if that takes no longer.</summary>
    public void Close(int msTimeout)
    {
        _outgoing.Writer.TryComplete();
        _end.CancelAfter(Status == ConnectionStatus.Connected ? msTimeout : 0);
    }

    public void Abandon() => _end.Cancel();

    async Task Run(string host, int port, int connectTimeout, bool useSsl, X509Certificate2? authority)
    {
        using var client = new TcpClient { NoDelay = true };
        Exception? error = null;
        try
        {
            var stream = await Connect(client, host, port, connectTimeout, useSsl, authority).ConfigureAwait(false);
            _status = (int)ConnectionStatus.Connected;
            _events.Enqueue(new(IsOpen: true));
            var receiving = Receive(stream);
            await Task.WhenAny(Send(stream), receiving).Unwrap().ConfigureAwait(false);
            // The last words are answered before the service ends the connection.
            await receiving.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
        catch (Exception e)
        {
            error = _end.IsCancellationRequested ? null : e;
        }
        _end.Cancel();
        if (error is not null)
            _events.Enqueue(new(Error: error));
        // The error alone says that there never was a connection.
        _events.Enqueue(new(IsSilent: Status == ConnectionStatus.Connecting && error is not (null or ConnectTimeoutException)));
        _status = (int)ConnectionStatus.Disconnected;
    }

    async Task<Stream> Connect(TcpClient client, string host, int port, int connectTimeout, bool useSsl, X509Certificate2? authority)
    {
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(_end.Token);
        if (connectTimeout > 0)
            patience.CancelAfter(connectTimeout);
        try
        {
            await client.ConnectAsync(host, port, patience.Token).ConfigureAwait(false);
            if (!useSsl)
                return ((IPEndPoint)client.Client.RemoteEndPoint!).Address is var address && IPAddress.IsLoopback(address)
                    ? client.GetStream()
                    : throw new IOException($"A connection to {address} must be secure.");
            var stream = new SslStream(client.GetStream(), leaveInnerStreamOpen: false, Web.Trusting(authority is null ? [] : [authority]));
            await stream
                .AuthenticateAsClientAsync(new SslClientAuthenticationOptions { TargetHost = host }, patience.Token)
                .ConfigureAwait(false);
            return stream;
        }
        catch (OperationCanceledException) when (!_end.IsCancellationRequested)
        {
            throw new ConnectTimeoutException(connectTimeout);
        }
    }

    async Task Send(Stream stream)
    {
        await foreach (var bytes in _outgoing.Reader.ReadAllAsync(_end.Token).ConfigureAwait(false))
            await stream.WriteAsync(bytes, _end.Token).ConfigureAwait(false);
    }

    async Task Receive(Stream stream)
    {
        var input = PipeReader.Create(stream);
        while (true)
        {
            var read = await input.ReadAsync(_end.Token).ConfigureAwait(false);
            var buffer = read.Buffer;
            while (Packet.TryRead(ref buffer, out var packet))
            {
                // At once, also while the game is busy: the service takes a silent client for dead.
                if (packet.body is Ping ping)
                    Send(new Packet(new Pong(ping.Id)));
                (packet.body is Pong ? _pongEvents : _events).Enqueue(new(packet));
            }
            input.AdvanceTo(buffer.Start, buffer.End);
            if (read.IsCompleted)
                return;
        }
    }
}

using System.Net;
using System.Net.Sockets;

namespace Velto.Tests;

/// <summary>A road to a server of this machine that the test can cut.</summary>
sealed class Cable : IDisposable
{
    readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    readonly List<TcpClient> _ends = [];
    volatile bool _isDown;
    volatile int _mute;
    volatile TaskCompletionSource? _held;

    public Cable(int port)
    {
        Target = port;
        _listener.Start();
        _ = Accept();
    }

    /// <summary>Where new connections lead.</summary>
    public int Target { get; set; }

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    /// <summary>How many connections there were.</summary>
    public int Connections { get; private set; }

    /// <summary>Breaks what runs over it; <paramref name="stays"/> refuses new connections as well.</summary>
    public void Cut(bool stays = false)
    {
        _isDown = stays;
        lock (_ends)
        {
            foreach (var end in _ends)
                end.Client?.Close(0);
            _ends.Clear();
        }
    }

    /// <summary>What runs over it now carries nothing any more, and nobody is told: as when a radio goes out of reach.</summary>
    public void Mute(bool stays = false)
    {
        _isDown = stays;
        _mute = Connections;
    }

    /// <summary>Keeps back all that runs over it, in both directions, until <see cref="Release"/>.</summary>
    public void Hold() => _held = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public void Release()
    {
        var held = _held;
        _held = null;
        held?.SetResult();
    }

    async Task Accept()
    {
        try
        {
            while (true)
            {
                var near = await _listener.AcceptTcpClientAsync();
                if (_isDown)
                {
                    near.Client.Close(0);
                    continue;
                }
                var far = new TcpClient();
                await far.ConnectAsync(IPAddress.Loopback, Target);
                lock (_ends)
                    _ends.AddRange([near, far]);
                var number = ++Connections;
                _ = Copy(near, far, number);
                _ = Copy(far, near, number);
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            _isDown = true;
        }
    }

    async Task Copy(TcpClient from, TcpClient to, int number)
    {
        try
        {
            var buffer = new byte[16 << 10];
            while (await from.GetStream().ReadAsync(buffer) is > 0 and var length)
            {
                if (_held is { } held)
                    await held.Task;
                if (number > _mute)
                    await to.GetStream().WriteAsync(buffer.AsMemory(0, length));
            }
            if (number > _mute)
                to.Client.Shutdown(SocketShutdown.Send);
        }
        catch (Exception e)
            when (e is IOException or SocketException or ObjectDisposedException or InvalidOperationException or NullReferenceException)
        {
            from.Dispose();
        }
    }

    public void Dispose()
    {
        _listener.Stop();
        Cut(stays: true);
        Release();
    }
}

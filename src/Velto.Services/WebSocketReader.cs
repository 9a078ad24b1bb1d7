using System.Net.WebSockets;

namespace Velto;

/// <summary>Puts together the messages that come over one web socket.</summary>
public sealed class WebSocketReader(WebSocket socket, int largestMessage)
{
    readonly byte[] _buffer = new byte[16 << 10];
    readonly MemoryStream _message = new();

    /// <returns>None when the other side has closed.</returns>
    /// <exception cref="InvalidDataException">A message is too large.</exception>
    public async Task<byte[]?> Read(CancellationToken end)
    {
        _message.SetLength(0);
        while (true)
        {
            var part = await socket.ReceiveAsync(_buffer.AsMemory(), end).ConfigureAwait(false);
            if (part.MessageType == WebSocketMessageType.Close)
                return null;
            _message.Write(_buffer, 0, part.Count);
            if (_message.Length > largestMessage)
                throw new InvalidDataException("A message is too large.");
            if (part.EndOfMessage)
                return _message.ToArray();
        }
    }
}

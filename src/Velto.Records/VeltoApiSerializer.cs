using System.Buffers;
using MessagePack;

namespace Velto;

/// <summary>Hands out the serializer of any record, and of texts, lists and maps of records.</summary>
public class VeltoApiSerializer
{
    public ApiSerializer<T> Get<T>() => ApiSerializer<T>.Instance;

    public ApiSerializer Get(Type type) => new(type);
}

/// <summary>The same for the game's own API, whose envelopes travel as maps.</summary>
public sealed class VeltoApiCustomSerializer : VeltoApiSerializer;

/// <summary>Packs one object into bytes and back. Keeps no state, so any thread may use it.</summary>
public class ApiSerializer(Type type)
{
    public byte[] Pack(object value)
    {
        using var buffer = new RentedBuffer();
        var writer = new MessagePackWriter(buffer);
        Wire.Write(ref writer, value);
        writer.Flush();
        return buffer.ToArray();
    }

    /// <exception cref="ApiRecordException">The data is not such a record; nothing of it is returned.</exception>
    public object Unpack(ReadOnlyMemory<byte> bytes)
    {
        try
        {
            var reader = new MessagePackReader(bytes);
            var value = Wire.Read(ref reader, type);
            return reader.End
                ? value
                : throw new MessagePackSerializationException($"{bytes.Length - reader.Consumed} bytes are left over.");
        }
        catch (Exception fault) when (fault is not ApiRecordException)
        {
            throw new ApiRecordException(type, null, fault);
        }
    }
}

/// <inheritdoc/>
public sealed class ApiSerializer<T>() : ApiSerializer(typeof(T))
{
    internal static readonly ApiSerializer<T> Instance = new();

    public byte[] Pack(T value) => base.Pack(value);

    public new T Unpack(ReadOnlyMemory<byte> bytes) => base.Unpack(bytes) is T value ? value : default;
}

/// <summary>Grows in arrays that are given back, so that packing leaves nothing behind but its result.</summary>
sealed class RentedBuffer : IBufferWriter<byte>, IDisposable
{
    byte[] _bytes = ArrayPool<byte>.Shared.Rent(4096);
    int _used;

    public void Advance(int count) => _used += count;

    public Memory<byte> GetMemory(int sizeHint) => Room(sizeHint).AsMemory(_used);

    public Span<byte> GetSpan(int sizeHint) => Room(sizeHint).AsSpan(_used);

    public byte[] ToArray() => _bytes.AsSpan(0, _used).ToArray();

    public void Dispose() => ArrayPool<byte>.Shared.Return(_bytes);

    byte[] Room(int sizeHint)
    {
        if (_bytes.Length - _used >= Math.Max(sizeHint, 1))
            return _bytes;
        var larger = ArrayPool<byte>.Shared.Rent(Math.Max(_bytes.Length * 2, _used + sizeHint));
        _bytes.AsSpan(0, _used).CopyTo(larger);
        ArrayPool<byte>.Shared.Return(_bytes);
        return _bytes = larger;
    }
}

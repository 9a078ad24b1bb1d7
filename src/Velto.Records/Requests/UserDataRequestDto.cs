using MessagePack;

namespace Velto;

/// <summary>One call of a batch: its endpoint, its parameters by position, and its place in the batch.</summary>
public class UserDataRequestDto : ApiRecord
{
    readonly string _endpoint;

    public UserDataRequestDto() { }

    protected UserDataRequestDto(string endpoint, List<object> data, int sequence)
    {
        _endpoint = endpoint;
        this.data = data;
        this.sequence = sequence;
    }

    public List<object> data { get; set; }

    /// <summary>An endpoint's own record always reports its endpoint, whatever is set here.</summary>
    public string method
    {
        get => _endpoint ?? field;
        set;
    }
    public int sequence { get; set; }

    protected override ReadOnlySpan<byte> MemberNames => ",data,method,sequence,"u8;

    public override void Write(ref MessagePackWriter writer)
    {
        writer.WriteMapHeader(3);
        writer.Write("data");
        Wire.Write(ref writer, data);
        writer.Write("method");
        writer.Write(method);
        writer.Write("sequence");
        Wire.Write(ref writer, sequence);
    }

    protected override void ReadMembers(ref MessagePackReader reader, ref int at, int end)
    {
        for (; at < end; at++)
        {
            if (at < 3 && reader.TryReadNil())
                continue;
            if (at == 0)
                data = (List<object>)Wire.Read(ref reader, typeof(List<object>));
            else if (at == 1)
                method = reader.ReadString();
            else if (at == 2)
                sequence = reader.ReadInt32();
            else
                Wire.Skip(ref reader);
        }
    }
}

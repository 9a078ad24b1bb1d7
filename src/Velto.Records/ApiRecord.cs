using System.Text;
using MessagePack;

namespace Velto;

/// <summary>What all records share: they are read from an array of their members or from a map under the members' names.</summary>
public abstract class ApiRecord
{
    /// <summary>The members' names in wire order, each between two commas.</summary>
    protected abstract ReadOnlySpan<byte> MemberNames { get; }

    public abstract void Write(ref MessagePackWriter writer);

    /// <summary>Reads the members from <paramref name="at"/> on, which always names the one being read.</summary>
    protected abstract void ReadMembers(ref MessagePackReader reader, ref int at, int end);

    /// <summary>Reads all members that the data holds; the others stay as they are.</summary>
    public void Fill(ref MessagePackReader reader)
    {
        var at = 0;
        try
        {
            if (reader.NextMessagePackType == MessagePackType.Array)
            {
                if (reader.ReadArrayHeader() is > 0 and var count)
                    ReadMembers(ref reader, ref at, count);
                return;
            }
            at = -1;
            for (var left = reader.ReadMapHeader(); left > 0; left--)
            {
                at = -1;
                at = IndexOf(ref reader);
                if (at < 0)
                    Wire.Skip(ref reader);
                else
                    ReadMembers(ref reader, ref at, at + 1);
            }
        }
        catch (Exception fault) when (fault is not ApiRecordException)
        {
            throw new ApiRecordException(GetType(), NameOf(at), fault);
        }
    }

    int IndexOf(ref MessagePackReader reader)
    {
        if (reader.TryReadNil())
            throw new MessagePackSerializationException("The member 'MemberName' cannot be nil.");
        if (!reader.TryReadStringSpan(out var key))
            key = Encoding.UTF8.GetBytes(reader.ReadString()!);
        Span<byte> marked = stackalloc byte[66];
        if (key.Length > 64 || key.Contains((byte)','))
            return -1;
        marked[0] = marked[key.Length + 1] = (byte)',';
        key.CopyTo(marked[1..]);
        var names = MemberNames;
        var place = names.IndexOf(marked[..(key.Length + 2)]);
        return place < 0 ? -1 : names[..place].Count((byte)',');
    }

    string NameOf(int at)
    {
        var names = Encoding.UTF8.GetString(MemberNames).Trim(',').Split(',');
        return at >= 0 && at < names.Length ? names[at] : "MemberName";
    }
}

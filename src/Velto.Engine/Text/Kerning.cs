using System.Buffers.Binary;
using System.Collections.Concurrent;

namespace Velto;

/// <summary>Reads from a font which pairs of letters stand closer together: "AV", "To".</summary>
sealed class Kerning
{
    public const uint Table = 'G' << 24 | 'P' << 16 | 'O' << 8 | 'S';
    const int PairLookup = 2,
        ExtensionLookup = 9;

    readonly byte[] _data;
    readonly List<int> _pairs = []; // where the tables of pairs begin
    readonly ConcurrentDictionary<uint, short> _known = [];

    public Kerning(byte[] table)
    {
        _data = table;
        if (table.Length < 10)
            return;
        int features = Word(6),
            lookups = Word(8);
        var chosen = new SortedSet<int>();
        for (var i = 0; i < Word(features); i++)
        {
            var record = features + 2 + i * 6;
            if (!_data.AsSpan(record, 4).SequenceEqual("kern"u8))
                continue;
            var feature = features + Word(record + 4);
            for (var k = 0; k < Word(feature + 2); k++)
                chosen.Add(Word(feature + 4 + k * 2));
        }
        foreach (var index in chosen)
        {
            var lookup = lookups + Word(lookups + 2 + index * 2);
            for (var i = 0; i < Word(lookup + 4); i++)
            {
                var part = lookup + Word(lookup + 6 + i * 2);
                var kind = Word(lookup);
                if (kind == ExtensionLookup)
                {
                    kind = Word(part + 2);
                    part += (int)BinaryPrimitives.ReadUInt32BigEndian(_data.AsSpan(part + 4));
                }
                if (kind == PairLookup)
                    _pairs.Add(part);
            }
        }
    }

    /// <summary>In thousandths of the letters' size.</summary>
    public short Of(ushort left, ushort right)
    {
        if (_pairs.Count == 0)
            return 0;
        var key = (uint)left << 16 | right;
        return _known.TryGetValue(key, out var value) ? value : _known[key] = Find(left, right);
    }

    short Find(ushort left, ushort right)
    {
        foreach (var at in _pairs)
        {
            var covered = Coverage(at + Word(at + 2), left);
            if (covered < 0)
                continue;
            var first = Word(at + 4);
            var second = Word(at + 6);
            var own = BitCount(first) * 2;
            var size = (BitCount(first) + BitCount(second)) * 2;
            if ((first & 4) == 0)
                continue; // moves something else than the distance
            var advance = BitCount(first & 3) * 2;
            if (Word(at) == 1)
            {
                var set = at + Word(at + 10 + covered * 2);
                for (var i = 0; i < Word(set); i++)
                {
                    var pair = set + 2 + i * (2 + size);
                    if (Word(pair) == right)
                        return (short)Word(pair + 2 + advance);
                }
                continue;
            }
            var kind = ClassOf(at + Word(at + 8), left);
            var other = ClassOf(at + Word(at + 10), right);
            return (short)Word(at + 16 + (kind * Word(at + 14) + other) * size + advance);
        }
        return 0;
    }

    int Coverage(int at, ushort glyph)
    {
        var count = Word(at + 2);
        if (Word(at) == 1)
        {
            for (var i = 0; i < count; i++)
                if (Word(at + 4 + i * 2) == glyph)
                    return i;
            return -1;
        }
        for (var i = 0; i < count; i++)
        {
            var range = at + 4 + i * 6;
            if (glyph >= Word(range) && glyph <= Word(range + 2))
                return Word(range + 4) + glyph - Word(range);
        }
        return -1;
    }

    int ClassOf(int at, ushort glyph)
    {
        if (Word(at) == 1)
        {
            var index = glyph - Word(at + 2);
            return index >= 0 && index < Word(at + 4) ? Word(at + 6 + index * 2) : 0;
        }
        for (var i = 0; i < Word(at + 2); i++)
        {
            var range = at + 4 + i * 6;
            if (glyph >= Word(range) && glyph <= Word(range + 2))
                return Word(range + 4);
        }
        return 0;
    }

    int Word(int at) => BinaryPrimitives.ReadUInt16BigEndian(_data.AsSpan(at));

    static int BitCount(int flags) => BitOperations.PopCount((uint)flags);
}

using System.Buffers;
using System.Buffers.Binary;
using System.Collections;
using MessagePack;

namespace Velto;

/// <summary>The values of records as they travel, where the package's own forms differ or are missing.</summary>
public static class Wire
{
    const int DeepestNesting = 64;

    /// <summary>The shortest signed form: the server's reader refuses the unsigned ones.</summary>
    public static void Write(ref MessagePackWriter writer, long value)
    {
        var span = writer.GetSpan(9);
        int length;
        if (value is >= -32 and <= 127)
        {
            span[0] = (byte)value;
            length = 1;
        }
        else if (value is >= short.MinValue and <= short.MaxValue)
        {
            if (value is >= sbyte.MinValue and < 0)
            {
                span[1] = (byte)value;
                span[0] = MessagePackCode.Int8;
                length = 2;
            }
            else
            {
                BinaryPrimitives.WriteInt16BigEndian(span[1..], (short)value);
                span[0] = MessagePackCode.Int16;
                length = 3;
            }
        }
        else if (value is >= int.MinValue and <= int.MaxValue)
        {
            BinaryPrimitives.WriteInt32BigEndian(span[1..], (int)value);
            span[0] = MessagePackCode.Int32;
            length = 5;
        }
        else
        {
            BinaryPrimitives.WriteInt64BigEndian(span[1..], value);
            span[0] = MessagePackCode.Int64;
            length = 9;
        }
        writer.Advance(length);
    }

    /// <summary>A value whose kind is only known now: a parameter of a call, or what a caller packs by itself.</summary>
    public static void Write(ref MessagePackWriter writer, object value)
    {
        switch (value)
        {
            case null:
                writer.WriteNil();
                break;
            case string text:
                writer.Write(text);
                break;
            case int number:
                Write(ref writer, (long)number);
                break;
            case long number:
                Write(ref writer, number);
                break;
            case bool flag:
                writer.Write(flag);
                break;
            case double number:
                writer.Write(number);
                break;
            case byte[] bytes:
                writer.Write(bytes);
                break;
            case ApiRecord record:
                record.Write(ref writer);
                break;
            case IDictionary map:
                writer.WriteMapHeader(map.Count);
                foreach (DictionaryEntry entry in map)
                {
                    Write(ref writer, entry.Key);
                    Write(ref writer, entry.Value);
                }
                break;
            case IList list:
                writer.WriteArrayHeader(list.Count);
                foreach (var item in list)
                    Write(ref writer, item);
                break;
            default:
                throw new MessagePackSerializationException($"A {value.GetType().Name} can't travel in a record.");
        }
    }

    /// <summary>A value of the given type, or null where the data holds nil.</summary>
    public static object Read(ref MessagePackReader reader, Type type)
    {
        if (reader.TryReadNil())
            return null;
        if (type == typeof(string))
            return reader.ReadString();
        if (type == typeof(int))
            return reader.ReadInt32();
        if (type == typeof(long))
            return reader.ReadInt64();
        if (type == typeof(bool))
            return reader.ReadBoolean();
        if (type == typeof(double))
            return reader.ReadDouble();
        if (type == typeof(byte[]))
            return ReadBytes(ref reader);
        if (type == typeof(object))
            return ReadAny(ref reader, 0);
        if (type.IsSubclassOf(typeof(ApiRecord)))
        {
            var record = (ApiRecord)Activator.CreateInstance(type);
            record.Fill(ref reader);
            return record;
        }
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType(), reader.ReadArrayHeader());
            for (var i = 0; i < array.Length; i++)
                array.SetValue(Read(ref reader, type.GetElementType()), i);
            return array;
        }
        if (typeof(IDictionary).IsAssignableFrom(type) && type.GenericTypeArguments is [var keys, var values])
        {
            var map = (IDictionary)Activator.CreateInstance(type);
            for (var left = reader.ReadMapHeader(); left > 0; left--)
                map[Read(ref reader, keys) ?? throw new MessagePackSerializationException("A key cannot be nil.")] = Read(
                    ref reader,
                    values
                );
            return map;
        }
        if (typeof(IList).IsAssignableFrom(type) && type.GenericTypeArguments is [var items])
        {
            var list = (IList)Activator.CreateInstance(type);
            for (var left = reader.ReadArrayHeader(); left > 0; left--)
                list.Add(Read(ref reader, items));
            return list;
        }
        throw new MessagePackSerializationException($"A {type.Name} can't travel in a record.");
    }

    /// <summary>Parameters of a call as whoever answers it finds them: numbers that fit are int, lists are lists of objects.</summary>
    static object ReadAny(ref MessagePackReader reader, int depth)
    {
        switch (reader.NextMessagePackType)
        {
            case MessagePackType.Nil:
                reader.ReadNil();
                return null;
            case MessagePackType.String:
                return reader.ReadString();
            case MessagePackType.Boolean:
                return reader.ReadBoolean();
            case MessagePackType.Float:
                return reader.ReadDouble();
            case MessagePackType.Binary:
                return ReadBytes(ref reader);
            case MessagePackType.Integer:
                return reader.ReadInt64() is var number && number == (int)number ? (int)number : number;
            case MessagePackType.Array when depth < DeepestNesting:
                var list = new List<object>(); // grows with what is there: each of many nested lists may claim to be long
                for (var left = reader.ReadArrayHeader(); left > 0; left--)
                    list.Add(ReadAny(ref reader, depth + 1));
                return list;
            default:
                throw new MessagePackSerializationException($"A {reader.NextMessagePackType} can't be a parameter here.");
        }
    }

    public static byte[] ReadBytes(ref MessagePackReader reader) => reader.ReadBytes() is { } bytes ? bytes.ToArray() : null;

    /// <summary>Enumerations travel under their exact names; their numbers are understood too.</summary>
    public static T ReadName<T>(ref MessagePackReader reader)
        where T : struct, Enum
    {
        if (reader.NextMessagePackType == MessagePackType.Integer)
            return (T)Enum.ToObject(typeof(T), reader.ReadInt32());
        var name = reader.ReadString();
        return Enum.IsDefined(typeof(T), name)
            ? Enum.Parse<T>(name)
            : throw new MessagePackSerializationException($"'{name}' is no {typeof(T).Name}.");
    }

    /// <summary>Items beyond the last member; later servers may know more than this game.</summary>
    public static void SkipRest(ref MessagePackReader reader, ref int at, int end)
    {
        for (; at < end; at++)
            Skip(ref reader);
    }

    internal static void Skip(ref MessagePackReader reader, int depth = 0)
    {
        if (depth > DeepestNesting)
            throw new MessagePackSerializationException("The data is nested too deep.");
        var left = reader.NextMessagePackType switch
        {
            MessagePackType.Array => reader.ReadArrayHeader(),
            MessagePackType.Map => 2L * reader.ReadMapHeader(),
            _ => -1,
        };
        if (left < 0)
            reader.Skip();
        for (; left > 0; left--)
            Skip(ref reader, depth + 1);
    }
}

using System.Collections;

namespace Velto.Workshop;

/// <summary>Fills records with values of every kind, always the same ones.</summary>
static class RecordFiller
{
    /// <summary>Adds rows to each table until the whole has about the wanted size.</summary>
    public static T Fill<T>(int bytes)
        where T : ApiRecord, new()
    {
        var serializer = new VeltoApiSerializer().Get<T>();
        var rows = 2;
        while (true)
        {
            var record = (T)Make(typeof(T), new Random(7), rows, 0)!;
            var size = serializer.Pack(record).Length;
            if (size >= bytes)
                return record;
            rows = (int)(rows * Math.Clamp((double)bytes / size * 1.02, 1.01, 50)) + 1;
        }
    }

    public static object? Make(Type type, Random random, int rows = 2, int depth = 0)
    {
        if (type == typeof(string))
            return "a" + random.NextInt64(1_000_000_000_000); // unique enough for ids
        if (type == typeof(int))
            return random.Next(-40, random.Next(2) == 0 ? 100 : 100_000);
        if (type == typeof(long))
            return random.NextInt64(1L << 41);
        if (type == typeof(bool))
            return random.Next(2) == 0;
        if (type == typeof(double))
            return random.NextDouble() * 100;
        if (type == typeof(float))
            return random.NextSingle() * 100;
        if (type.IsEnum)
            return Enum.GetValues(type).GetValue(0);
        if (type == typeof(byte[]))
            return new byte[random.Next(1, 40)];
        if (type.IsSubclassOf(typeof(ApiRecord)))
        {
            var record = Activator.CreateInstance(type)!;
            foreach (var field in type.GetFields())
                if (!field.IsStatic)
                    field.SetValue(record, Make(field.FieldType, random, rows, depth + 1));
            foreach (var property in type.GetProperties())
                if (property.CanWrite)
                    property.SetValue(record, Make(property.PropertyType, random, rows, depth + 1));
            return record;
        }
        // The rows of a table lie at the second level; lists inside rows stay short.
        var count = depth == 2 ? rows : random.Next(1, 4);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, count);
            for (var i = 0; i < count; i++)
                array.SetValue(Make(type.GetElementType()!, random, rows, depth + 1), i);
            return array;
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var list = (IList)Activator.CreateInstance(type)!;
            for (var i = 0; i < count; i++)
                list.Add(Make(type.GenericTypeArguments[0], random, rows, depth + 1));
            return list;
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>))
        {
            var map = (IDictionary)Activator.CreateInstance(type)!;
            for (var i = 0; i < count; i++)
                map[Make(type.GenericTypeArguments[0], random, rows, depth + 1)!] = Make(
                    type.GenericTypeArguments[1],
                    random,
                    rows,
                    depth + 1
                );
            return map;
        }
        throw new NotSupportedException(type.Name);
    }
}

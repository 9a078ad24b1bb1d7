using System.Reflection;
using System.Reflection.Emit;
using MessagePack;

namespace Velto.Workshop;

/// <summary>Reading and writing master data, beside what the MessagePack package needs for the same classes.</summary>
sealed class RecordSpeed : Benchmark
{
    public override IEnumerable<Figure> Measure()
    {
        var data = RecordFiller.Fill<MasterResponseDto>(bytes: 3_000_000);
        var serializer = new VeltoApiSerializer().Get<MasterResponseDto>();
        var bytes = serializer.Pack(data);
        var options = MessagePackSerializerOptions.Standard;
        var twinType = new Twins().Of(typeof(MasterResponseDto));
        var twin = MessagePackSerializer.Deserialize(twinType, bytes, options);

        var read = Milliseconds(() => serializer.Unpack(bytes), () => MessagePackSerializer.Deserialize(twinType, bytes, options));
        var write = Milliseconds(() => serializer.Pack(data), () => MessagePackSerializer.Serialize(twinType, twin, options));
        yield return new($"records: read {bytes.Length / 1e6:0.0} MB ({read[0]:0.0} ms), times the package's own", read[0] / read[1], 1.1);
        yield return new(
            $"records: write {bytes.Length / 1e6:0.0} MB ({write[0]:0.0} ms), times the package's own",
            write[0] / write[1],
            1.1
        );
    }

    /// <summary>Copies of the record classes, marked as the package wants them.</summary>
    sealed class Twins
    {
        readonly ModuleBuilder _module = AssemblyBuilder
            .DefineDynamicAssembly(new("Velto.Twins"), AssemblyBuilderAccess.Run)
            .DefineDynamicModule("twins");
        readonly Dictionary<Type, Type> _made = [];

        public Type Of(Type type)
        {
            if (type.IsArray)
                return Of(type.GetElementType()!).MakeArrayType();
            if (type.IsGenericType)
                return type.GetGenericTypeDefinition().MakeGenericType([.. type.GenericTypeArguments.Select(Of)]);
            if (!type.IsSubclassOf(typeof(ApiRecord)))
                return type;
            if (_made.TryGetValue(type, out var made))
                return made;
            var twin = _module.DefineType(type.Name, TypeAttributes.Public | TypeAttributes.Sealed);
            twin.SetCustomAttribute(new(typeof(MessagePackObjectAttribute).GetConstructor([typeof(bool)])!, [false]));
            // Inherited ones come first on the wire.
            FieldInfo[] fields = [.. type.GetFields().GroupBy(static field => field.DeclaringType).Reverse().SelectMany(static own => own)];
            for (var i = 0; i < fields.Length; i++)
                twin.DefineField(fields[i].Name, Of(fields[i].FieldType), FieldAttributes.Public)
                    .SetCustomAttribute(new(typeof(KeyAttribute).GetConstructor([typeof(int)])!, [i]));
            return _made[type] = twin.CreateType();
        }
    }
}

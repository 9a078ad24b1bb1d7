using System.Buffers;
using System.Reflection;
using MessagePack;

namespace Velto.Server;

/// <summary>Names the call of the game API that a method answers.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class EndpointAttribute(string name) : System.Attribute
{
    public string Name { get; } = name;
}

/// <summary>One call of the game API and the method that answers it. The method's parameters are the call's, by position.</summary>
sealed class Endpoint
{
    readonly MethodInfo _method;
    readonly Type[] _parameters;

    Endpoint(string name, MethodInfo method)
    {
        Name = name;
        _method = method;
        _parameters = [.. method.GetParameters().Skip(1).Select(parameter => parameter.ParameterType)];
    }

    public string Name { get; }
    public Type AnswerType => _method.ReturnType;

    /// <summary>All calls, found by their attribute.</summary>
    public static IReadOnlyDictionary<string, Endpoint> All { get; } =
        typeof(Endpoint)
            .Assembly.GetTypes()
            .SelectMany(type =>
                type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            )
            .Where(method => method.IsDefined(typeof(EndpointAttribute)))
            .Select(method => new Endpoint(method.GetCustomAttribute<EndpointAttribute>()!.Name, method))
            .ToDictionary(endpoint => endpoint.Name);

    public ApiRecord Answer(Call call, ReadOnlySequence<byte> parameters)
    {
        var arguments = new object?[_parameters.Length + 1];
        arguments[0] = call;
        try
        {
            var reader = new MessagePackReader(parameters);
            var count = reader.TryReadNil() ? 0 : reader.ReadArrayHeader();
            for (var i = 0; i < _parameters.Length; i++)
                arguments[i + 1] =
                    (i < count ? Wire.Read(ref reader, _parameters[i]) : null)
                    ?? (_parameters[i].IsValueType ? Activator.CreateInstance(_parameters[i]) : null);
        }
        catch (Exception fault) when (GameApi.IsUnreadable(fault))
        {
            throw new Refusal($"the parameters of '{Name}' cannot be read: {fault.Message}");
        }
        // Lists may be missing, but whatever stands in one is something.
        if (arguments.Any(argument => argument is System.Collections.IList list and not byte[] && list.Contains(null)))
            throw new Refusal($"a list for '{Name}' has a gap");
        return (ApiRecord)_method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null)!;
    }
}

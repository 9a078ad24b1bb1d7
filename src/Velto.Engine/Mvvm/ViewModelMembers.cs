namespace Velto;

/// <summary>A command of a view model, for tools that know none of its members.</summary>
/// <param name="Parameter">void when it takes none.</param>
public readonly record struct ViewModelCommand(string Name, object Signal, Type Parameter)
{
    // A type with a question mark can stand here, but not in "typeof".
    public static ViewModelCommand Of<T>(string name, object signal) => new(name, signal, typeof(T));
}

/// <summary>A property or a list of a view model, for tools that know none of its members.</summary>
/// <param name="IsElement">It holds other view models.</param>
public readonly record struct ViewModelProperty(
    object Property,
    bool IsElement,
    bool IsCollection,
    bool IsEnumeration = false,
    bool IsComputed = false
);

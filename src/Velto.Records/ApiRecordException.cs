namespace Velto;

/// <summary>Data that could not be read: says which member of which record, and why.</summary>
/// <param name="member">Null when the fault lies outside of any member.</param>
public sealed class ApiRecordException(Type record, string member, Exception cause)
    : Exception(
        (member is null ? $"Cannot deserialize a '{record.Name}'. " : $"Cannot deserialize member '{member}' of type '{record.Name}'. ")
            + cause.Message,
        cause
    )
{
    public Type Record { get; } = record;
    public string Member { get; } = member;
}

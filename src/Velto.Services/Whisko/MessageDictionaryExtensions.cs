using Whisko.Transport;

namespace Whisko;

/// <summary>The bounds of what is held, to ask the service for what lies beyond.</summary>
[Spare]
public static class MessageDictionaryExtensions
{
    /// <summary>0 when there is no message.</summary>
    public static long GetMaxMessageId<T>(this MessageDictionary<T> dictionary)
        where T : IMessage, new() =>
        dictionary.Values.SelectMany(static messages => messages).Select(static message => message.MessageId).DefaultIfEmpty().Max();

    /// <summary>0 when there is no message.</summary>
    public static long GetMinMessageId<T>(this List<T> list)
        where T : IMessage => list.Select(static message => message.MessageId).DefaultIfEmpty().Min();
}

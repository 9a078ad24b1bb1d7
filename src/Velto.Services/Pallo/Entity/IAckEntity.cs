using Google.Protobuf;

namespace Pallo.Entity;

/// <summary>The service's answer to one request.</summary>
public interface IAckEntity : IMessage
{
    uint Id { get; set; }
    Time Time { get; set; }

    /// <summary>None when it went well.</summary>
    Error Error { get; set; }
}

using Google.Protobuf;

namespace Pallo.Entity;

/// <summary>What the client asks of the service.</summary>
public interface IReqEntity : IMessage
{
    /// <summary>Given when it is sent.</summary>
    uint Id { get; set; }
    Time Time { get; set; }

    /// <summary>The word before the record on the wire.</summary>
    string getEntityKind();
}

namespace Pallo.Entity;

/// <summary>What the client asks of the service.</summary>
public interface IReqEntity : IEntity
{
    /// <summary>Given when it is sent.</summary>
    uint id { get; set; }
    Time? time { get; }

    /// <summary>The word before the record on the wire.</summary>
    string getEntityKind();
}

namespace Pallo.Entity;

/// <summary>The service's answer to one request.</summary>
public interface IAckEntity : IEntity
{
    /// <summary>That of the request.</summary>
    uint id { get; set; }
    Time? time { get; set; }

    /// <summary>None when it went well.</summary>
    Error? error { get; set; }
}

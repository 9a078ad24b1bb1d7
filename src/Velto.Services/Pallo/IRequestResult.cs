using Pallo.Entity;

namespace Pallo;

/// <summary>What came of a request.</summary>
public interface IRequestResult
{
    /// <summary>None when the request could not be made.</summary>
    IAckEntity? Ack { get; }

    /// <summary>The request's id, or a negative number when it could not be made.</summary>
    long ReturnValue { get; }
    bool IsError { get; }
}

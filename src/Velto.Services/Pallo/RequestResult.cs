using Pallo.Entity;

namespace Pallo;

/// <summary>What came of a request; derived classes add what it was about.</summary>
public class RequestResult : IRequestResult
{
    public IAckEntity? Ack { get; set; }
    public long ReturnValue { get; set; }
    public bool IsError => ReturnValue < 0 || Ack?.error is not null;

    public override string ToString() => $"[RequestResult: Ack={Ack?.GetType()}, ReturnValue={ReturnValue}, IsError={IsError}]";
}

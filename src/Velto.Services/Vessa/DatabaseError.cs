namespace Vessa;

/// <summary>What the list of assets has to say against a request. Each kind of error is also one of those before it.</summary>
public interface DatabaseError
{
    /// <summary>One of the codes in <see cref="AssetLoaderErrorCode"/> and the families below it.</summary>
    string Code { get; }
    string Message { get; }
}

namespace Velto.Server;

/// <summary>Why a request is not answered. The client shows a text of its own for each code it knows.</summary>
public sealed class Refusal(string code, string message) : Exception(message)
{
    /// <summary>A request that the game itself would never send; the client returns to its title.</summary>
    public Refusal(string message)
        : this("common.errors", message) { }

    public string Code { get; } = code;

    public int Status =>
        Code switch
        {
            "tovik.token.expired" => 401,
            "maintenance.under_maintenance" => 503,
            QVX.ErrorCode.Storage.Full => 507,
            _ => 400,
        };
}

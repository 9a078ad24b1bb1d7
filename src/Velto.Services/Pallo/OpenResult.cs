namespace Pallo;

/// <summary>What came of opening the connection.</summary>
public class OpenResult
{
    public bool success;
    public bool isFirst;

    /// <summary>Means something only without success.</summary>
    public ConnectionError errorCode;
}

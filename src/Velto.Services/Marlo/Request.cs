using System.Collections.Specialized;

namespace Marlo;

/// <summary>What a caller wants posted.</summary>
public class Request
{
    /// <summary>Sent in this order, before the transport's own headers.</summary>
    public NameValueCollection header = [];
    public string url = "";

    /// <summary>The plain body.</summary>
    public byte[] postData = [];
}

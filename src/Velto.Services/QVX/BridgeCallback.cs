namespace QVX;

/// <summary>The bridge's answer: a result text and an error text. Without an error it went well.</summary>
public delegate void BridgeCallback(string? result, string? error);

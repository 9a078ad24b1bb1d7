namespace Pallo;

/// <summary>How records are written on the wire.</summary>
public enum CodingType
{
    Unspecified,
    Json,
    ProtocolBuffers,
}

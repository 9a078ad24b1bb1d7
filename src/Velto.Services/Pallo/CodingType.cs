namespace Pallo;

/// <summary>How records are written on the wire.</summary>
[Spare]
public enum CodingType
{
    Unspecified,
    Json,
    ProtocolBuffers,
}

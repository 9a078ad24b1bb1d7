namespace Velto;

/// <summary>A character who is no fighter of the player's, such as those at the happy box.</summary>
public interface INpcData
{
    string Id { get; }
    string Name { get; }
    string AssetId { get; }
    string VoiceId { get; }
    string SkeletonType { get; }
    string CV { get; }
}

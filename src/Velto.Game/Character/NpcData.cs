/*
 * Plain record of one story character, whose copy constructor takes over the strings of another
 * INpcData one by one.
 */
namespace Velto;

/// <inheritdoc cref="INpcData"/>
public class NpcData : INpcData
{
    public string Id { get; set; } = "";
    public string Name { get; set; } = "";
    public string AssetId { get; set; } = "";
    public string VoiceId { get; set; } = "";
    public string SkeletonType { get; set; } = "";
    public string CV { get; set; } = "";

    public NpcData() { }

    public NpcData(INpcData? source)
    {
        // A null source leaves the empty strings of the initializers, so the copy is blank and
        // nothing is thrown.
        if (source is null)
            return;
        Id = source.Id;
        Name = source.Name;
        AssetId = source.AssetId;
        VoiceId = source.VoiceId;
        SkeletonType = source.SkeletonType;
        CV = source.CV;
    }
}

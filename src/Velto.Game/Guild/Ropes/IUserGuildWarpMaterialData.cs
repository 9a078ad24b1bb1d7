namespace Velto;

/// <summary>Something that a guild can burn to make its battles easier for a while.</summary>
public interface IUserGuildWarpMaterialData
{
    string WarpMaterialId { get; }
    string Name { get; }
    string Description { get; }
    WarpMaterialEffectType EffectType { get; }
    int EffectValue { get; }
    int GuildLevel { get; }
    int Gold { get; }
    int EffectMinute { get; }
    ITermData? Term { get; }
}

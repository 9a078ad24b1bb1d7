namespace Velto;

/// <inheritdoc cref="IUserGuildWarpMaterialData"/>
public class UserGuildWarpMaterialData : IUserGuildWarpMaterialData
{
    public string WarpMaterialId { get; set; } = "";
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public WarpMaterialEffectType EffectType { get; set; }
    public int EffectValue { get; set; }
    public int GuildLevel { get; set; }
    public int Gold { get; set; }
    public int EffectMinute { get; set; }
    public ITermData? Term { get; set; }

    public UserGuildWarpMaterialData() { }

    public UserGuildWarpMaterialData(IUserGuildWarpMaterialData? source)
    {
        if (source is null)
            return;
        WarpMaterialId = source.WarpMaterialId;
        Name = source.Name;
        Description = source.Description;
        EffectType = source.EffectType;
        EffectValue = source.EffectValue;
        GuildLevel = source.GuildLevel;
        Gold = source.Gold;
        EffectMinute = source.EffectMinute;
        Term = source.Term;
    }

    public long EndUnixTime => Term is null ? 0 : DateUtils.ToUnixTime(Term.End);

    public override string ToString() =>
        $"[UserGuildWarpMaterialData: WarpMaterialId={WarpMaterialId}, Name={Name}, Description={Description}, "
        + $"EffectType={EffectType}, EffectValue={EffectValue}, GuildLevel={GuildLevel}, Gold={Gold}, "
        + $"EffectMinute={EffectMinute}, Term={Term}]";
}

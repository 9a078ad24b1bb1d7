namespace Velto;

/// <inheritdoc cref="IUserGachaData"/>
public class UserGachaData : GachaData, IUserGachaData
{
    public IGachaCount? UserGachaCount { get; set; }

    public UserGachaData() { }

    public UserGachaData(IGachaData source)
        : base(source) { }

    public UserGachaData(IUserGachaData? source)
        : base(source)
    {
        if (source is null)
            return;
        UserGachaCount = new GachaCount(source.UserGachaCount);
    }

    public override string ToString() => $"[UserGachaData: {base.ToString()} UserGachaCount={UserGachaCount}]";
}

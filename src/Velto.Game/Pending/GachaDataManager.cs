namespace Velto;

public partial class GachaDataManager
{
    public GachaDtoConverter Converter => throw new NotImplementedException();
}

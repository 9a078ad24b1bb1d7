namespace Velto;

public partial class GachaSetDataManager
{
    public IGachaSetData? GetData(string? id) => throw new NotImplementedException();
}

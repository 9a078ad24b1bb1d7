namespace Velto;

public partial class VeltoMasterDataManager
{
    public MasterResponseDto MasterData => throw new NotImplementedException();
}

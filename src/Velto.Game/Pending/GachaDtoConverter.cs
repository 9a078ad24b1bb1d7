namespace Velto;

public partial class GachaDtoConverter
{
    public IGachaDrawResultData ConvertGachaDrawResponse(GachaDrawResponseDto response) => throw new NotImplementedException();
}

namespace Velto;

[ApiRecord]
public sealed partial class ShopAndroidRegisterResponseDto
{
    public string tid;
}

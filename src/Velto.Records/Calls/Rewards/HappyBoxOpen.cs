namespace Velto;

[ApiRecord]
public sealed partial class HappyBoxOpenResponseDto
{
    public List<RewardDto> rewards;
}

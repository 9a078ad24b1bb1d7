namespace Velto;

[ApiRecord]
public sealed partial class UserGetStoneResponseDto
{
    public int current;
    public int paid;
    public int earned;
}

namespace Velto;

[ApiRecord]
public sealed partial class TutorialProgressResponseDto
{
    public bool success;
}

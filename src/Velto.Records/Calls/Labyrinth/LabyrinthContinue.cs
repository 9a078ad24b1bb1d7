namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthContinueResponseDto
{
    public string continue_token;
}

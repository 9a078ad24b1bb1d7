namespace Velto;

[ApiRecord]
public sealed partial class TutorialTweetResponseDto
{
    public bool success;
}

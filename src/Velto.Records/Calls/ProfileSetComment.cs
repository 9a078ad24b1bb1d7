namespace Velto;

[ApiRecord]
public sealed partial class ProfileSetCommentResponseDto
{
    public bool success;
}

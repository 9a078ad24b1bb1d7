namespace Velto;

[ApiRecord]
public sealed partial class TweetTextMasterResponseDto
{
    public TweetTextMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class TweetTextMasterResponseData
{
    public string tweet_text_id;
    public string text;
}

/*
 * Carries the chat stamp table: a row gives a chat_stamp_id its category and an integer order.
 */
namespace Velto;

[ApiRecord]
public sealed partial class ChatStampMasterResponseDto
{
    public ChatStampMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class ChatStampMasterResponseData
{
    public string chat_stamp_id;
    public int order;
    public string category;
}

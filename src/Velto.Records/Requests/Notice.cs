namespace Velto;

public sealed class NoticeReadRequestDto(int sequence) : UserDataRequestDto("notice.read", [], sequence);

namespace Velto;

public sealed class ChatCreateRequestDto(string chat_name, int sequence) : UserDataRequestDto("chat.create", [chat_name], sequence);

public sealed class ChatGenerateTokenRequestDto(int sequence) : UserDataRequestDto("chat.generateToken", [], sequence);

public sealed class ChatGetInfoRequestDto(List<string> member_user_ids, int sequence)
    : UserDataRequestDto("chat.getInfo", [member_user_ids], sequence);

public sealed class ChatJoinRequestDto(string chat_id, int sequence) : UserDataRequestDto("chat.join", [chat_id], sequence);

public sealed class ChatLeaveRequestDto(string chat_id, int sequence) : UserDataRequestDto("chat.leave", [chat_id], sequence);

public sealed class ChatListAllRequestDto(int sequence) : UserDataRequestDto("chat.listAll", [], sequence);

public sealed class ChatListMemberRequestDto(string chat_id, int sequence) : UserDataRequestDto("chat.listMember", [chat_id], sequence);

public sealed class ChatRenameRequestDto(string chat_id, string chat_name, int sequence)
    : UserDataRequestDto("chat.rename", [chat_id, chat_name], sequence);

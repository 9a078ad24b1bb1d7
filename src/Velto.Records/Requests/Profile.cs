namespace Velto;

public sealed class ProfileGetRequestDto(string target_user_id, int sequence)
    : UserDataRequestDto("profile.get", [target_user_id], sequence);

public sealed class ProfileSetCommentRequestDto(string comment, int sequence)
    : UserDataRequestDto("profile.setComment", [comment], sequence);

public sealed class ProfileSetNameRequestDto(string name, int sequence) : UserDataRequestDto("profile.setName", [name], sequence);

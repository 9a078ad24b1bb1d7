namespace Velto;

public sealed class AdvReadRequestDto(string quest_id, bool is_skipped, int sequence)
    : UserDataRequestDto("adv.read", [quest_id, is_skipped], sequence);

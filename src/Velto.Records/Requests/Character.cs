namespace Velto;

public sealed class CharacterLimitBreakRequestDto(string character_id, int sequence)
    : UserDataRequestDto("character.limitBreak", [character_id], sequence);

namespace Velto;

public sealed class GachaCreateTokenRequestDto(int sequence) : UserDataRequestDto("gacha.createToken", [], sequence);

public sealed class GachaDrawRequestDto(string gacha_id, string token, int count, int step, int sequence)
    : UserDataRequestDto("gacha.draw", [gacha_id, token, count, step], sequence);

public sealed class GachaResetRequestDto(string event_gacha_set_id, int current_box, int sequence)
    : UserDataRequestDto("gacha.reset", [event_gacha_set_id, current_box], sequence);

namespace Velto;

public sealed class MissionOpenRequestDto(string mission_id, int phase_order, int sequence)
    : UserDataRequestDto("mission.open", [mission_id, phase_order], sequence);

public sealed class MissionPopupRequestDto(int sequence) : UserDataRequestDto("mission.popup", [], sequence);

namespace Velto;

public sealed class HappyBoxOpenRequestDto(string happy_box_id, int sequence)
    : UserDataRequestDto("happy_box.open", [happy_box_id], sequence);

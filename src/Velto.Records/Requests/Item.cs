namespace Velto;

public sealed class ItemCheckRequestDto(int sequence) : UserDataRequestDto("item.check", [], sequence);

public sealed class ItemSellRequestDto(string item_id, int quantity, int sequence)
    : UserDataRequestDto("item.sell", [item_id, quantity], sequence);

public sealed class ItemUseRequestDto(string item_id, int sequence) : UserDataRequestDto("item.use", [item_id], sequence);

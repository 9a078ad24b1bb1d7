namespace Velto;

public sealed class ExchangeExecuteRequestDto(string exchange_id, int count, int sequence)
    : UserDataRequestDto("exchange.execute", [exchange_id, count], sequence);

public sealed class ExchangeMarkReadRequestDto(string category, int sequence)
    : UserDataRequestDto("exchange.markRead", [category], sequence);

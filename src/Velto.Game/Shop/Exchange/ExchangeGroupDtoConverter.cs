using static Velto.GameState;

namespace Velto;

/// <summary>Makes a counter of the server's record.</summary>
public class ExchangeGroupDtoConverter
{
    public ExchangeGroupData? ConvertExchangeGroupMasterResponse(ExchangeGroupMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                ExchangeGroupId = row.exchange_group_id,
                Title = row.title,
                Order = row.order,
                EventScheduleId = row.event_schedule_id,
                AssetId = row.asset_id,
                Exchanges = [.. row.flattened_exchange_ids ?? []],
                Term = row.term is { } term ? Term(term.start, term.end) : null,
            };
}

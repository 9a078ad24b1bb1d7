using static Velto.GameState;

namespace Velto;

/// <summary>Makes such a campaign of the server's record.</summary>
public class CharacterExpAdjustmentDtoConverter
{
    public CharacterExpAdjustmentData? CharacterExpAdjustmentMasterResponse(CharacterExpAdjustmentMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                CharacterExpAdjustmentId = row.character_exp_adjustment_id,
                CharacterIds = row.character_ids,
                Adjustment = row.adjustment,
                Term = row.term is null ? null : Term(row.term.start, row.term.end),
            };
}

using static Velto.GameState;

namespace Velto;

/// <summary>Makes such a campaign of the server's record.</summary>
public class StaminaAdjustmentDtoConverter
{
    public StaminaAdjustmentData? ConvertStaminaAdjustmentMasterResponse(StaminaAdjustmentMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                StaminaAdjustmentId = row.stamina_adjustment_id,
                QuestIds = row.quest_ids,
                Adjustment = row.adjustment,
                StaminaAdjustmentType = Utility.StaminaAdjustmentTypeStringToEnum(row.stamina_adjustment_type),
                Term = row.term is null ? null : Term(row.term.start, row.term.end),
            };
}

using static Velto.GameState;

namespace Velto;

/// <summary>Makes such a campaign of the server's record.</summary>
public class SkillFlashAdjustmentDtoConverter
{
    public SkillFlashAdjustmentData? ConvertSkillFlashAdjustmentMasterResponse(SkillFlashAdjustmentMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                SkillFlashAdjustmentId = row.skill_flash_adjustment_id,
                QuestIds = row.quest_ids,
                Adjustment = row.adjustment,
                Term = row.term is null ? null : Term(row.term.start, row.term.end),
            };
}

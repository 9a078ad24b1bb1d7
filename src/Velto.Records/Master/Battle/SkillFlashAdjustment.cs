/*
 * Carries the skill flash adjustment table: a row applies one integer adjustment to a list of
 * quest ids and nests a term whose start and end are longs.
 */
namespace Velto;

[ApiRecord]
public sealed partial class SkillFlashAdjustmentMasterResponseDto
{
    public SkillFlashAdjustmentMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillFlashAdjustmentMasterResponseData
{
    public string skill_flash_adjustment_id;
    public List<string> quest_ids;
    public int adjustment;
    public SkillFlashAdjustmentTermMasterResponseData term;
}

[ApiRecord]
public sealed partial class SkillFlashAdjustmentTermMasterResponseData
{
    public long start;
    public long end;
}

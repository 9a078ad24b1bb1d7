/*
 * Carries the character exp adjustment table, with the layout of the skill flash adjustments: one
 * integer adjustment for a list of character ids, and a term with a long start and end.
 */
namespace Velto;

[ApiRecord]
public sealed partial class CharacterExpAdjustmentMasterResponseDto
{
    public CharacterExpAdjustmentMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class CharacterExpAdjustmentMasterResponseData
{
    public string character_exp_adjustment_id;
    public List<string> character_ids;
    public int adjustment;
    public CharacterExpAdjustmentTermMasterResponseData term;
}

[ApiRecord]
public sealed partial class CharacterExpAdjustmentTermMasterResponseData
{
    public long start;
    public long end;
}

/*
 * Carries the NPC table: a row joins an npc_id to its asset and voice ids, skeleton type, name and
 * cv.
 */
namespace Velto;

[ApiRecord]
public sealed partial class NpcMasterResponseDto
{
    public NpcMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class NpcMasterResponseData
{
    public string npc_id;
    public string asset_id;
    public string voice_id;
    public string skeleton_type;
    public string name;
    public string cv;
}

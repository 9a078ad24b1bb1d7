namespace Velto;

[ApiRecord]
public sealed partial class ModuleLockMasterResponseDto
{
    public ModuleLockMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class ModuleLockMasterResponseData
{
    public string module_lock_id;
    public string module;
    public string method;
    public string condition_set_id;
}

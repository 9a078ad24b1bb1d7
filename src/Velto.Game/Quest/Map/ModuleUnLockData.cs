namespace Velto;

/// <summary>Features that the last quest has opened.</summary>
public class ModuleUnLockData
{
    public List<ModuleLockDefine.Target> ModuleUnLock { get; set; } = [];
}

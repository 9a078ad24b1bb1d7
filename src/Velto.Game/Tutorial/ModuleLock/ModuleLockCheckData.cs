namespace Velto;

/// <summary>Asks whether a feature is still locked.</summary>
public class ModuleLockCheckData
{
    public ModuleLockDefine.Target module;
    public Action<bool>? onValidate;
}

namespace Velto;

/// <summary>Asks for the chapter that opens a feature.</summary>
public class ModuleLockRelationChapterGetData
{
    public ModuleLockDefine.Target module;
    public Action<int>? onValidate;
}

namespace Velto;

/// <summary>Features that a quest opens.</summary>
public static class ModuleLockDefine
{
    public enum Target
    {
        NONE,
        WEAPON_LIMIT_BREAK,
        EVOLUTION,
        CHARACTER_LIMIT_BREAK,
        CHARACTER_QUEST,
    }
}

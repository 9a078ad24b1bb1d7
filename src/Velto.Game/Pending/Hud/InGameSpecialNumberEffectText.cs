namespace Velto;

// A special skill's number: not built yet, and the battle goes on without.
public class InGameSpecialNumberEffectText : InGamePoolableObject
{
    public void ShowFieldEnemy(SkillEffectTargetData data, int value) { }
}

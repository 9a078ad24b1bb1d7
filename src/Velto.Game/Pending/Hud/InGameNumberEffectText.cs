namespace Velto;

// A floating number: not built yet, and the battle goes on without.
public class InGameNumberEffectText : InGamePoolableObject
{
    public void ShowFieldEnemy(SkillEffectTargetData data, int value) { }
}

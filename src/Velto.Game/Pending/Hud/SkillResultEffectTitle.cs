namespace Velto;

// A floating title: not built yet, and the battle goes on without.
public class SkillResultEffectTitle : InGamePoolableObject
{
    public void Show(SkillResultEffectType type) { }
}

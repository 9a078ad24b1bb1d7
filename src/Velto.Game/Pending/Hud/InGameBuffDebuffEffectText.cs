namespace Velto;

// A floating buff text: not built yet, and the battle goes on without.
public class InGameBuffDebuffEffectText : InGamePoolableObject
{
    public void Show(SkillEffectType effectType, bool isMyChara) { }
}

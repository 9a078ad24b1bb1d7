namespace Velto;

public partial class InGameLabyrinthUIFacade : InGameUIFacade
{
    public void SwitchTargetBoss(string battleCharaId) => throw new NotImplementedException();

    public SceneObject? GetChargeSkillRectTr(int charaIndex, int skillIndex) => throw new NotImplementedException();
}

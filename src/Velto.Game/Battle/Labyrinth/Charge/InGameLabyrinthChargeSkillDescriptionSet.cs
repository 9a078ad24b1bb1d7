namespace Velto;

/// <summary>The balloon that tells what a charge skill does, whichever character's it is.</summary>
public class InGameLabyrinthChargeSkillDescriptionSet : InGameViewModuleBase
{
    sealed record ChargeSkillDescriptionInfo(int CharaIndex, int SkillIndex, string Description, SceneObject SkillRectTr);

    [Scene]
    InGameLabyrinthChargeSkillDescription _description;

    readonly List<ChargeSkillDescriptionInfo> _infoList = [];

    SceneObject _rootRectTr => Object;

    public void Setup(SceneObject? skillRectTr, int charaIndex, int index, string text)
    {
        if (skillRectTr is not null)
            _infoList.Add(new(charaIndex, index, text, skillRectTr));
    }

    public void Show(int charaIndex, int index)
    {
        if (_infoList.Find(info => info.CharaIndex == charaIndex && info.SkillIndex == index) is not { } found)
        {
            Hide();
            return;
        }
        var place = _rootRectTr.ToLocal(found.SkillRectTr.WorldPosition);
        _description.Show(found.Description, place);
    }

    public void Hide() => _description.Hide();
}

namespace Velto;

/// <summary>Explains one skill until the player closes it.</summary>
public class DeckEditSkillMiniPopup : MiniPopup
{
    [Scene]
    ActiveSkillDescriptionPopup _skillDescription;

    [Scene]
    SceneObject _buttonContainer;

    VeltoButtonBase? _button;

    public void Setup()
    {
        _skillDescription.Setup(ChargeSkillIcon.Size.SIZE_72, ChainSkillIcon.Size.SIZE_72);
        if (_button != null)
            return;
        _button = CommonUIFactory.Instance.CreateMainButton(MainButton.ButtonType.GRAY, _buttonContainer, I18nHelper.Get("CANCEL"));
        _button.OnClickHandler = Hide;
        _button.Object.GetOrAdd<BackKeyTap>(); // or the player would leave his choice of skills
    }

    /// <summary>As it is for anybody.</summary>
    public void Show(DeckEditActiveSkillCellData cellData)
    {
        _skillDescription.UpdateData(cellData.Skill, 0);
        Show();
    }

    /// <summary>As it is for the character who has set it.</summary>
    public void Show(IUserDeckActiveSkillSetData skillSetData)
    {
        _skillDescription.UpdateData(skillSetData);
        Show();
    }

    public void Show()
    {
        _skillDescription.Show();
        Run(ShowMiniPopup());
    }

    public void Hide() => Run(HideMiniPopup(null));
}

namespace Velto;

/// <summary>The player's phrases, and the way to his groups.</summary>
public class PhraseSelectUI : SelectUIBase
{
    [Scene(Optional = true)]
    VeltoButtonBase? _groupButton;

    List<IUserPhraseData> _phraseList = [];
    IControllerPanelAction? _panelAction;

    protected override void OnWake()
    {
        base.OnWake();
        _groupButton?.OnClickHandler = () => _panelAction?.OnOpenGroupPanel();
    }

    /// <param name="panelAction">None where nobody can be invited.</param>
    public void Setup(IChatAction action, IControllerPanelAction? panelAction)
    {
        Setup(action);
        _panelAction = panelAction;
        SetActiveGroupInviteButton(panelAction is not null);
    }

    public void SetActiveGroupInviteButton(bool active) => _groupButton?.Object.Active = active;

    public void UpdatePhraseData(List<IUserPhraseData> data)
    {
        _phraseList =
        [
            .. data.Where(static phrase => phrase.Text.Length > 0)
                .OrderBy(static phrase => int.TryParse(phrase.PhraseId, out var number) ? number : int.MaxValue),
        ];
        UpdatePages(_phraseList.Count, PhraseSelectPanel.BUTTON_LENGTH);
    }

    public List<IUserPhraseData> GetPageingPhraseData(List<IUserPhraseData> list, int page) =>
        GetPageing(list, page, PhraseSelectPanel.BUTTON_LENGTH);

    protected override SceneObject FillPage(SceneObject? page, SceneObject container, int index)
    {
        var panel = page?.Get<PhraseSelectPanel>() ?? container.AddChild<PhraseSelectPanel>();
        panel.Setup(_action);
        panel.UpdateData(GetPageingPhraseData(_phraseList, index));
        return panel.Object;
    }
}

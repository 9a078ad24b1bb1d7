namespace Velto;

/// <summary>The player's groups, to invite others to, and the way back to his phrases.</summary>
public class GroupSelectUI : SelectUIBase
{
    [Scene]
    VeltoButtonBase _phraseButton;

    [Scene]
    SceneObject _emptyMessage;

    List<UserChatGroupData> _groupList = [];
    IControllerPanelAction? _panelAction;

    protected override void OnWake()
    {
        base.OnWake();
        _phraseButton.OnClickHandler = () => _panelAction?.OnOpenPhrasePanel();
    }

    public void Setup(IChatAction action, IControllerPanelAction? panelAction)
    {
        Setup(action);
        _panelAction = panelAction;
    }

    public void UpdateGroupData(List<UserChatGroupData>? list)
    {
        _groupList = list ?? [];
        _emptyMessage.Active = _groupList.Count == 0;
        UpdatePages(_groupList.Count, GroupSelectPanel.BUTTON_MAX_LENGTH);
    }

    public List<UserChatGroupData> GetPageingPhraseData(List<UserChatGroupData> list, int page) =>
        GetPageing(list, page, GroupSelectPanel.BUTTON_MAX_LENGTH);

    protected override SceneObject FillPage(SceneObject? page, SceneObject container, int index)
    {
        var panel = page?.Get<GroupSelectPanel>() ?? container.AddChild<GroupSelectPanel>();
        panel.Setup(_action);
        panel.UpdateList(GetPageingPhraseData(_groupList, index));
        return panel.Object;
    }
}

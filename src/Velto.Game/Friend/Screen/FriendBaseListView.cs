namespace Velto;

/// <summary>Base of the three lists of players, each with one button below it that the list's page gives its meaning.</summary>
public class FriendBaseListView : FriendSlideContentView, ICellSource
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    Template<FriendCell> _friendListCellTemplate;

    [Scene]
    protected SceneObject _functionButtonContainer;

    [Scene]
    Label _emptyMessage;

    protected VeltoButtonBase? _functionButton;
    protected IFriendBaseListViewDelegate? _target;
    readonly List<IFriendData> _list = [];

    public virtual void Setup(IFriendBaseListViewDelegate target, List<IFriendData>? list)
    {
        _target = target;
        _emptyMessage.Text = I18nHelper.Get("FRIEND_EMPTY_" + TabType);
        _tableView.Setup(this);
        UpdateList(list);
        if (target is ISlideFlickDelegate pages)
            _tableView.SetEvent(direction => pages.OnFlick(TabType, direction));
    }

    protected void SetupFunctionButton(string labelKey)
    {
        var button = CommonUIFactory.Instance.CreateMainButton(
            MainButton.ButtonType.GRAY,
            _functionButtonContainer,
            I18nHelper.Get(labelKey)
        );
        button.SetSeType(VeltoButtonBase.SeType.OK);
        SetupFunctionButton(button);
    }

    protected void SetupFunctionButton(VeltoButtonBase button)
    {
        _functionButton = button;
        button.OnClickHandler = () => _target?.OnExecuteFunction();
        EnableFunctionButton(_list.Count > 0);
    }

    public virtual void UpdateList(List<IFriendData>? list)
    {
        _list.Clear();
        _list.AddRange(list ?? []);
        _tableView.RequestReloadData();
        EnableFunctionButton(_list.Count > 0);
        _emptyMessage.SetActive(_list.Count == 0);
    }

    public void EnableFunctionButton(bool flag) => _functionButton?.Object.Active = flag;

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) =>
        new(FriendCell.CELL_WIDTH, TabType == FriendTabType.LIST ? FriendCell.CELL_HEIGHT : FriendCell.CELL_HEIGHT_HAS_BUTTON);

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_friendListCellTemplate);
        cell.Setup(TabType, _list[index], _target as IFriendCellDelegate);
        return cell;
    }
}

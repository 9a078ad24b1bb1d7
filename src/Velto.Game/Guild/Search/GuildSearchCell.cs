namespace Velto;

/// <summary>A guild, and the button that asks to join it or takes that back.</summary>
public class GuildSearchCell : GuildCellBase
{
    readonly Vector2 _cellSize = new(1020, 300),
        _cellSizeHasButton = new(1020, 409);

    [Scene]
    GuildStatusContainer _status;

    [Scene]
    SceneObject _footerContainer;

    VeltoButtonBase? _pendingButton,
        _cancelButton;

    public override void UpdateData(IGuildCellData? data)
    {
        if (data is not GuildSearchCellData guild)
            return;
        Data = guild;
        UpdateData(guild, guild.Type);
    }

    public void UpdateData(IGuildData? guild, GuildSearchCellData.CellType type)
    {
        _status.UpdateData(guild);
        _status.SetActiveFooter(IsFooterActive(type));
        SetupFunctionButton(type);
    }

    public override Vector2 GetCellSize(IGuildCellData? data) =>
        data is GuildSearchCellData guild && IsFooterActive(guild.Type) ? _cellSizeHasButton : _cellSize;

    static bool IsFooterActive(GuildSearchCellData.CellType type) => type != GuildSearchCellData.CellType.NONE;

    void SetupFunctionButton(GuildSearchCellData.CellType type)
    {
        Object.SetHeight(GetCellSize(Data).Y);
        _pendingButton.Live?.Object.Active = false;
        _cancelButton.Live?.Object.Active = false;
        if (type == GuildSearchCellData.CellType.CANCEL)
        {
            _cancelButton = _cancelButton.Live ?? Create(SubButton.ButtonType.GRAY, "取消", Cancel);
            _cancelButton.Object.Active = true;
        }
        else if (type == GuildSearchCellData.CellType.PENDING)
        {
            _pendingButton = _pendingButton.Live ?? Create(SubButton.ButtonType.ORANGE, "申請", Pending);
            _pendingButton.Object.Active = true;
        }
    }

    SubButton Create(SubButton.ButtonType type, string label, Action onTapped)
    {
        var button = CommonUIFactory.Instance.CreateSubButton(
            type,
            _footerContainer,
            SubButton.ButtonWidth.WIDTH_312,
            I18nHelper.Get(label)
        );
        button.OnClickHandler = onTapped;
        return button;
    }

    void Pending()
    {
        if (_target is IGuildSearchCellDelegate target && Data is GuildSearchCellData guild)
            target.OnPending(guild);
    }

    void Cancel()
    {
        if (_target is IGuildSearchCellDelegate target && Data is GuildSearchCellData guild)
            target.OnCancel(guild);
    }
}

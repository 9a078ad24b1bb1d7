namespace Velto;

/// <summary>Base of the rows of all guild lists.</summary>
public class GuildCellBase : TableCell
{
    [Scene(Optional = true)]
    protected VeltoButtonBase? _button;
    protected IGuildCellDelegate? _target;

    public IGuildCellData? Data { get; protected set; }

    public virtual void Setup(IGuildCellDelegate? target)
    {
        _target = target;
        if (_button.Live is not { } button || target is null)
            return;
        button.SetSeType(VeltoButtonBase.SeType.OK);
        button.OnClickHandler = OnTap;
    }

    public virtual void UpdateData(IGuildCellData? data) => Data = data;

    /// <summary>A list also asks this of a cell that stands nowhere.</summary>
    public virtual Vector2 GetCellSize(IGuildCellData? data) => default;

    public void SetTapAction(Action? action) => _button?.OnClickHandler = action;

    protected virtual void OnTap()
    {
        if (Data is not null)
            _target?.OnTap(Data);
    }
}

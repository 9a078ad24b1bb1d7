namespace Velto;

/// <summary>Presents one below the other. Whoever comes past the middle wants more, and the screen is told.</summary>
public class PresentList : Component
{
    const double REPORT_INTERVAL = 1.5;

    [Scene]
    protected VeltoVerticalList _verticalList;

    [Scene]
    protected Label _noPresentText;

    [Scene]
    protected Template<PresentListItem> _cellTemplate;
    IReadOnlyList<IUserPresentData> _list = [];
    Action? _onScrollHitToHalf;
    Action<string>? _onReceivePresent;
    Action<IReward>? _onShowPresentDetailPopup;
    double _nextReport;

    protected override void OnWake() => _verticalList.Scrolled += ReportHalf;

    public void Setup(
        Action? onScrollHitToHalf,
        Action<string>? onReceivePresent,
        Action<VeltoFlick.FlickDirection>? onListFlicked,
        Action<IReward>? onShowPresentDetailPopup
    )
    {
        _onScrollHitToHalf = onScrollHitToHalf;
        _onReceivePresent = onReceivePresent ?? _onReceivePresent;
        _onShowPresentDetailPopup = onShowPresentDetailPopup;
        if (onListFlicked is not null)
            _verticalList.SetEvent(onListFlicked);
        _verticalList.RequestReloadData(); // there may be presents already
    }

    /// <summary>The list may grow later; <see cref="Refresh"/> shows it.</summary>
    public void UpdateData(IReadOnlyList<IUserPresentData> list)
    {
        _list = list;
        _verticalList.Show(_cellTemplate, list, Fill);
        Refresh();
    }

    void Fill(PresentListItem cell, IUserPresentData present) =>
        cell.Setup(present, () => _onReceivePresent?.Invoke(cell.PresentId!), _onShowPresentDetailPopup);

    public void SetEmptyText(string text) => _noPresentText.Text = text;

    public void Refresh()
    {
        _verticalList.RequestReloadData();
        _noPresentText.Object.Active = _list.Count == 0;
    }

    void ReportHalf()
    {
        if (Clock.RealNow < _nextReport || _verticalList.scrollY <= _verticalList.Reach.Y / 2)
            return;
        _nextReport = Clock.RealNow + REPORT_INTERVAL;
        _onScrollHitToHalf?.Invoke();
    }
}

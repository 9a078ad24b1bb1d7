using R3;

namespace Velto;

/// <summary>Total power with rarity and attribute, and several pages of parameters.</summary>
public abstract class ParameterBox : CommonUIBase
{
    [Scene]
    protected Image _bg;

    [Scene]
    protected Label _pager,
        _totalPowerCaption;

    [Scene]
    protected RarityIcon _rarityIcon;

    [Scene]
    protected AttributeIcon _attrIcon;

    [Scene]
    protected ParameterText _totalPower;

    [Scene]
    protected VeltoButtonBase _switchParamBtn;

    [Scene(2)]
    protected SceneObject[] _pages;
    readonly ObservableProperty<int> _currentPage = new("CurrentPage", 1);
    IDisposable? _pageShown;
    bool _hidesKind;

    public int CurrentPage => _currentPage.Value;

    /// <summary>Puts parts of the layout on a page, where they stand.</summary>
    protected void PutOnPage(int page, params ReadOnlySpan<Component> parts)
    {
        foreach (var part in parts)
            part.Object.Parent = _pages[page - 1];
    }

    /// <summary>The head of the box; nothing known hides the icons.</summary>
    protected void ShowHead(bool isKnown, int totalPower, Rarity rarity, Attribute attribute)
    {
        if (isKnown)
            _totalPower.Number = totalPower;
        else
            _totalPower.Text = I18nHelper.Get("EMPTY_LABEL");
        _rarityIcon.Object.Active = _attrIcon.Object.Active = isKnown && !_hidesKind;
        if (isKnown)
            ShowKind(rarity, attribute);
    }

    protected void ShowKind(Rarity rarity, Attribute attribute)
    {
        _rarityIcon.UpdateIcon(rarity);
        _attrIcon.UpdateIcon(attribute);
    }

    /// <summary>For a panel that shows rarity and attribute itself.</summary>
    public virtual void HideKind() => _hidesKind = true;

    public void SetPagingEnable(bool enable)
    {
        _switchParamBtn.Object.Active = _pager.Object.Active = enable;
        if (enable)
            SetPageNumber();
        else
            ShowCurrentPage();
    }

    void ShowCurrentPage()
    {
        for (var i = 0; i < _pages.Length; i++)
            _pages[i].Active = i == CurrentPage - 1;
    }

    public void SetPageNumber()
    {
        ShowCurrentPage();
        _switchParamBtn.OnClickHandler = OnClickHandler;
        _pageShown?.Dispose();
        _pageShown = _currentPage.Bind(page => _pager.Text = $"{page}/{_pages.Length}").EndWith(this);
    }

    protected virtual void OnClickHandler() => NextPage();

    protected virtual void NextPage() => ShowTargetPage(CurrentPage + 1);

    /// <summary>Behind the last page comes the first.</summary>
    public void ShowTargetPage(int showPageNumber)
    {
        if (showPageNumber == CurrentPage)
            return;
        _currentPage.Value = showPageNumber > _pages.Length ? 1 : showPageNumber;
        ShowCurrentPage();
    }
}

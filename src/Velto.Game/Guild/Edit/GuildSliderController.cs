namespace Velto;

/// <summary>Pages that slide sideways in a ring, by arrows or a flick. Two page objects can serve any number of pages.</summary>
public class GuildSliderController : Component
{
    [Scene]
    HorizontalSlider _horizontalSlider;

    [Scene(Optional = true)]
    VeltoDots? _dots;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    VeltoButtonBase _leftArrow,
        _rightArrow;

    bool _isPageRecycle,
        _isWired;
    IGuildSliderControllerDelegate? _target;
    GuildSubContentBase[] _contents = [];
    GuildSubContentBase? _currentContent,
        _nextContent;
    int _pageCount;

    public int CurrentIndex { get; private set; }
    public GuildSubContentBase? CurrentContent => _currentContent;

    public void Setup(GuildSubContentBase[] contents, IGuildSliderControllerDelegate? target)
    {
        _isPageRecycle = false;
        Setup(contents.Length, contents, target);
    }

    public void Setup(int pageCount, GuildSubContentBase content1, GuildSubContentBase content2, IGuildSliderControllerDelegate? target)
    {
        _isPageRecycle = true;
        Setup(pageCount, [content1, content2], target);
    }

    void Setup(int pageCount, GuildSubContentBase[]? contents, IGuildSliderControllerDelegate? target)
    {
        if (contents is not { Length: > 1 })
            return;
        _pageCount = pageCount;
        _contents = contents;
        _target = target;
        _currentContent = _currentContent.Live ?? contents[0];
        _nextContent = _nextContent.Live ?? contents[1];
        foreach (var page in contents)
            if (page != _currentContent)
                _horizontalSlider.SetSlideContentOutOfDisplay(page.Object, isLeftSide: false);
        Wire();
        // A single page has no neighbour to bring in.
        _leftArrow.Object.Active = _rightArrow.Object.Active = pageCount > 1;
        _dots?.Setup(pageCount);
        UpdateDot(CurrentIndex + 1);
    }

    void Wire()
    {
        if (_isWired)
            return;
        _isWired = true;
        _flick.onFlick += OnFlick;
        _leftArrow.OnClickHandler = () => Slide(toRight: false);
        _rightArrow.OnClickHandler = () => Slide(toRight: true);
    }

    void OnFlick(VeltoFlick.FlickDirection direction)
    {
        if (direction is VeltoFlick.FlickDirection.Right or VeltoFlick.FlickDirection.Left)
            Slide(direction == VeltoFlick.FlickDirection.Right);
    }

    public int NextIndex(bool toRight) => (CurrentIndex + (toRight ? 1 : _pageCount - 1)) % _pageCount;

    public void Slide(bool toRight)
    {
        if (_horizontalSlider.IsMoving || _pageCount < 2)
            return;
        var index = NextIndex(toRight);
        if (!_isPageRecycle)
            _nextContent = _contents.GetSafeValue(index);
        _target?.OnBeforeSlide(index, _nextContent, toRight);
        Run(
            _horizontalSlider.ChangeSlideContent(
                _currentContent.Live?.Object,
                _nextContent!.Object,
                MoveToLeft: toRight,
                () => Arrive(index, toRight)
            )
        );
    }

    void Arrive(int index, bool toRight)
    {
        var left = _currentContent;
        _currentContent = _nextContent;
        _nextContent = _isPageRecycle ? left : null;
        CurrentIndex = index;
        _target?.OnAfterSlide(index, _currentContent, toRight);
        UpdateDot(index + 1);
    }

    void UpdateDot(int num) => _dots?.SwitchDot(num);
}

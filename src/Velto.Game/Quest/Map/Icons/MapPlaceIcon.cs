namespace Velto;

/// <summary>What towns and regions have in common: a name, the count of quests left, and the mark where the story goes on.</summary>
public abstract class MapPlaceIcon : Component
{
    [Scene]
    protected Label _name;

    [Scene]
    protected SceneObject _nextIconAnchor,
        _notiAnchor;

    [Scene]
    protected Template<MapNextIcon> _nextIconTemplate;

    protected MapAnimationContext _context = null!;
    protected MapNextIcon? _nextIcon;

    protected VeltoButtonBase _button => Object.Get<VeltoButtonBase>()!;

    protected void AddCount(int count) =>
        CommonUIFactory.Instance.CreateNotiCircle(_notiAnchor).SetNotiNumber(count, NotiCircle.NotiSize.SIZE_60);

    public void ShowNextMark()
    {
        _nextIcon = _nextIcon.Live ?? _nextIconTemplate.Create(_nextIconAnchor);
        _nextIcon.Show();
    }
}

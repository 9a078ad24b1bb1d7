namespace Velto;

/// <summary>Base of the thumbnails that show a rarity and an attribute in their upper corners.</summary>
public abstract class RatedThumbnail : VeltoThumbnailBase
{
    /// <summary>On smaller ones the marks would hide the picture.</summary>
    protected const int MarksFrom = 179;

    protected readonly Vector2 _originalThumbSize = new(240, 240);

    [Scene]
    protected Image _back;

    [Scene]
    SceneObject _rareIconAnchor,
        _attrIconAnchor;
    NoFrameRarityIcon? _rareIcon;
    AttributeIcon? _attrIcon;

    public NoFrameRarityIcon RareIcon =>
        _rareIcon.Live ?? (_rareIcon = CommonUIFactory.Instance.CreateNoFrameRarityIcon(Rarity.ALL, _rareIconAnchor));
    public AttributeIcon AttrIcon =>
        _attrIcon.Live
        ?? (_attrIcon = CommonUIFactory.Instance.CreateAttributeIcon(Attribute.ALL, AttributeIcon.Size.SCALE_57_4, _attrIconAnchor));

    protected override void OnWake()
    {
        base.OnWake();
        _ = (RareIcon, AttrIcon); // before the button wakes, so that they darken with it
    }

    protected Vector3 ScaleOf(int edge) => new(edge / _originalThumbSize.X, edge / _originalThumbSize.Y, 1);
}

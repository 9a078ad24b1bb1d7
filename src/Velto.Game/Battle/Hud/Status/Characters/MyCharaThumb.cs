namespace Velto;

/// <summary>The bust on an own card, in a frame of its attribute's colour.</summary>
public class MyCharaThumb : CharaThumbBase
{
    const float FLASH_DURATION = 0.6f,
        DAMAGE_DURATION = 0.08f,
        EMPTY_ALPHA = 0.5f;
    const int DAMAGE_PASSES = 4;
    static readonly Color ATTRIBUTE_ICON_DISABLE_COLOR = Color.Bytes(171, 171, 171),
        ATTRIBUTE_FRAME_DEAD_COLOR = Color.Bytes(135, 135, 135),
        THUMB_DEAD_COLOR = Color.Bytes(60, 60, 60);

    [Scene]
    Image _back,
        _frame,
        _attributeFrame,
        _attributeColorCover;

    bool _isDead;
    Attribute _attribute = Attribute.NONE;

    Image _thumbnailImage => _thumbnailRaw.Thumbnail;
    Image _attributeIconImage => _attributeIcon.IconImage;
    public SceneObject ThumbnailRect => _thumbnailRaw.rectTransform;

    /// <summary>What loses its colours with the character's death.</summary>
    public Graphic[] Coloured => [_back, _thumbnailImage, _attributeIconImage];

    protected override void OnWake()
    {
        Crop(side: 280, offset: new(26, 24), cut: 22);
        _attributeIconImage.Color = ATTRIBUTE_ICON_DISABLE_COLOR;
        _attributeColorCover.Enabled = false;
    }

    public override void UpdateAttributeIcon(Attribute attribute)
    {
        base.UpdateAttributeIcon(attribute);
        _attribute = attribute;
        _back.Sprite = Sprite.Named($"status_card_{GameShapes.NameOf(attribute)}");
        ColorFrame();
    }

    public override void OnChangeDead(bool isDead)
    {
        _isDead = isDead;
        Tween.Stop(_thumbnailImage);
        _thumbnailImage.Color = isDead ? THUMB_DEAD_COLOR : Color.White;
        ColorFrame();
    }

    public void OnChangeActiveCharacter(bool isActive)
    {
        _attributeColorCover.Enabled = isActive;
        Tween.Stop(_attributeColorCover);
        _attributeIconImage.Color = isActive ? Color.White : ATTRIBUTE_ICON_DISABLE_COLOR;
        if (!isActive)
            return;
        _attributeColorCover.Color = Color.White;
        _attributeColorCover.FadeTo(0, FLASH_DURATION, Ease.OutSine);
    }

    public void OnDamaged()
    {
        Tween.Finish(_thumbnailImage);
        _thumbnailImage
            .ColorTo(new(1, 0, 0), DAMAGE_DURATION)
            .Repeat(DAMAGE_PASSES, back: true)
            .OnDone(() => _thumbnailImage.Color = Color.White);
    }

    public void SetupEmpty()
    {
        SetActiveAttributeIcon(false);
        _frame.Enabled = false;
        _attributeFrame.Enabled = false;
        Object.Alpha = EMPTY_ALPHA;
    }

    public static Color ResolveFrameColor(Attribute attribute) =>
        attribute switch
        {
            Attribute.DARK => Color.Bytes(200, 25, 255),
            Attribute.EARTH => Color.Bytes(200, 120, 0),
            Attribute.FIRE => Color.Bytes(255, 60, 15),
            Attribute.LIGHT => Color.Bytes(255, 245, 88),
            Attribute.WATER => Color.Bytes(16, 150, 255),
            Attribute.WIND => Color.Bytes(0, 255, 150),
            _ => Color.White,
        };

    void ColorFrame() => _attributeFrame.Color = _isDead ? ATTRIBUTE_FRAME_DEAD_COLOR : ResolveFrameColor(_attribute);
}

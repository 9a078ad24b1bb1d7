namespace Velto;

/// <summary>A character's bust with the mark of its attribute.</summary>
public class CharaThumbBase : Component
{
    [Scene]
    protected VeltoRawImage _thumbnailRaw;

    [Scene]
    protected AttributeIcon _attributeIcon;

    public virtual void UpdateThumbnail(LoadAssetBundleInfo? info) => _thumbnailRaw.UpdateImage(info, null);

    public virtual void OnChangeDead(bool isDead) { }

    public virtual void UpdateAttributeIcon(Attribute attribute) => _attributeIcon.UpdateIcon(attribute);

    public virtual void SetActiveAttributeIcon(bool enabled)
    {
        if (enabled)
            _attributeIcon.Show();
        else
            _attributeIcon.Hide();
    }

    /// <summary>Busts are square and frames are not: shows the part of it that lies in the frame.</summary>
    protected void Crop(float side, Vector2 offset, float cut)
    {
        var picture = _thumbnailRaw.Thumbnail.Object;
        picture.Anchor = Anchor.Centre;
        picture.Size = new(side);
        picture.Offset = offset;
        picture.GetOrAdd<CutCorners>().Cut = cut;
    }
}

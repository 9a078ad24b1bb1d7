namespace Velto;

/// <summary>A rope in use, what it does, and how long it holds.</summary>
public class GuildWarpMaterialActiveCell : GuildCellBase
{
    readonly Vector2 _cellSize = new(930, 90);

    [Scene]
    VeltoRawImage _thumb;

    [Scene]
    Label _nameText,
        _descriptionText,
        _remainTimeText;

    public override void UpdateData(IGuildCellData? data)
    {
        if (data is not GuildWarpMaterialCellData material)
            return;
        Data = material;
        _thumb.UpdateImage(ABInfoResolver.GetGuildWarpMaterialInfo(material.WarpMaterialId), null);
        _nameText.Text = material.Name;
        _descriptionText.Text = material.Description;
        _remainTimeText.Text = GuildWarpMaterialCell.TimeLeft(material);
        Object.Size = _cellSize;
    }

    public override Vector2 GetCellSize(IGuildCellData? data) => _cellSize;
}

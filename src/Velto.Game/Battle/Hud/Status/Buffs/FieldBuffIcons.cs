namespace Velto;

/// <summary>The icons of a figure or on a card, as high as the row. Where there are too many they move closer together.</summary>
public class FieldBuffIcons : BaseBuffIcons
{
    protected override void OnAddedBuffIcon(IBuffStatus addedBuff)
    {
        Take(addedBuff, new(Object.Size.Y));
        Arrange();
    }

    protected override void OnRemovedBuffIcon(FieldBuffIcon removedBuffIcon)
    {
        Release(removedBuffIcon);
        Arrange();
    }

    protected override void OnChangedBuffIcon(FieldBuffIcon icon, IBuffStatus status) => icon.UpdateIcon(status);

    void Arrange()
    {
        var side = Object.Size.Y;
        var pitch = Math.Min(side, (Object.Size.X - side) / Math.Max(1, _buffIcons.Count - 1));
        for (var i = 0; i < _buffIcons.Count; i++)
            _buffIcons[i].Object.Offset = new(side / 2 + i * pitch, side / 2);
    }
}

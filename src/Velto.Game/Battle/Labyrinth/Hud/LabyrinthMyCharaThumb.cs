namespace Velto;

/// <summary>The bust of a character of the labyrinth's party; its attribute is seen over its head.</summary>
public class LabyrinthMyCharaThumb : CharaThumbBase
{
    protected override void OnWake() => Crop(side: 330, offset: new(0, 10), cut: 18);

    public override void UpdateAttributeIcon(Attribute attribute) { }

    public override void SetActiveAttributeIcon(bool enabled) { }

    public void SetEmpty(bool isEmpty) => Object.Active = !isEmpty;
}

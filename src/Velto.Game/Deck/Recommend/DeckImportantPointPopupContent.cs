namespace Velto;

/// <summary>Chooses the number that a recommendation makes as high as it can.</summary>
public class DeckImportantPointPopupContent : DeckPopupContent
{
    DeckImportantPoint _initialImportantPoint,
        _importantPoint = DeckImportantPoint.TOTAL_RATING;
    IDeckImportantPointPopupContentDelegate? _target;

    public void Setup(DeckImportantPoint importantPoint, IDeckImportantPointPopupContentDelegate? target)
    {
        _initialImportantPoint = _importantPoint = importantPoint;
        _target = target;
        Setup();
    }

    public override void Setup()
    {
        SetupButton();
        _toggleGroup.InitDeckImportantPointGroup(_importantPoint, OnTappedToggle);
    }

    public void OnTappedToggle(bool isOn, DeckImportantPoint importantPoint)
    {
        if (isOn)
            _importantPoint = importantPoint;
        _target?.SetImportantPoint(_importantPoint);
    }

    public override void OnCancel()
    {
        _target?.SetImportantPoint(_initialImportantPoint);
        base.OnCancel();
    }
}

namespace Velto;

/// <summary>Hears the taps on the events that have missions.</summary>
public interface ITrophyTermCellAction
{
    void TransitionEvent(TrophyTermListCellData data);
}

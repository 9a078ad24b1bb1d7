namespace Velto;

/// <summary>Hears the taps on a list of missions.</summary>
public interface ITrophyListCellAction
{
    /// <param name="effectPosition">Where in the world the stamp comes down.</param>
    void Accept(TrophyCellData data, Vector3 effectPosition);
    void OnClickThumb(IReward reward);
    void OnLongClickThumb(IReward reward);
}

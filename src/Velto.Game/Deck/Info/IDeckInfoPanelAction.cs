namespace Velto;

/// <summary>Hears what is done with the parties that are shown for a choice, and decides which comes next.</summary>
public interface IDeckInfoPanelAction
{
    void OnSlide(bool toRight);
    void OnTapCharaCell(int index);
    void OnFlick(VeltoFlick.FlickDirection dir);
    void OnLongPressCharaCell(int index);
    void OnTapLeaderCheckBox();
    void OnClose();
    void PreSlide(bool toRight);
    void AfterSlide(bool toRight);
}

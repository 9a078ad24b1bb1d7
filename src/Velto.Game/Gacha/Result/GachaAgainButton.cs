namespace Velto;

/// <summary>The same draw again, in the size of the button beside it.</summary>
public class GachaAgainButton : GachaDrawButton
{
    [Scene]
    Label _againTxt;

    protected override void DressWords(TextStyle plate) => _againTxt.Style = plate with { Size = _againTxt.Style.Size };

    public override void UpdateData(GachaDisplayData data)
    {
        base.UpdateData(data);
        _againTxt.Text = I18nHelper.Get(data.DisplayDrawCount > 1 ? "GACHA_DRAW_MANY_AGAIN" : "GACHA_DRAW_AGAIN", data.DisplayDrawCount);
        _featureTxtHolder.Active = false;
    }
}

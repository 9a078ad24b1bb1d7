namespace Velto;

/// <summary>A special ticket, how many of it the player has, and what it opens.</summary>
public class GachaSpecialTicketCell : TableCell
{
    [Scene]
    VeltoButtonBase _executeButton,
        _rateButton;

    [Scene]
    Label _executeButtonText,
        _termText,
        _numTickets;

    [Scene]
    Image _balloon;

    [Scene]
    VeltoRawImage _ticketImage,
        _bannerImage;

    public VeltoButtonBase ExecuteButton => _executeButton;
    public VeltoButtonBase RatioButton => _rateButton;
    public GachaDisplayData? GachaDisplayData { get; private set; }

    public void Setup(GachaDisplayData d)
    {
        GachaDisplayData = d;
        var held = d.UserItem?.Quantity ?? 0;
        _numTickets.Text = $"{held:N0}";
        _ticketImage.UpdateImage(d.UserItem is { } ticket ? ABInfoResolver.GetPropItemThumbInfo(ticket.AssetId) : null, null);
        _bannerImage.UpdateImage(ABInfoResolver.GetGachaDetailBannerInfo(d.GachaSetId), null);
        var term = d.UserGacha.Term;
        _balloon.Object.Active = term is not null;
        if (term is not null)
            _termText.Text = I18nHelper.Get("GACHASET_TERM", DateTimeStringUtils.GetDateString(term.End));
        SetUsable(held > 0);
    }

    // Both ways: a cell is used again for other tickets.
    void SetUsable(bool isUsable)
    {
        _numTickets.Color = isUsable ? Color.White : new(1, 0, 0);
        foreach (var image in _executeButton.Object.AllBelow<Image>())
            image.Look = isUsable ? Look.Plain : Look.Grey;
        // The button darkens it as well, and it must still be read.
        _executeButton.SetDefaultColor(_executeButtonText, isUsable ? Color.White : Color.White with { A = 0.8f });
        if (isUsable)
            _executeButton.EnableTap();
        else
            _executeButton.DisableTap();
    }
}

namespace Velto;

/// <summary>What everybody may know of a guild, wherever one is shown. Each layout takes the parts that it has room for.</summary>
public class GuildStatusContainer : Component
{
    [Scene(Optional = true)]
    VeltoRawImage? _thumb;

    [Scene(Optional = true)]
    Label? _idText,
        _nameText,
        _levelText,
        _memberText,
        _messageText,
        _goldText,
        _totalGoldText,
        _chatTopicText,
        _taxText,
        _trophyText;

    [Scene(Optional = true)]
    Image? _autoApprove;

    [Scene(Optional = true)]
    SceneObject? _footer;

    [Spare]
    public void Setup() { }

    public void UpdateData(IGuildData? data)
    {
        if (data is null)
            return;
        // A row that is used again must not keep another guild's emblem.
        _thumb?.Object.Active = data.Emblem is not null;
        if (data.Emblem is { } emblem)
            _thumb?.UpdateImage(ABInfoResolver.GetEmblemInfo(emblem.AssetId), null);
        SetText(_idText, data.SearchId);
        SetText(_nameText, data.Name);
        SetText(_levelText, $"{data.Level}");
        SetText(_memberText, $"{data.RegularMemberCount}");
        SetText(_messageText, data.Description);
        // More lines than there is room for would be tiny, and the last ones missing: they run on.
        if (_messageText?.Live is { } message && message.TextSize.Y > message.Object.Size.Y)
            message.Text = data.Description.ReplaceLineEndings(" ");
        SetText(_goldText, $"{data.Gold:N0}");
        SetText(_totalGoldText, $"{data.TotalGold:N0}");
        SetText(_chatTopicText, data.ChatTopic);
        SetText(_taxText, I18nHelper.Get("GUILD_TAX", data.TaxRate));
        _autoApprove?.Object.Active = data.AutoApprove;
    }

    static void SetText(Label? label, string text) => label?.Text = text;

    public void SetActiveFooter(bool active) => _footer?.Active = active;
}

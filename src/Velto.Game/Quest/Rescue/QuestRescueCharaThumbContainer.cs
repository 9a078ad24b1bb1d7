/*
 * Draws one seat of a battle's party, either a player with thumbnail, name and power or a free
 * seat. UpdateData settles _isNPC first, since ChangeInfoType reads it to keep the second view
 * shut on free seats. The thumbnail is made at first need through CharaThumbnail and then reused.
 */
namespace Velto;

/// <summary>One seat of a battle: who sits there, or that it is free.</summary>
public class QuestRescueCharaThumbContainer : Component
{
    [Scene]
    SceneObject _mainThumbContent,
        _subThumbContent,
        _charaThumbAnchor;

    [Scene]
    Image _emptyImg;

    [Scene]
    Label _name,
        _totalPowerTxt;

    CharaThumb? _charaThumbnail;
    bool _isNPC;

    public CharaThumb CharaThumbnail =>
        _charaThumbnail.Live
        ?? (_charaThumbnail = CommonUIFactory.Instance.CreateCharaThumb(CharaThumbData.Size.SIZE_210, _charaThumbAnchor));

    public void UpdateData(IUserQuestRescuePartyData? member)
    {
        // An NPC is treated like a missing member: name and power both come out empty here, as
        // null formatted with N0 gives an empty string, and are replaced by EMPTY_LABEL.
        var player = member is { IsNpc: false } ? member : null;
        _isNPC = player is null;
        UpdateCharacterThumb(player?.Character);
        UpdatePartyMemberInfo(player?.Name, $"{player?.TotalPower:N0}");
        if (_isNPC)
            ChangeInfoType(false);
    }

    public void UpdateCharacterThumb(IUserCharacterData? character)
    {
        var isTaken = !string.IsNullOrEmpty(character?.CharacterId);
        _charaThumbAnchor.Active = isTaken;
        _emptyImg.Object.Active = !isTaken;
        if (!isTaken)
            return;
        CharaThumbnail.UpdateData(new(character!, CharaThumbData.Size.NONE, CharaThumbData.Mode.LEVEL), null);
        CharaThumbnail.SetJoinedIcon(true);
    }

    public void UpdatePartyMemberInfo(string? name, string? totalPower)
    {
        _totalPowerTxt.Text = OrEmptyLabel(totalPower);
        _name.Text = OrEmptyLabel(name);

        static string OrEmptyLabel(string? text) => string.IsNullOrEmpty(text) ? I18nHelper.Get("EMPTY_LABEL") : text;
    }

    public void ChangeInfoType(bool isSubThumbContent) => _subThumbContent.Active = isSubThumbContent && !_isNPC;

    /// <summary>
    /// Reading CharaThumbnail here creates the thumbnail even for a free seat.
    /// </summary>
    public void DisableViewCharacterThumb(bool disable) => CharaThumbnail.Button?.DisableView = disable;

    public void DisableTapCharacterThumb() => CharaThumbnail.Button?.DisableTap();
}

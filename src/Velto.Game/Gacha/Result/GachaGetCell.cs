namespace Velto;

/// <summary>Somebody who came through the arch, or a line of what others have drawn.</summary>
public class GachaGetCell : TableCell
{
    public enum Mode
    {
        History,
        Result,
    }

    [Scene]
    SceneObject _thumbAnchor,
        _new;

    [Scene]
    Label _nameTxt,
        _timeTxt,
        _detailTxt,
        _joinedTxt;

    [Scene(2)]
    SceneObject[] _historyObjList;

    [Scene]
    VeltoRawImage _portrait;

    [Scene]
    Image _ground;

    CharaThumb _charaThumb = null!;
    WeaponThumb _weaponThumb = null!;
    Mode _mode;

    protected override void OnWake()
    {
        var factory = CommonUIFactory.Instance;
        _charaThumb = factory.CreateCharaThumb(CharaThumbData.Size.SIZE_240, _thumbAnchor);
        _weaponThumb = factory.CreateWeaponThumb(WeaponThumbData.Size.SIZE_240, _thumbAnchor);
    }

    public void SetMode(Mode mode)
    {
        _mode = mode;
        _weaponThumb.Object.Active = _mode == Mode.History;
        foreach (var part in _historyObjList)
            part.Active = _mode == Mode.History;
        _portrait.Object.Active = _joinedTxt.Object.Active = _mode == Mode.Result;
    }

    public void UpdateData(GachaResultCellData data, Action<ICharacterData> onLongTap)
    {
        SetMode(Mode.Result);
        var character = data.CharaReward;
        var isNew = data.RewardList.FirstOrDefault()?.IsNew == true;
        _charaThumb.UpdateData(new(character) { size = CharaThumbData.Size.SIZE_240 }, null);
        if (_charaThumb.Button is { } button)
            button.OnClickHandler = button.OnLongClickHandler = () => onLongTap(character);
        _detailTxt.Text = I18nHelper.Get("GACHA_GET_DETAIL", data.WeaponReward.BaseName, character.Name);
        _new.Active = isNew;
        _joinedTxt.Text = I18nHelper.Get(isNew ? "GACHA_GET_JOINED" : "GACHA_GET_AGAIN");
        _portrait.UpdateImage(ABInfoResolver.GetCharaBustupThumbInfo(character.AssetId, 0), null);
        _ground.Color = GameShapes.CardColorOf(character.Attribute);
    }

    public void UpdateData(IGachaHighlightData highlight)
    {
        SetMode(Mode.History);
        _new.Active = false;
        _charaThumb.Object.Active = highlight.Character is not null;
        _weaponThumb.Object.Active = highlight.Character is null;
        if (highlight.Character is { } character)
            _charaThumb.UpdateData(new(character) { size = CharaThumbData.Size.SIZE_240 }, null);
        else
            _weaponThumb.UpdateData(new(highlight.Weapon, WeaponThumbData.Size.SIZE_180, WeaponThumbData.Type.LEVEL), null);
        _nameTxt.Text = highlight.UserName;
        _timeTxt.Text = DateTimeStringUtils.GetFeedingDate(highlight.Time);
        var drawn = I18nHelper.Get("GACHA_HISTORY_WEAPON", highlight.Weapon.BaseName);
        _detailTxt.Text = highlight.Character is { } friend ? $"{drawn}\n{I18nHelper.Get("GACHA_HISTORY_CHARA", friend.Name)}" : drawn;
    }
}

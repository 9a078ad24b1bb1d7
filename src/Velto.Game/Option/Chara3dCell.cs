namespace Velto;

/// <summary>One character of a profile's deck.</summary>
public class Chara3dCell : Component
{
    [Scene]
    SceneObject _charaAnchor;
    CharaThumb? _thumb;

    public void Init(IUserCharacterData? charaData)
    {
        _charaAnchor.Active = !string.IsNullOrEmpty(charaData?.CharacterId);
        if (!_charaAnchor.Active)
            return;
        if (_thumb == null)
            _thumb = CommonUIFactory.Instance.CreateCharaThumb(CharaThumbData.Size.SIZE_210, _charaAnchor);
        _thumb.UpdateData(new(charaData!, CharaThumbData.Size.SIZE_210, CharaThumbData.Mode.LEVEL), null);
    }
}

namespace Velto;

/// <summary>Plays a cut-in: the one who strikes on a large band, then everybody who takes part on a narrow one each.</summary>
public class SpecialSkillCutinController : Component
{
    const float CrossThumbScale = 1.6f;

    // csharpier-ignore
    /// <summary>The heights of the narrow bands, by how many have joined.</summary>
    static readonly float[][] _cutinAnchorPositions = [[0], [328, -147], [417, -67, -542], [594, 97, -393, -873]];

    [Scene]
    SpecialSkillCutin _myCharaFirstCutin;

    [Scene(4)]
    SpecialSkillCutin[] _crossCutins;
    protected readonly SpecialSkillCutinInfo _info = new();

    VeltoRawImage _firstThumb => _myCharaFirstCutin.Thumb;
    VeltoRawImage[] _crossThumbs => field ??= Array.ConvertAll(_crossCutins, static cutin => cutin.Thumb);

    public void Initialize()
    {
        _myCharaFirstCutin.Setup(_info.cutin1);
        foreach (var cutin in _crossCutins)
            cutin.Setup(_info.cutin2);
        Object.Active = true;
    }

    public void Hide() => Object.Active = false;

    public virtual async Routine StartCutin(
        string mainCharaAssetId,
        int mainCharaLimitbreak,
        Attribute mainCharaAttr,
        string[]? crossWaitCharaIds,
        Action? onComplete,
        bool isEnemy
    )
    {
        if (isEnemy)
            HudSounds.Play(SEAudioDefine.INGAME_BOSS_SP_CUTIN);
        var main = new SpecialSkillCutinData
        {
            assetId = mainCharaAssetId,
            limitBreak = mainCharaLimitbreak,
            attribute = mainCharaAttr,
        };
        // An enemy's bands are mirrored, but not the enemy.
        Object.Scale = _firstThumb.Object.Scale = new(isEnemy ? -1 : 1, 1, 1);
        foreach (var thumb in _crossThumbs)
            thumb.Object.Scale = Object.Scale * CrossThumbScale;
        Dress(_myCharaFirstCutin, main, isEnemy);
        Dress(_crossCutins[0], main, isEnemy);
        var joined = isEnemy ? [] : crossWaitCharaIds ?? [];
        Arrange(joined);

        await _myCharaFirstCutin.StartCutin(isCross: false, -1);
        for (var i = 0; i <= joined.Length && i < _crossCutins.Length; i++)
            _crossCutins[i].Run(_crossCutins[i].StartCutin(isCross: true, i));
        await Wait.Seconds(_info.cutin2.wait);
        onComplete?.Invoke();
    }

    public static SpecialSkillCutinData? CreateUserCharacterData(string characterId)
    {
        if (InGameView.World.PlayerParty.GetCharacter(characterId).Live is not { } character)
        {
            Log.Error($"Invalid CreateUserCharacterData : {characterId}");
            return null;
        }
        var skillAttribute = character.CreateInfo.specialSkill?.Attribute ?? Attribute.SELF;
        return new()
        {
            assetId = character.CreateInfo.assetId,
            limitBreak = character.LimitBreak,
            attribute = skillAttribute == Attribute.SELF ? character.CharaAttr : skillAttribute,
            charaVoiceId = character.CreateInfo.voiceId,
        };
    }

    static void Dress(SpecialSkillCutin cutin, SpecialSkillCutinData data, bool isEnemy)
    {
        cutin.Thumb.UpdateCharaHalfImage(data.assetId, data.limitBreak, null);
        cutin.InitializeCutin(data.attribute, isEnemy);
    }

    void Arrange(string[] joined)
    {
        var heights = _cutinAnchorPositions.GetSafeValue(joined.Length);
        if (heights is null)
            Log.Error($"[SpecialSkillCutinController] cannot get _cutinAnchorPositions[{joined.Length}]");
        for (var i = 0; i < _crossCutins.Length; i++)
        {
            var cutin = _crossCutins[i];
            cutin.Object.Active = i <= joined.Length;
            cutin.Object.Offset = new(0, heights.GetSafeValue(i));
            if (i > 0 && i <= joined.Length && CreateUserCharacterData(joined[i - 1]) is { } data)
                Dress(cutin, data, isEnemy: false);
        }
    }
}

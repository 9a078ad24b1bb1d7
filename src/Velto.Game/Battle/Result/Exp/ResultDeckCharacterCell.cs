namespace Velto;

/// <summary>One character on the experience page.</summary>
public class ResultDeckCharacterCell : ResultCellBase
{
    static readonly Color RaisedLevel = new(1, 0.92f, 0.016f);

    [Scene]
    Label _charaNameText,
        _maxLvText,
        _currentLvText;

    [Scene]
    Image _lvUpImage,
        _skillFlashImage,
        _attributeImage,
        _lvUpRays;

    [Scene]
    ResultExpGauge _expGauge;

    [Scene]
    SceneObject _starAnchor;
    Routine? _gaugeTweenRoutine;
    bool _isExpEffectRunning;

    public void SetUp(BattleResultCharacter result, string characterId, bool isSkillFlash)
    {
        var chara = result.BeforeCharacter!;
        if (isSkillFlash)
        {
            _skillFlashImage.Enabled = true;
            _skillFlashImage.FadeTo(0.6f, 0.8f, Ease.OutSine).Repeat(back: true);
        }
        _maxLvText.Write(chara.MaxLevel, before: "/ ");
        ShowLevel(chara.Level);
        _charaNameText.Text = chara.Name;
        _attributeImage.Sprite = ResultShapes.CellOf(chara.Attribute);
        CommonUIFactory.Instance.CreateCommonDegreeStar(_starAnchor, CommonDegreeStar.CommonDegreeStarType.DETAIL, chara.LimitBreak, 0);
        var thumb = CommonUIFactory.Instance.CreateCharaThumb(
            new(chara, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.NONE),
            _rootRectTransform,
            null
        );
        thumb.Object.Offset = new(-353, 0);
        thumb.Object.Touchable = false;
        thumb.SetExpBoostIcon(result.IsExpAdjustment);
        _expGauge.SetCurrentStatus(result, this);
        InitPosition();
    }

    public async Routine ExpEffect()
    {
        if (_isExpEffectRunning)
            return;
        _isExpEffectRunning = true;
        var filling = _gaugeTweenRoutine = Run(_expGauge.StartGaugeTweenRoutine());
        await Wait.Until(() => filling.IsEnded);
    }

    public void SkipGaugeEffect()
    {
        _isExpEffectRunning = true;
        _gaugeTweenRoutine?.Stop();
        _expGauge.SkipGaugeEffect();
    }

    public void LvUpEffect(int afterLv)
    {
        Tween.Stop(_lvUpImage);
        _lvUpImage.Enabled = true;
        _lvUpImage.Alpha = 0;
        _lvUpImage.FadeTo(1, 0.2f, Ease.OutSine);
        _lvUpRays.Enabled = true;
        _currentLvText.Color = RaisedLevel;
        ShowLevel(afterLv);
        VeltoAudioManager.Instance.PlaySE(SEAudioDefine.INGAME_SHINE_00, false);
        _lvUpImage.Object.PlayHudEffect(EffectDefine.EF_LEVELUP_00, scale: 400);
    }

    void ShowLevel(int level)
    {
        _currentLvText.Write(level);
        _maxLvText.Object.SetAnchoredPosX(_currentLvText.Object.Offset.X + _currentLvText.TextSize.X + 10);
    }
}

namespace Velto;

/// <summary>Somebody who can come through the arch: his portrait, and himself before it, with a word to say.</summary>
public class GachaFeatureCharacter : Component
{
    const int Line = 82;
    const float ModelHeight = 325; // leaves room for a leap
    const float APPEAR_TILT = 20; // straight from the side its rings would be a box
    static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST = [CommonAnimType.JUMP];

    [Scene]
    SceneObject _indicator,
        _faieldIndicator,
        _charaModelAnchor,
        _charaModelEffectAnchor,
        _particle;

    [Scene]
    VeltoRawImage _image2d;

    [Scene]
    VeltoButtonBase _actionButton;

    SceneObject? _modelObjContainer,
        _charaModelEffectContainer;
    OutGameCharaController? _charaController;
    Vector3 _image2DDefaultPosition;
    IFeaturedCharacterData? _data;
    IFeaturedWeaponData? _weaponData;

    public void Setup()
    {
        _indicator.Active = _faieldIndicator.Active = false;
        _image2DDefaultPosition = _image2d.Object.Position;
        _actionButton.OnClickHandler = OnTappedCharacter;
    }

    public void UpdateData(IFeaturedCharacterData? data, IFeaturedWeaponData? weaponData, Action callback)
    {
        _data = data;
        _weaponData = weaponData;
        if (_charaModelEffectContainer.Live is null)
        {
            _charaModelEffectAnchor.Active = true;
            _charaModelEffectContainer = CreateGodrayEffect(_charaModelEffectAnchor);
            _charaModelEffectAnchor.Active = false;
        }
        Reset();
        Run(Load(callback));
    }

    public void Show(Action complete) => Run(Appear(complete));

    public void Hide()
    {
        if (_charaController.Live is { } character && _data is { } data)
            character.StopTalk(data.VoiceId, Line);
        _charaModelEffectAnchor.Active = false;
        Reset();
    }

    protected override void OnDestroyed() => Hide();

    public void Reset()
    {
        StopRoutines();
        _charaController.Live?.Object.Destroy();
        _charaController = null;
        _modelObjContainer.Live?.Destroy();
        _indicator.Active = _faieldIndicator.Active = false;
        Tween.Stop(_image2d.Object);
        _image2d.Object.Active = false;
    }

    public void OnTappedCharacter() => _charaController.Live?.ChangeFace(CharacterDefine.Face.SMILE);

    static SceneObject CreateGodrayEffect(SceneObject target)
    {
        var container = new SceneObject("charaModelEffectContainer", target) { Layer = "ContentBack" };
        EffectViewManager.Instance.PlayEffect(
            new(container)
            {
                id = EffectDefine.EF_GODLAY_01,
                scaleFactor = 0.8f,
                withTemplateSE = false,
            }
        );
        return container;
    }

    static void CreateAppearEffect(SceneObject target) =>
        EffectViewManager.Instance.PlayEffect(
            new(target)
            {
                id = EffectDefine.EF_CHARACHANGE_00,
                position = target.GetOrAdd<EffectPosition>().Get(EffectPosition.EffectPosTypeWithChara.FOOT),
                scaleFactor = 0.75f,
                rotation = Turn.Degrees(APPEAR_TILT, 0, 0),
                withTemplateSE = false,
                isMute = true,
            }
        );

    // ---- loading

    async Routine Load(Action callback)
    {
        var isPictured = false;
        var isModelled = false;
        var isVoiced = false;
        _image2d.Object.Active = true;
        _image2d.Object.Alpha = 0;
        _image2d.SetShowImmediate();
        if (_data is { } data)
            _image2d.UpdateCharaHalfImage(data.AssetId, data.LimitBreak, (_, _) => isPictured = true);
        else
            isPictured = true;
        Run(LoadModel(() => isModelled = true));
        Run(LoadVoice(() => isVoiced = true));
        await Wait.Until(() => isPictured && isModelled && isVoiced);
        callback();
    }

    async Routine LoadModel(Action done)
    {
        _indicator.Active = true;
        _faieldIndicator.Active = false;
        if (_data is not { AssetId.Length: > 0 } data)
        {
            Log.Error(_data is null ? "FeaturedCharacterData is null" : "FeaturedCharacterData.AssetId is null");
            _indicator.Active = false;
            _faieldIndicator.Active = true;
            done();
            return;
        }
        var container = _modelObjContainer = new("modelObjContainer", _charaModelAnchor);
        var info = CoreCharaCreateInfo.CreateHumanoidInfo(
            data,
            data.LimitBreak,
            LOAD_COMMON_ANIM_LIST,
            _weaponData is { Position: WeaponPosition.ATTACK } weapon
                ? weapon.AssetId
                : WeaponUtil.GetSpecialSkillWeaponAssetId(data.AttackSpecialtyWeapon, data.Rarity)
        );
        await CharacterFactory.Instance.CreateHumanoidChara<OutGameCharaController>(info, container, (made, _) => _charaController = made);
        _indicator.Active = false;
        if (_charaController.Live is { } character)
        {
            _charaModelAnchor.Scale = new(ModelHeight / CharacterDefine.GetHeight(data.SkeletonType));
            _charaModelAnchor.Rotation = Turn.Degrees(0, 195, 0); // towards the player, and a little towards his portrait
            character.Object.Rotation = Quaternion.Identity;
            character.Object.Position = default;
            character.Object.Scale = default;
        }
        else
        {
            container.Destroy();
            _faieldIndicator.Active = true;
        }
        done();
    }

    // A line that can't be loaded holds nobody up.
    async Routine LoadVoice(Action done)
    {
        if (_data is { VoiceId.Length: > 0 } data)
            await VoiceManager.Load(VoiceManager.ResolveAudioClipName(data.VoiceId, Line), null, VeltoAudioManager.AudioTag.OUTGAME);
        done();
    }

    // ---- the entrance

    async Routine Appear(Action complete)
    {
        if (_data is not { CharacterId.Length: > 0 } data || _charaController.Live is not { } character)
        {
            complete();
            return;
        }
        var picture = _image2d.Object;
        picture.FadeTo(1, 0.2f, Ease.Linear);
        picture.Position = _image2DDefaultPosition;
        picture.Scale = new(3);
        new Sequence().Then(picture.ScaleTo(1.1f, 0.2f, Ease.OutQuint)).Then(picture.ScaleTo(1, 10, Ease.Linear)).For(picture);
        await Wait.Seconds(0.2f);

        _charaModelEffectAnchor.Active = true;
        CreateAppearEffect(character.Object);
        await character.Appear();
        character.BlinkEye();
        character.ChangeFace(CharacterDefine.Face.ANGRY);
        _particle.Active = false;
        character.PlayCharaAnimation(WeaponAnimType.SPECIAL1, 0);
        await Answer.To(done => character.Talk(data.VoiceId, Line, done));
        character.ChangeFace(CharacterDefine.Face.NORMAL);
        character.BlinkEye();
        await Wait.Seconds(1);
        complete();
    }
}

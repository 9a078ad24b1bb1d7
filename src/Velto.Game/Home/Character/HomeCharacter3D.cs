namespace Velto;

/// <summary>The character on the home screen in person. A tap shows what it can do; more taps show more.</summary>
public class HomeCharacter3D : Component
{
    static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST =
    [
        CommonAnimType.JUMP,
        CommonAnimType.WALK2_LOOP,
        CommonAnimType.RUN2_LOOP,
        CommonAnimType.IDLE2_LOOP,
    ];
    static readonly string[] VOICE = ["41", "42", "43", "44", "45"];
    static readonly (WeaponAnimType Motion, float Seconds)[] Combo =
    [
        (WeaponAnimType.ATTACK1, 1),
        (WeaponAnimType.ATTACK1, 1),
        (WeaponAnimType.ATTACK2, 1.5f),
        (WeaponAnimType.ATTACK3, 2),
    ];
    const float SCALE = 300,
        ANGLE = 160;

    [Scene]
    SceneObject _chara3DAnchor,
        _ground;
    SceneObject? _charaContainer,
        _nextContainer;
    OutGameCharaController? _charaController,
        _nextController;
    IUserDeckCharacterData? _data,
        _nextData;
    Routine? _motionRoutine;
    string _voiceId = "";
    bool _isTalking,
        _isAppeared;
    int _motionCnt,
        voiceIndex;

    public void Load(IUserDeckCharacterData? data, Action<bool> callback)
    {
        _data = data;
        if (string.IsNullOrEmpty(data?.AssetId))
        {
            callback(false);
            return;
        }
        Reset();
        if (data == _nextData)
        {
            _charaContainer = _nextContainer;
            Take(_nextController);
            _nextData = null;
        }
        else
            _charaContainer = Make(data, Take);

        void Take(OutGameCharaController? made)
        {
            _charaController = made;
            callback(made is not null);
        }
    }

    /// <summary>Makes out of sight whoever is loaded next.</summary>
    public void Prepare(IUserDeckCharacterData data, Action done)
    {
        _nextData = data;
        _nextContainer = Make(
            data,
            made =>
            {
                _nextController = made;
                done();
            }
        );
    }

    SceneObject Make(IUserDeckCharacterData data, Action<OutGameCharaController?> done)
    {
        var container = new SceneObject("charaContainer", _chara3DAnchor) { Scale = new(SCALE), Rotation = Turn.Degrees(0, ANGLE, 0) };
        var weapon = data.Weapon?.Attack;
        var info = CoreCharaCreateInfo.CreateHumanoidInfo(
            data.AssetId,
            data.SkeletonType,
            data.Rarity,
            data.LimitBreak,
            weapon?.AssetId ?? "",
            weapon?.Category ?? WeaponCategory.NONE,
            LOAD_COMMON_ANIM_LIST,
            IdleType.IDLE
        );
        Run(
            CharacterFactory.Instance.CreateHumanoidChara<OutGameCharaController>(
                info,
                container,
                (made, error) =>
                {
                    if (error is not null)
                        Log.Error($"homeView character load error. code: {error.Code}, message: {error.Message}");
                    made?.Hide();
                    done(made);
                }
            )
        );
        return container;
    }

    /// <summary>Does nothing when it is there already.</summary>
    public void Show()
    {
        if (_charaController.Live is not { } character || _ground.Active)
            return;
        _ground.Active = true;
        character.Show();
        character.Setup();
        character.Appear().OnDone(() => _isAppeared = true);
    }

    public void Hide() => Reset();

    public void Reset()
    {
        _charaController.Live?.StopTalk(_voiceId);
        _voiceId = "";
        _charaController = null;
        _charaContainer?.Destroy();
        _ground.Active = false;
        _motionRoutine?.Stop();
        _motionRoutine = null;
        _motionCnt = 0;
        _isTalking = false;
        _isAppeared = false;
    }

    protected override void OnDisabled() => Reset();

    public void PlayMotion()
    {
        if (_charaController.Live is not { } character)
            return;
        _motionCnt++;
        _motionRoutine ??= Run(PlayCombo(character));
    }

    // Each further tap adds a blow.
    async Routine PlayCombo(OutGameCharaController character)
    {
        await Wait.Until(() => _isAppeared);
        character.Speed = 1;
        character.ChangeFace(CharacterDefine.Face.ANGRY);
        for (var i = 0; i < Combo.Length && (i == 0 || _motionCnt > i); i++)
        {
            character.PlayCharaAnimation(Combo[i].Motion, 0);
            await Wait.Seconds(Combo[i].Seconds);
        }
        CompleteMotion();
    }

    public void CompleteMotion()
    {
        _motionRoutine?.Stop();
        _motionCnt = 0;
        _motionRoutine = null;
        if (_charaController.Live is not { } character)
            return;
        character.ChangeFace(CharacterDefine.Face.NORMAL);
        character.BlinkEye(); // a set face has ended it
    }

    public void PlayVoice()
    {
        if (_charaController.Live is not { } character || _isTalking)
            return;
        _voiceId = $"{_data!.VoiceId}_{GetVoice()}";
        _isTalking = true;
        character.Talk(_voiceId, () => _isTalking = false);
    }

    public string GetVoice() => VOICE[voiceIndex = (voiceIndex + 1) % VOICE.Length];
}

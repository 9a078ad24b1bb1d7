using Vessa;

namespace Velto;

/// <summary>One character of a deck in person, with its weapon, among the flat things of a menu.</summary>
public class CharacterModelView : Component
{
    protected const float FACING_VIEWER = 180;
    const float FADE_DURATION = 0.25f,
        LOAD_SECONDS = 5;
    static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST = [CommonAnimType.RUN_LOOP, CommonAnimType.FLASH, CommonAnimType.DEAD];

    static CharacterFactory Factory => CharacterFactory.Instance;

    [Scene]
    Image _emptyImage,
        _failIndicator;

    [Scene]
    VeltoIndicator _indicator;

    protected WeaponAnimType _defaultAnimType = WeaponAnimType.IDLE_LOOP;
    float _charaScale = 300;
    string _currentCharacterAssetId = "",
        _currentWeaponAssetId = "";
    CharacterModelCache? _cache;
    SceneObject? _charaRoot;
    OutGameCharaController? _charaController;
    Routine? _lateCreation;
    Enum? _currentAnimType;

    public OutGameCharaController? CharaController => _charaController.Live;
    public Capsule? Collider => CharaController?.Collider;
    public float Height => CharaController?.Height ?? 0;
    public bool IsLoading { get; private set; }

    /// <param name="cache">Without one, no model is used twice.</param>
    public virtual void Setup(CharacterModelCache? cache) => _cache = cache;

    public virtual CommonAnimType[] GetAnimationList() => LOAD_COMMON_ANIM_LIST;

    protected override void OnEnabled()
    {
        if (_currentAnimType is { } animation)
            CharaController?.PlayCharaAnimation(animation, 0);
    }

    protected override void OnDisabled() => CharaController?.StopCharaAnimation();

    // ---- who is shown

    /// <summary>Dropped, without its callback, while another load is under way.</summary>
    /// <param name="reuseCharacter">The model that makes room goes to the cache.</param>
    /// <param name="onLate">A model that comes after all have stopped waiting for it still takes its place, and then this is called. Without it, it is given up.</param>
    public void LoadCharacter(IUserDeckCharacterData? deckCharacterData, bool reuseCharacter, Action? onComplete, Action? onLate = null)
    {
        if (IsLoading)
            return;
        SetEmpty(string.IsNullOrEmpty(deckCharacterData?.AssetId), animation: true);
        if (deckCharacterData is not { AssetId.Length: > 0 } data)
        {
            HideIndicators();
            RemoveCharacter(reuseCharacter: true);
            onComplete?.Invoke();
            return;
        }
        IsLoading = true;
        if (!IsSameCharacter(data.AssetId))
        {
            RemoveCharacter(reuseCharacter);
            _charaController = _cache.Live?.Get(data.AssetId);
        }
        if (CharaController is { } model)
            LoadReuseCharacter(model, data, onComplete);
        else if (Factory.Live is { } factory)
            factory.Run(LoadNewCharacter(data, onComplete, onLate)); // not this view's own: it may be switched off meanwhile
        else
            EndLoad(onComplete);
    }

    public bool IsSameCharacter(string? assetId) => assetId == _currentCharacterAssetId;

    /// <summary>For an owner who is about to fill several views: a character who changes places is then found in the cache.</summary>
    public void ReuseCharacter()
    {
        if (!IsLoading)
            RemoveCharacter(reuseCharacter: true);
    }

    void LoadReuseCharacter(OutGameCharaController model, IUserDeckCharacterData data, Action? onComplete) =>
        UpdateWeapon(
            data.AttackWeapon,
            () =>
            {
                OnLoadCharacter(model, data.AssetId, null);
                EndLoad(onComplete);
            }
        );

    async Routine LoadNewCharacter(IUserDeckCharacterData data, Action? onComplete, Action? onLate)
    {
        SetActiveIndicator(true);
        SetActiveFailIndicator(false);
        var weapon = data.AttackWeapon;
        var info = CoreCharaCreateInfo.CreateHumanoidInfo(
            data,
            data.LimitBreak,
            GetAnimationList(),
            weapon?.AssetId,
            weapon?.Category ?? WeaponCategory.NONE
        );
        var creation = Factory.Run(Factory.CreateHumanoidChara<OutGameCharaController>(info, CharacterRoot(), Take));
        var deadline = Clock.Now + LOAD_SECONDS;
        await Wait.Until(() => creation.IsEnded || IsDestroyed || Clock.Now >= deadline);
        if (!creation.IsEnded && !IsDestroyed && onLate is not null)
        {
            _lateCreation = creation;
            ShowFailure();
            IsLoading = false;
            onComplete?.Invoke();
            await Wait.Until(() => creation.IsEnded || IsDestroyed);
            if (_lateCreation != creation)
                return; // another has been asked for
            _lateCreation = null;
            onComplete = onLate;
        }
        creation.Stop();
        EndLoad(onComplete);

        void Take(OutGameCharaController? model, LoadError? error)
        {
            OnLoadCharacter(model, data.AssetId, error);
            _currentWeaponAssetId = info.weaponAssetId;
        }
    }

    void EndLoad(Action? onComplete)
    {
        if (IsDestroyed)
            return;
        if (CharaController is null)
            OnLoadError();
        IsLoading = false;
        onComplete?.Invoke();
    }

    void OnLoadCharacter(OutGameCharaController? model, string characterAssetId, LoadError? error)
    {
        if (error is not null)
            Log.Error($"character load error. code: {error.Code}, message: {error.Message}");
        if (error is not null || model.Live is not { } character)
        {
            OnLoadError();
            return;
        }
        SetEmpty(false, animation: true);
        HideIndicators();
        _charaController = character;
        _currentCharacterAssetId = characterAssetId;
        character.Object.Parent = CharacterRoot();
        character.Object.Name = characterAssetId;
        character.Object.Active = true;
        SetCharacterScale(_charaScale);
        SetCharacterDirection(FACING_VIEWER);
        SetCharacterPosition(Vector3.Zero);
        character.Show();
        character.ChangeFace(CharacterDefine.Face.NORMAL);
        character.Setup(); // a set face ends the blinking
        character.ChangeCurrentIdleClip(IdleType.IDLE);
        character.PlayCharaAnimation(_defaultAnimType, 0);
    }

    void OnLoadError()
    {
        Dispose();
        ShowFailure();
    }

    void ShowFailure()
    {
        SetActiveIndicator(false);
        SetActiveFailIndicator(true);
    }

    // A figure would take the taps and flicks that are meant for the button behind it.
    SceneObject CharacterRoot() => _charaRoot.Live ?? (_charaRoot = new("CharaRoot", Object) { Touchable = false });

    void Dispose()
    {
        _charaRoot?.Destroy();
        _charaRoot = null;
        Forget();
    }

    void RemoveCharacter(bool reuseCharacter)
    {
        if (CharaController is { } model)
        {
            model.StopCharaAnimation();
            model.Hide();
            if (!reuseCharacter || _cache.Live?.Add(model) != true)
                model.Object.Destroy();
        }
        Forget();
    }

    void Forget()
    {
        _lateCreation?.Stop();
        _lateCreation = null;
        _charaController = null;
        _currentCharacterAssetId = _currentWeaponAssetId = "";
    }

    // ---- its weapon

    public void UpdateWeapon(IUserWeaponData? weapon, Action? onComplete)
    {
        var assetId = weapon?.AssetId ?? "";
        if (CharaController is not { } model || assetId.Length > 0 && assetId == _currentWeaponAssetId)
        {
            onComplete?.Invoke();
            return;
        }
        _currentWeaponAssetId = assetId;
        if (assetId.Length > 0)
            Factory.ChangeWeapon(model, assetId, onComplete);
        else
            Factory.RemoveWeapon(model, onComplete);
    }

    public void SetActiveWeapon(bool flag) => CharaController?.SetActiveWeapon(flag);

    // ---- what stands in for it

    public void SetEmpty(bool isEmpty, bool animation)
    {
        var image = _emptyImage.Object;
        if (!image.Active)
            image.Alpha = 0;
        image.Active = true;
        Tween.Stop(image);
        if (animation)
            image.FadeTo(isEmpty ? 1 : 0, FADE_DURATION);
        else
            image.Alpha = isEmpty ? 1 : 0;
    }

    public void SetActiveIndicator(bool isActive) => _indicator.SetActive(isActive);

    public void SetActiveFailIndicator(bool isActive) => _failIndicator.SetActive(isActive);

    void HideIndicators()
    {
        SetActiveIndicator(false);
        SetActiveFailIndicator(false);
    }

    // ---- where it stands and what it does

    public void SetCharacterScale(float scale)
    {
        _charaScale = scale;
        CharaController?.Object.Scale = new(scale);
    }

    public void SetCharacterPosition(Vector3 pos) => CharaController?.Object.Position = pos;

    public void SetCharacterDirection(float direction) => CharaController?.Object.Rotation = Turn.Degrees(0, direction, 0);

    /// <param name="animType">A <see cref="WeaponAnimType"/> or a <see cref="CommonAnimType"/>.</param>
    public void PlayCharaAnimation(Enum animType, float transitionDuration)
    {
        _currentAnimType = animType;
        CharaController?.PlayCharaAnimation(animType, transitionDuration);
    }

    public void ChangeFace(CharacterDefine.Face face) => CharaController?.ChangeFace(face);

    public virtual Tween? Walk(Vector3 pos, float speed, Action? onComplete) => CharaController?.Walk(pos, speed, onComplete);

    public virtual Tween? Run(Vector3 pos, float speed, Action? onComplete) => CharaController?.Run(pos, speed, onComplete);
}

using static Velto.GameState;

namespace Velto.Tools;

/// <summary>Shows anybody of the game's data as a battle shows him, with any weapon.</summary>
/// <remarks>The lists and their buttons: InGameSimpleCharaCheck.Lists.cs.</remarks>
public partial class InGameSimpleCharaCheck : Component
{
    const float RETRY_SECONDS = 5,
        ENEMY_SHARE = 0.5f;

    [Scene]
    Label _nameText;

    [Scene]
    VeltoRawImage _image;

    [Scene]
    SceneObject _ui;

    [Scene]
    InGameCheckCharaAnimation _animationCon;

    [Scene]
    SceneObject _loadObject,
        _animationObject;

    [Scene]
    InGameCheckCameraMenu _cameraMenu;

    [Scene]
    VeltoButtonBase _loadButton,
        _moveButton,
        _shadowButton;

    /// <summary>Seconds between two people, and between two motions, while it shows them by itself.</summary>
    public float intervalChara = 40,
        intervalAnimation = 8;

    SceneObject[] _charaCheckModeArray = [];
    InGameCheckWorldRoot _worldRoot = null!;
    WeaponMasterResponseData? _weaponData;
    Routine? _creation;
    bool _isInit,
        _isActiveCameraMenu;

    InGameDebugUser User => _worldRoot.User;
    InGameCharacter Chara => _worldRoot.Chara;

    internal void Connect(InGameCheckWorldRoot world)
    {
        _worldRoot = world;
        _cameraMenu.Connect(world);
        _animationCon.Connect(world.Chara, world.AdvChara);
    }

    // ---- whom it shows

    public void LoadCharacter(InGameCharaCreateInfo? info)
    {
        if (info is null)
            return;
        Clear();
        info.SetAttackWeaponAssetId(CreateWeapon());
        SetupUser(isEnemy: false);
        info.loadAnimationClipNameList = CharacterAssetUtility.ResolveCommonClipNameList(
            Enum.GetValues<CommonAnimType>(),
            info.skeletonType
        );
        Create(info);
    }

    public void LoadEnemy(InGameCharaCreateInfo? info)
    {
        if (info is null)
            return;
        Clear();
        SetupUser(isEnemy: true);
        Create(info);
        _image.Thumbnail.Color = default;
    }

    public void LoadNpc(InGameCharaCreateInfo? info)
    {
        if (info is null)
            return;
        Clear();
        _weaponData = null;
        SetupUser(isEnemy: false);
        Create(info);
    }

    void Clear()
    {
        _worldRoot.WeaponContainer.DestroyChildren();
        _worldRoot.AdvChara.DestroyChildren();
        User.Object.Active = true;
        _worldRoot.ActiveContainer = User.Object;
    }

    void SetupUser(bool isEnemy) =>
        User.Setup(
            new()
            {
                index = 0,
                id = "",
                isMyUser = !isEnemy,
                isEnemyUser = isEnemy,
            }
        );

    void Create(InGameCharaCreateInfo info)
    {
        _creation?.Stop();
        User.StopCreation();
        _creation = Run(User.CreateChara(info, Chara, null, Chara.Show));
        _nameText.Text = info.charaName;
    }

    // ---- what he holds

    public void SetWeapon(WeaponMasterResponseData? data) => _weaponData = data;

    /// <summary>A companion joins at once; a weapon is for whoever is shown next.</summary>
    public void LoadWeapon(WeaponMasterResponseData data)
    {
        if (data.category == "bio")
        {
            Run(LoadBio(data));
            return;
        }
        _weaponData = data;
        _worldRoot.WeaponContainer.DestroyChildren();
        _worldRoot.AdvChara.DestroyChildren();
        User.Object.Active = false;
        _nameText.Text = data.name;
    }

    /// <summary>None for bare hands, and for companions: those hover beside their owner.</summary>
    public IUserWeaponData? CreateWeapon()
    {
        if (_weaponData is not { } data)
            return null;
        var category = EnumUtils.Parse(data.category, ignoreCase: true, WeaponCategory.NONE);
        if (category == WeaponCategory.BIO && EnumUtils.Parse(data.rarity, ignoreCase: true, Rarity.R) == Rarity.SSR)
            return null;
        return new UserWeaponData
        {
            BaseName = data.name,
            AssetId = data.asset_id,
            Category = category,
        };
    }

    public async Routine LoadBio(WeaponMasterResponseData data)
    {
        if (Chara.Live is not { } chara)
            return;
        await Run(PropFactory.Instance.CreateBioSSR(data.asset_id, Object, Join));

        void Join(SceneObject? bio, SkeletonProperty? skeletonProperty)
        {
            if (bio is null)
                return;
            var companion = bio.GetOrAttach<InGameBiometrics>();
            bio.Parent = chara.Object;
            bio.SetLayer(chara.Object.Layer);
            companion.SetChaseTarget(chara.Object);
        }
    }

    // ---- what of it is seen

    /// <param name="tr">Its name is that of a <see cref="CharaCheckMode"/>.</param>
    public void Show(SceneObject? tr)
    {
        if (tr is null)
        {
            Log.Error("Invalid : tr is null.");
            return;
        }
        if (!EnumUtils.TryParse(tr.Name, ignoreCase: true, out CharaCheckMode mode))
        {
            Log.Error("Invalid : " + tr.Name);
            return;
        }
        _isActiveCameraMenu = mode == CharaCheckMode.ANIMATION_CHARA;
        _cameraMenu.Object.Active = _isActiveCameraMenu;
        foreach (var shown in _charaCheckModeArray)
            shown.Live?.Active = shown.Name.ToUpperInvariant().Contains(mode.ToString());
    }

    public static void SetActiveCharaShadow()
    {
        foreach (var shadow in Engine.Current.Root.AllBelow<CharacterShadow>())
        foreach (var disc in shadow.Object.AllBelow<Model>())
            disc.Visible = !disc.Visible;
    }

    public void ShowUI() => SetActiveUI(true);

    public void HideUI() => SetActiveUI(false);

    void SetActiveUI(bool isActive)
    {
        _ui.Active = isActive;
        if (_isActiveCameraMenu)
            _cameraMenu.Object.Active = isActive;
    }

    [Spare]
    public void OnChangeLoadADVAnimator(bool value) { }

    // ---- by itself

    /// <summary>From now on they change by themselves.</summary>
    public void StartAuto()
    {
        if (!_isInit)
        {
            CheckTimer.Once(this, RETRY_SECONDS, StartAuto);
            return;
        }
        CheckTimer.Every(this, 0, intervalChara, ExecuteAutoChara);
        CheckTimer.Every(this, intervalAnimation, intervalAnimation, ExecuteAutoAnimation);
        HideUI();
    }

    public void ExecuteAutoChara()
    {
        _weaponData = _weaponList.RandomValue();
        if (GameRandom.Range(0f, 1f) < ENEMY_SHARE)
            LoadEnemy(_enemyList.RandomValue());
        else
            LoadCharacter(_charaList.RandomValue());
    }

    [Spare]
    public static void ExecuteAutoAnimation() { }
}

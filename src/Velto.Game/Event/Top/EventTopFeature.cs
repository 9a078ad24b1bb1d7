namespace Velto;

/// <summary>One character, weapon or item that an event shows off, as a model in front of a bar with its name.</summary>
public class EventTopFeature : Component
{
    static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST = [CommonAnimType.FIGHT_READY, CommonAnimType.JUMP];

    const float MODEL_SCALE = 250;

    [Scene]
    SceneObject _charaModelAnchor,
        _weaponModelAnchor,
        _itemModelAnchor,
        _effect,
        _bg,
        _indicator;

    [Scene]
    EventTopFeatureDetail _detailPanel;

    OutGameCharaController? _charaController;
    SceneObject? _model3DContainer;
    EventTopFeaturedData? _data;

    public void Setup()
    {
        _detailPanel.Setup();
        _bg.Scale = new(1, 0, 1);
        Hide();
    }

    public void Hide()
    {
        StopRoutines();
        _indicator.Active = false;
        _detailPanel.Hide();
        ClearBeforeModelAndEffect();
        Tween.Stop(_bg);
        _bg.ScaleTo(new Vector3(1, 0, 1), 0.15f, Ease.OutQuint);
        Tween.Stop(_effect);
        _effect.Active = false;
        _effect.Scale = default;
    }

    public void ClearBeforeModelAndEffect()
    {
        _charaController.Live?.Object.Destroy();
        _charaController = null;
        _model3DContainer.Live?.Destroy();
        _model3DContainer = null;
    }

    public void UpdateData(EventTopFeaturedData? data)
    {
        if (data is null)
            return;
        _data = data;
        _detailPanel.UpdateData(data);
    }

    // ---- loading

    public void PreLoad(Action? callback)
    {
        _indicator.Active = true;
        LoadModel(
            _data,
            () =>
            {
                _indicator.Active = false;
                callback?.Invoke();
            }
        );
    }

    public void LoadModel(EventTopFeaturedData? data, Action callback)
    {
        if (data?.Featured.FeaturedCharacter is { } character)
            Run(CharaModelLoad(character, callback));
        else if (data?.Featured.FeaturedWeapon is { } weapon)
            Run(WeaponModelLoad(weapon, callback));
        else if (data?.Featured.FeaturedItem is { } item)
            Run(ItemModelLoad(item, callback));
        else
            callback();
    }

    SceneObject CreateContainer(SceneObject anchor)
    {
        ClearBeforeModelAndEffect();
        return _model3DContainer = new("model3DContainer", anchor);
    }

    public async Routine CharaModelLoad(IFeaturedCharacterData character, Action callback)
    {
        var container = CreateContainer(_charaModelAnchor);
        _charaModelAnchor.Scale = new(MODEL_SCALE * 1.8f / CharacterDefine.GetHeight(character.SkeletonType));
        var info = CoreCharaCreateInfo.CreateHumanoidInfo(character, character.LimitBreak, LOAD_COMMON_ANIM_LIST);
        await CharacterFactory.Instance.CreateHumanoidChara<OutGameCharaController>(
            info,
            container,
            (made, _) =>
            {
                _charaController = made;
                container.Active = false;
            }
        );
        callback();
    }

    public async Routine WeaponModelLoad(IFeaturedWeaponData weapon, Action callback)
    {
        var container = CreateContainer(_weaponModelAnchor);
        await WeaponFactory.Instance.Create(
            weapon,
            container,
            container,
            made =>
            {
                if (made is not null)
                {
                    made.Position = default;
                    made.Scale = Vector3.One;
                    made.Rotation = Turn.Degrees(0, 180, 0);
                }
                container.Active = false;
            }
        );
        callback();
    }

    public async Routine ItemModelLoad(IItemData item, Action callback)
    {
        var container = CreateContainer(_itemModelAnchor);
        await Answer.To(done => ItemFactory.Instance.Create(item, container, _ => done()));
        container.Active = false;
        callback();
    }

    // ---- the entrance

    public async Routine Show(Action? callback)
    {
        Tween.Stop(_bg);
        _bg.Scale = new(1, 0, 1);
        await Wait.Frame;
        await _bg.ScaleTo(1, 0.15f, Ease.OutQuint);
        _detailPanel.Show();
        await Wait.Seconds(0.15f);
        ShowModel();
        await Wait.Seconds(0.25f);
        callback?.Invoke();
    }

    public void ShowModel()
    {
        if (_data is null || _model3DContainer.Live is not { } container)
            return;
        if (_data.Featured.FeaturedCharacter is { } person)
        {
            if (_charaController.Live is not { } character)
                return;
            container.Active = true;
            character.Object.Position = default;
            character.Object.Rotation = Turn.Degrees(0, 190, 0);
            character.Setup();
            character.Appear().OnDone(() => character.PlayCharaAnimation(CommonAnimType.FIGHT_READY, 0));
            PlayFeatureEffect(person.Rarity);
            return;
        }
        container.Active = true;
        container.Scale = default;
        container.ScaleTo(MODEL_SCALE, 0.25f, Ease.OutBack);
        container.MoveTo(container.Position + new Vector3(0, 10, 0), 1.5f, Ease.InOutQuad).Delay(0.5f).Repeat(back: true);
        PlayFeatureEffect(_data.Featured.FeaturedWeapon?.Rarity ?? _data.Featured.FeaturedItem?.Rarity ?? Rarity.NONE);
    }

    public void PlayFeatureEffect(Rarity rarity)
    {
        _effect.Active = true;
        _effect.ScaleTo(1, 0.25f, Ease.OutBack);
    }
}

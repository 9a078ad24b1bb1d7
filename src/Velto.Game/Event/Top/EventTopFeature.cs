namespace Velto;

/// <summary>One character, weapon or item that an event shows off, in front of a bar with its name.</summary>
public class EventTopFeature : Component
{
    const float CharacterHeight = 450;
    static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST = [CommonAnimType.FIGHT_READY, CommonAnimType.JUMP];

    [Scene]
    SceneObject _bg,
        _effect,
        _charaModelAnchor,
        _thingAnchor;

    [Scene]
    VeltoRawImage _picture;

    [Scene]
    EventTopFeatureDetail _detailPanel;

    OutGameCharaController? _charaController;

    public async Routine PreLoad(IEventScheduleFeatureData feature)
    {
        _detailPanel.UpdateData(feature);
        (_bg.Scale, _effect.Scale, _thingAnchor.Scale) = (new(1, 0, 1), default, default);
        if (feature.FeaturedCharacter is { } character)
            await CharaModelLoad(character);
        else if (feature.FeaturedWeapon is { } weapon)
            _picture.UpdateWeaponDetailImage(weapon.AssetId, null);
        else if (feature.FeaturedItem is { } item)
            _picture.UpdateWeaponItemImage(item.AssetId, null);
    }

    async Routine CharaModelLoad(IFeaturedCharacterData character)
    {
        _charaModelAnchor.Scale = new(CharacterHeight / CharacterDefine.GetHeight(character.SkeletonType));
        _charaModelAnchor.Rotation = Turn.Degrees(0, 165, 0);
        var info = CoreCharaCreateInfo.CreateHumanoidInfo(
            character.AssetId,
            character.SkeletonType,
            character.Rarity,
            character.LimitBreak,
            "",
            character.AttackSpecialtyWeapon,
            LOAD_COMMON_ANIM_LIST,
            IdleType.IDLE
        );
        await CharacterFactory.Instance.CreateHumanoidChara<OutGameCharaController>(
            info,
            _charaModelAnchor,
            (made, _) => (_charaController = made)?.Hide()
        );
    }

    public async Routine Show()
    {
        await _bg.ScaleTo(1, 0.15f, Ease.OutQuint);
        _detailPanel.Show();
        await Wait.Seconds(0.15f);
        ShowModel();
        await Wait.Seconds(0.25f);
    }

    void ShowModel()
    {
        _effect.ScaleTo(1, 0.25f, Ease.OutBack);
        if (_charaController.Live is { } character)
        {
            character.Show();
            character.Setup();
            character.Appear().OnDone(() => character.PlayCharaAnimation(CommonAnimType.FIGHT_READY, 0));
            return;
        }
        _thingAnchor.ScaleTo(1, 0.25f, Ease.OutBack);
        _thingAnchor.MoveYTo(_thingAnchor.Offset.Y + 10, 1.5f, Ease.InOutQuad).Delay(0.5f).Repeat(back: true);
    }
}

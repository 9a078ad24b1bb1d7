namespace Velto.OutGame.LabyrinthMap;

/// <summary>The player's leader on the map.</summary>
public class LabyrinthMapQuestCellCharacter : Component
{
    const float Height = 230;
    static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST = [CommonAnimType.RUN2_LOOP, CommonAnimType.JUMP];

    OutGameCharaController? _charaController;
    bool _hasAppeared;

    /// <summary>Ends in every case; without a character the map does without.</summary>
    public async Routine Load(IUserCharacterData? character)
    {
        if (character is null)
            return;
        Object.Scale = new(Height / CharacterDefine.GetHeight(character.SkeletonType));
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
            Object,
            (made, _) => (_charaController = made)?.Hide()
        );
        _charaController.Live?.Object.Rotation = Turn.Degrees(0, 180, 0);
    }

    public void Show()
    {
        if (_charaController.Live is not { } character)
            return;
        character.Object.Scale = Vector3.One;
        character.Show();
        character.Setup();
    }

    public void Hide() => _charaController.Live?.Hide();

    /// <summary>Once for each map.</summary>
    public void Appear()
    {
        if (_hasAppeared)
            return;
        _hasAppeared = true;
        _charaController.Live?.Appear();
    }
}

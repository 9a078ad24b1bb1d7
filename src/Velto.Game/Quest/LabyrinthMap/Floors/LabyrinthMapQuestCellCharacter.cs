namespace Velto.OutGame.LabyrinthMap;

/// <summary>The player's leader on the map.</summary>
public class LabyrinthMapQuestCellCharacter : Component
{
    const float Height = 230;
    static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST = [CommonAnimType.RUN2_LOOP, CommonAnimType.JUMP];

    OutGameCharaController? _charaController;
    bool _appeard;

    /// <param name="callback">Called in every case: without a character the map does without.</param>
    public void Setup(LabyrinthMapDisplayData data, Action callback) => Run(Load(data.CharacterData, callback));

    async Routine Load(IUserCharacterData? character, Action callback)
    {
        if (character is not null)
            await Create(character);
        callback();
    }

    async Routine Create(IUserCharacterData character)
    {
        Object.Scale = new(Height / CharacterDefine.GetHeight(character.SkeletonType));
        var info = CoreCharaCreateInfo.CreateHumanoidInfo(character, character.LimitBreak, LOAD_COMMON_ANIM_LIST);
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

    /// <summary>Once for each map.</summary>
    public void Appear()
    {
        if (_appeard || _charaController.Live is not { } character)
            return;
        _appeard = true;
        character.Appear();
    }

    public void Hide() => _charaController.Live?.Hide();
}

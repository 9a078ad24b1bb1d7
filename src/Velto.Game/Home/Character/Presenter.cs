namespace Velto;

/// <summary>Somebody who comes in, moves and speaks: the guide of the calendar, those who stand by the daily box.</summary>
public class Presenter : Component
{
    const float SecondsPerLetter = 0.045f, Scale = 300, BelowCrown = 120;

    [Scene] SceneObject _size, _stand, _balloon;
    [Scene] TextEffect _text;
    OutGameCharaController? _character;

    public bool IsLoaded => _character.Live is not null;

    protected override void OnWake()
    {
        _balloon.Scale = default;
        foreach (var text in _text.Object.AllBelow<Label>()) text.Color = Color.Named("paper");
    }

    public async Routine<bool> Load(CoreCharaCreateInfo info)
    {
        var isDone = false;
        _stand.Scale = new(Scale);
        _stand.Rotation = Turn.Degrees(0, 165, 0);
        _balloon.Offset = _balloon.Offset with { Y = CharacterDefine.GetHeight(info.skeletonType) * Scale * _size.Scale.Y - BelowCrown };
        Run(CharacterFactory.Instance.CreateHumanoidChara<OutGameCharaController>(info, _stand, (made, _) => (_character, isDone) = (made, true)));
        await Wait.Until(() => isDone);
        _character.Live?.Hide();
        return IsLoaded;
    }

    public void Enter(string? motion, CharacterDefine.Face face)
    {
        if (_character.Live is not { } character) return;
        character.Show();
        character.Appear().OnDone(() => Act(motion, face));
        character.ChangeFace(face);
    }

    public void Act(string? motion, CharacterDefine.Face face)
    {
        if (_character.Live is not { } character) return;
        if (!string.IsNullOrEmpty(motion)) character.PlayCharaAnimation(motion, 0.1f);
        character.ChangeFace(face);
        character.BlinkEye();
    }

    /// <summary>Types the line out while the mouth moves.</summary>
    public void Say(string? line)
    {
        if (string.IsNullOrEmpty(line)) return;
        Tween.Stop(_balloon);
        _balloon.Scale = new(0.5f);
        _balloon.ScaleTo(1, 0.25f, Ease.OutBack);
        _text.UpdateText("", 0, null);
        _text.UpdateText(line, line.Length * SecondsPerLetter, null);
        _character.Live?.SyncLip(8, SyncLipType.NORMAL, CharacterDefine.Mouth.NORMAL);
    }

    public void Leave() => _balloon.Scale = default;
}

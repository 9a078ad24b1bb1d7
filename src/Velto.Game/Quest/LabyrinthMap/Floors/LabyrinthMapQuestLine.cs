namespace Velto.OutGame.LabyrinthMap;

/// <summary>The way to a floor. It lights up from the floor before it.</summary>
public class LabyrinthMapQuestLine : Component
{
    [Scene]
    LineImage _disableLine,
        _enableLine;

    [Scene]
    SceneObject _openEffect;

    protected override void OnWake() => _openEffect.Active = false;

    public void UpdateData(LabyrinthMapDisplayData data, IUserLabyrinthMapQuestData questData)
    {
        // It may have been lighting up for another floor.
        Tween.Stop(_enableLine);
        _openEffect.Active = false;
        var isLit = questData is { IsOpen: true, IsNewOpen: false };
        _disableLine.Object.Active = !isLit;
        _enableLine.Object.Active = isLit;
        _enableLine.Progress = isLit ? 1 : 0;
    }

    public async Routine ShowOpen()
    {
        _enableLine.Object.Active = true;
        _openEffect.Active = true;
        await Tween
            .Property(_enableLine, static line => line.Progress, static (line, v) => line.Progress = v, 1, 1, Ease.OutQuad, float.Lerp)
            .OnStep(() => _openEffect.Offset = _enableLine.CurrentPosition);
        _openEffect.Active = false;
    }
}

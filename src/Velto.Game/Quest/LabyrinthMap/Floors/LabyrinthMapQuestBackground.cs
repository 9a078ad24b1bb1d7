namespace Velto.OutGame.LabyrinthMap;

/// <summary>The field of the floor in view, behind the floors. Another one fades in over it.</summary>
public class LabyrinthMapQuestBackground : Component
{
    [Scene]
    VeltoRawImage _image1,
        _image2;

    IUserLabyrinthMapQuestData? _questData;

    protected override void OnWake()
    {
        _image1.SetShowImmediate();
        _image2.SetShowImmediate();
    }

    public void UpdateData(LabyrinthMapDisplayData data, IUserLabyrinthMapQuestData questData)
    {
        var fieldId = questData.QuestData.FieldId;
        if (fieldId == _questData?.QuestData.FieldId)
            return;
        _questData = questData;
        (_image1, _image2) = (_image2, _image1);
        var front = _image1;
        Tween.Stop(front.Object);
        front.Object.Alpha = 0;
        front.UpdateImage(
            ABInfoResolver.GetLabyrintMapBG(fieldId),
            (_, isLoaded) =>
            {
                // The player may have gone on to another field by now.
                if (!isLoaded || front != _image1)
                    return;
                front.Object.Index = Object.Children.Count;
                front.Object.FadeTo(1, 0.5f);
            }
        );
    }
}

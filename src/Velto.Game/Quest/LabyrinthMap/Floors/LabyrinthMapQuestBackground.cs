namespace Velto.OutGame.LabyrinthMap;

/// <summary>The field of the floor in view, behind the floors. Another one fades in over it.</summary>
public class LabyrinthMapQuestBackground : Component
{
    [Scene]
    VeltoRawImage _image1,
        _image2;

    string _fieldId = "";

    protected override void OnWake()
    {
        _image1.SetShowImmediate();
        _image2.SetShowImmediate();
    }

    public void UpdateData(string fieldId)
    {
        if (fieldId == _fieldId)
            return;
        _fieldId = fieldId;
        (_image1, _image2) = (_image2, _image1);
        var front = _image1;
        front.Object.Alpha = 0;
        front.UpdateImage(
            ABInfoResolver.GetLabyrintMapBG(fieldId),
            (_, isLoaded) =>
            {
                if (!isLoaded)
                    return;
                front.Object.Index = Object.Children.Count;
                front.Object.FadeTo(1, 0.5f);
            }
        );
    }
}

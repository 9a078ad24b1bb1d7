namespace Velto;

/// <summary>A stamp over the head of the player who sent it.</summary>
public class InGameStamp : InGamePoolableObject
{
    const float USUAL_OFFSET_Y = 0.5f,
        SHRINK_SECONDS = 0.2f,
        GROW_SECONDS = 0.5f;

    // The sender's plate lies over his head too, and would cover the stamp's word.
    const float ROOM_FOR_PLATE = 0.4f;

    // Metres for a pixel. It turns its back to the camera, as everything does that looks at it.
    static readonly Vector3 _startScale = new(-0.006f, 0.006f, 1),
        _endScale = new(-0.008f, 0.008f, 1);

    static readonly Dictionary<string, float> _offsetY = new()
    {
        ["human"] = 0.47f,
        ["giant"] = 0.49f,
        ["zoo"] = 0.4f,
        ["irvanthe"] = 0.61f,
    };

    [Scene]
    InGameStampRawImage _stamp;
    int _stampExecuteId = -1;

    public void ShowStamp(ImageLoaderInfo info, float height, bool isMyUser, float duration, string skeletonType)
    {
        var picture = _stamp.Object;
        Tween.Stop(picture);
        picture.Scale = _endScale;
        if (!isMyUser)
            new Sequence()
                .For(picture)
                .Then(picture.ScaleTo(_startScale, SHRINK_SECONDS, Ease.InQuad))
                .Then(picture.ScaleTo(_endScale, GROW_SECONDS, Ease.OutQuad));
        _stamp.SetColor(Color.White);
        _stamp.UpdateImage(info);
        Object.Position = new(0, height + ROOM_FOR_PLATE + _offsetY.GetValueOrDefault(skeletonType, USUAL_OFFSET_Y), 0);
        picture.Active = IsUse = true;
        DelayedCall.Cancel(_stampExecuteId);
        _stampExecuteId = DelayedCall.Execute(duration, Free, this);
    }

    void Free() => _stamp.Object.Active = IsUse = false;

    protected override void OnLateFrame()
    {
        if (IsUse)
            Object.LookAt(InGameView.World.GetActiveCameraPosition());
    }
}

namespace Velto;

/// <summary>The line that shoots from a charge skill's button to its place in the row.</summary>
public class ChargeConnectSlotLine : InGamePoolableObject
{
    const float LINE_WIDTH = 5;

    [Scene]
    Image _lineImage;

    [Scene]
    Gradient _gradient;

    Tween? _showSequence;

    /// <param name="parentRectTr">Holds both the line and the goal.</param>
    public void Show(SceneObject? startRectTr, SceneObject goalRectTr, SceneObject parentRectTr, Attribute attr)
    {
        IsUse = Object.Active = true;
        _showSequence?.Stop();
        if (startRectTr.Live is not { } start)
        {
            Complete();
            return;
        }
        Object.Position = parentRectTr.ToLocal(start.WorldPosition) with { Z = 0 };
        var way = goalRectTr.Position - Object.Position;
        Object.Angle = float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
        Object.Size = new(LINE_WIDTH, way.Length());
        _lineImage.Fill = 0;
        _lineImage.Alpha = 1;
        _gradient.UpdateGradient(Gradient.DIRECTION.VERTICAL, ResolveAttributeConnectLineColorGradient(attr));
        _showSequence = new Sequence()
            .Then(_lineImage.FillTo(1, 0.2f, Ease.InQuad))
            .Pause(0.3f)
            .Then(_lineImage.FadeTo(0, 0.4f, Ease.OutBounce))
            .OnDone(Complete);
    }

    public void Complete()
    {
        _lineImage.Fill = 0;
        _lineImage.Alpha = 0;
        IsUse = false;
    }

    public void Kill() => _showSequence?.Finish();

    public static Color[] ResolveAttributeConnectLineColorGradient(Attribute attr) => ChargeSkillButton.ResolveSkillIconColor(attr);
}

namespace Velto;

/// <summary>A boss's icons: a new one slides in from the right, and one that grows stronger pops.</summary>
public class BossStatusBuffIcons : BaseBuffIcons
{
    const float OFFSET_X = 60,
        ANIMATION_X = 200;
    static readonly Vector2 CELL_SIZE = new(60);

    protected override void OnAddedBuffIcon(IBuffStatus addedBuff)
    {
        var place = CELL_SIZE / 2 + new Vector2(_buffIcons.Count * OFFSET_X, 0);
        var rect = Take(addedBuff, CELL_SIZE).CachedRectTr;
        rect.Offset = place + new Vector2(ANIMATION_X, 0);
        new Sequence().For(rect).At(0, rect.MoveTo(place, 0.2f, Ease.OutExpo)).At(0.18f, Pop(rect));
    }

    protected override void OnRemovedBuffIcon(FieldBuffIcon removedBuffIcon)
    {
        // One that is still sliding in would be taken for lying further right than it does.
        foreach (var icon in _buffIcons)
            Tween.Finish(icon.CachedRectTr);
        var removedX = removedBuffIcon.CachedRectTr.Offset.X;
        Release(removedBuffIcon);
        foreach (var icon in _buffIcons)
            if (icon.CachedRectTr.Offset.X >= removedX)
                icon.CachedRectTr.Offset -= new Vector2(OFFSET_X, 0);
    }

    protected override void OnChangedBuffIcon(FieldBuffIcon icon, IBuffStatus status)
    {
        if (icon.EffectLevel != status.EffectLevel)
        {
            Tween.Finish(icon.CachedRectTr);
            Pop(icon.CachedRectTr);
        }
        icon.UpdateIcon(status);
    }

    static Sequence Pop(SceneObject rect) =>
        new Sequence().For(rect).Then(rect.ScaleTo(2, 0.1f, Ease.OutExpo)).Then(rect.ScaleTo(1, 0.1f, Ease.Linear));
}

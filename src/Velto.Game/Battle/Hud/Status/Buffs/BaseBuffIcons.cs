namespace Velto;

/// <summary>A row with one icon for each effect that a character carries.</summary>
public class BaseBuffIcons : Component
{
    protected readonly List<FieldBuffIcon> _buffIcons = [];
    protected bool _isEnableBlink = true;

    public void ChangeBuff(IBuffStatus[]? buffStatus)
    {
        if (buffStatus is not [_, ..] && _buffIcons.Count == 0)
            return;
        ShowDifferences(buffStatus ?? []);
    }

    public void ClearAllBuffIcons()
    {
        foreach (var icon in _buffIcons.ToArray())
            Release(icon);
    }

    /// <summary>Not for whoever stands in the back: there the time of effects stands still.</summary>
    public void LetBlink(bool isEnableBlink)
    {
        _isEnableBlink = isEnableBlink;
        foreach (var icon in _buffIcons)
            icon.LetBlink(isEnableBlink);
    }

    protected virtual void OnAddedBuffIcon(IBuffStatus addedBuff) { }

    protected virtual void OnRemovedBuffIcon(FieldBuffIcon removedBuffIcon) { }

    protected virtual void OnChangedBuffIcon(FieldBuffIcon icon, IBuffStatus status) { }

    /// <summary>From the pool, to the end of the row; its place is counted from the row's lower left corner.</summary>
    protected FieldBuffIcon Take(IBuffStatus status, Vector2 size)
    {
        var icon = InGamePoolObjectManager.Instance.GetPoolObject<FieldBuffIcon>(Object);
        icon.IsUse = true;
        icon.Object.Active = true;
        icon.Object.Anchor = Anchor.BottomLeft;
        icon.Object.Size = size;
        icon.Object.Scale = Vector3.One;
        _buffIcons.Add(icon);
        icon.SetupIcon(status, _isEnableBlink);
        return icon;
    }

    protected void Release(FieldBuffIcon icon)
    {
        _buffIcons.Remove(icon);
        // All rows share the pool: what moves it here must not move it in the next.
        Tween.Stop(icon.Object);
        icon.OnDisableBuffIcon();
        icon.Object.Active = false;
        icon.IsUse = false;
    }

    void ShowDifferences(IBuffStatus[] statuses)
    {
        var added = Array.FindAll(statuses, status => !_buffIcons.Exists(icon => icon.Status.Effect == status.Effect));
        var removed = _buffIcons.FindAll(icon => !Array.Exists(statuses, status => status.Effect == icon.Status.Effect));
        var changed = (
            from status in statuses
            from icon in _buffIcons
            where icon.Status.Effect == status.Effect && icon.Differs(status)
            select (icon, status)
        ).ToArray();
        foreach (var status in added)
            OnAddedBuffIcon(status);
        foreach (var icon in removed)
            OnRemovedBuffIcon(icon);
        foreach (var (icon, status) in changed)
            OnChangedBuffIcon(icon, status);
    }
}

namespace Velto;

/// <summary>What the player has asked of his fighter while he was busy. He does it in that order, as soon as he can.</summary>
public class WaitingTaps
{
    // The longest skill is over by then.
    const float PATIENCE = 4;

    readonly List<(object Control, Func<bool> PassOn)> _taps = [];
    float _sinceLast;

    public bool IsEmpty => _taps.Count == 0;

    public bool Contains(object control) => _taps.Exists(tap => tap.Control == control);

    /// <param name="control">Only its last tap counts.</param>
    /// <param name="passOn">Tells whether that is done with: the fighter has taken it, or it makes no sense any more.</param>
    public void Add(object control, Func<bool> passOn)
    {
        Forget(control);
        if (IsEmpty)
            _sinceLast = 0;
        if (!IsEmpty || !passOn())
            _taps.Add((control, passOn));
    }

    public void Forget(object control) => _taps.RemoveAll(tap => tap.Control == control);

    public void Clear() => _taps.Clear();

    public void Turn()
    {
        if (IsEmpty)
            return;
        if (InGameView.Data.BattleState != BattleState.WAVE_BATTLE)
        {
            Clear();
            return;
        }
        _sinceLast += Clock.Delta;
        var first = _taps[0];
        if (_sinceLast < PATIENCE && !first.PassOn())
            return;
        _taps.Remove(first);
        _sinceLast = 0;
    }
}

namespace Velto;

/// <summary>Turns what the fingers and the mouse did since the last frame into events for the components under them.</summary>
sealed class PointerState
{
    public enum Kind
    {
        Down,
        Move,
        Up,
        Cancel,
        Wheel,
        Back,
    }

    public readonly record struct Sample(Kind Kind, int Id, Vector2 At, float Wheel = 0);

    const float BackLockSeconds = 0.5f,
        SecondTapSeconds = 0.3f,
        SecondTapReach = 60;

    sealed class Held(PointerEvent e, SceneObject? hit)
    {
        public readonly PointerEvent Event = e;
        public SceneObject? PressOwner = Owner<IPress>(hit),
            ClickOwner = Owner<IClick>(hit),
            DragOwner = Owner<IDrag>(hit);
        public readonly Vector3 ClickPlace = Owner<IClick>(hit)?.WorldPosition ?? default;
        public bool Dragging,
            Moved;
    }

    readonly Queue<Sample> _samples = [];
    readonly List<Held> _held = [];
    readonly List<PointerEvent> _down = [];
    readonly PointerEvent _mouse = new();
    readonly WheelPinch _pinch;
    SceneObject? _hovered;
    double _backLockedUntil;
    (double Time, Vector2 At) _lastTap = (-1, default),
        _answeredTap = (-1, default);

    public readonly List<Func<bool>> Back = [];
    public Action<PointerEvent>? Pressed;
    public Action<PointerEvent>? Released;
    public Vector2 Position { get; private set; }
    public IReadOnlyList<PointerEvent> Down => _down;

    /// <summary>The mouse lies over the canvas also while no button is down.</summary>
    public bool IsMouse { get; set; }
    public bool OneFinger { get; set; }
    public float DragStart { get; set; } = 20;

    public PointerState() => _pinch = new(this);

    public void Queue(Sample sample) => _samples.Enqueue(sample);

    public void Deliver()
    {
        foreach (var held in _held)
        {
            held.Event.Delta = default;
            held.Moved = false;
        }
        _pinch.Advance();
        while (_samples.TryDequeue(out var sample))
        {
            if (sample.Kind == Kind.Back)
            {
                GoBack();
                continue;
            }
            var held = Find(sample.Id);
            if (sample.Id == 0)
                Position = sample.At;
            switch (sample.Kind)
            {
                case Kind.Down when held is null && !(OneFinger && _held.Count > 0):
                    Press(sample);
                    break;
                case Kind.Move when held is not null:
                    held.Event.Delta += sample.At - held.Event.Position;
                    held.Event.Position = sample.At;
                    held.Moved = true;
                    break;
                case Kind.Up when held is not null:
                    LetGo(held, sample.At, isClick: true);
                    break;
                case Kind.Cancel when held is not null:
                    LetGo(held, sample.At, isClick: false);
                    break;
                case Kind.Wheel:
                    Turn(sample);
                    break;
            }
        }
        for (var i = 0; i < _held.Count; i++)
            Drag(_held[i]);
        Hover();
    }

    /// <summary>Ends every press at once, as if the pointer had left the canvas first: nothing is clicked.</summary>
    public void CancelPresses()
    {
        _samples.Clear();
        Send<IHover>(_hovered, _mouse, static (to, e) => to.OnPointerExit(e));
        _hovered = null;
        while (_held is [.., var held])
            LetGo(held, Screen.Size, isClick: false);
    }

    Held? Find(int id)
    {
        foreach (var held in _held)
            if (held.Event.Id == id)
                return held;
        return null;
    }

    /// <summary>A key that bounces, or an impatient player, must not go back twice.</summary>
    public bool IsBackLocked => Clock.RealNow < _backLockedUntil;

    void GoBack()
    {
        if (IsBackLocked)
            return;
        _backLockedUntil = Clock.RealNow + BackLockSeconds;
        // While something is typed the key only ends that.
        if (Keyboard.Focused is { } input)
        {
            Engine.Current.Post(() => input.End(TypingEnd.Escape));
            return;
        }
        for (var i = Back.Count - 1; i >= 0 && i < Back.Count; i--)
            try
            {
                if (Back[i]())
                    return;
            }
            catch (Exception e)
            {
                Log.Error("The back key failed", e);
            }
    }

    void Press(Sample sample)
    {
        var hits = HitsAt(sample.At);
        Engine.Current.Keys.PointerPressed(hits);
        var held = new Held(
            new()
            {
                Id = sample.Id,
                Position = sample.At,
                Start = sample.At,
                Hits = hits,
            },
            hits.Count > 0 ? hits[0] : null
        );
        if (CatchesList(hits) || IsSecondTap(sample.At))
            held.PressOwner = held.ClickOwner = null;
        Add(held);
        Hover();
        Pressed?.Invoke(held.Event);
        Send<IPress>(held.PressOwner, held.Event, static (to, e) => to.OnPointerDown(e));
    }

    public void TakeSecondTap() => _answeredTap = _lastTap;

    public bool IsSecondTap(Vector2 at) =>
        Clock.RealNow < _answeredTap.Time + SecondTapSeconds && Vector2.Distance(at, _answeredTap.At) < SecondTapReach;

    static bool CatchesList(IReadOnlyList<SceneObject> hits)
    {
        var isCaught = false;
        for (var at = hits.Count > 0 ? hits[0] : null; at is not null; at = at.Parent)
            isCaught |= at.Get<ScrollArea>() is { } list && list.Catch();
        return isCaught;
    }

    void LetGo(Held held, Vector2 at, bool isClick)
    {
        Drag(held);
        _held.Remove(held);
        _down.Remove(held.Event);
        held.Event.Hits = HitsAt(at);
        Released?.Invoke(held.Event);
        Send<IPress>(held.PressOwner, held.Event, static (to, e) => to.OnPointerUp(e));
        if (held.Dragging)
            Send<IDrag>(held.DragOwner, held.Event, static (to, e) => to.OnDragEnd(e));
        else if (isClick && held.ClickOwner.Live is { } clicked && IsTapped(clicked, held, at))
        {
            _lastTap = (Clock.RealNow, at);
            Send<IClick>(clicked, held.Event, static (to, e) => to.OnPointerClick(e));
        }
    }

    // A button may slide away from under the finger, like that of a popup whose page has just come: it was meant all the same.
    // Not so in a list that is moved meanwhile: its cells soon show other rows.
    static bool IsTapped(SceneObject clicked, Held held, Vector2 at)
    {
        if (Owner<IClick>(held.Event.Hits.Count > 0 ? held.Event.Hits[0] : null) == clicked)
            return true;
        if (clicked.Parent?.GetAbove<ScrollArea>() is not null)
            return false;
        var slid = clicked.WorldPosition - held.ClickPlace;
        return slid != default && Owner<IClick>(PointerHits.Topmost(at + new Vector2(slid.X, slid.Y))) == clicked;
    }

    void Add(Held held)
    {
        _held.Add(held);
        _down.Add(held.Event);
    }

    void Drag(Held held)
    {
        if (!held.Moved)
            return;
        held.Moved = false;
        if (!held.Dragging)
        {
            if (Vector2.Distance(held.Event.Start, held.Event.Position) <= DragStart)
                return;
            held.Dragging = true;
            // A button in a list is let go when the list begins to move; else it would stay dark and take the drag for a long press.
            if (held.DragOwner?.Get<ScrollArea>() is not null && held.PressOwner != held.DragOwner)
            {
                Send<IPress>(held.PressOwner, held.Event, static (to, e) => to.OnPointerUp(e));
                held.PressOwner = null;
            }
            Send<IDrag>(held.DragOwner, held.Event, static (to, e) => to.OnDragBegin(e));
        }
        Send<IDrag>(held.DragOwner, held.Event, static (to, e) => to.OnDrag(e));
    }

    void Turn(Sample sample)
    {
        var hits = HitsAt(sample.At);
        var top = hits.Count > 0 ? hits[0] : null;
        if (Owner<IWheel>(top) is { } owner)
            Send<IWheel>(
                owner,
                new()
                {
                    Position = sample.At,
                    Start = sample.At,
                    Wheel = sample.Wheel,
                    Hits = hits,
                },
                static (to, e) => to.OnWheel(e)
            );
        else if (Owner<IDrag>(top) is { } dragged)
            _pinch.Turn(dragged, sample.At, sample.Wheel);
    }

    // A finger that is lifted is over nothing; the mouse stays where it is, and what moves under it changes.
    void Hover()
    {
        var isOver = IsMouse || _held.Count > 0;
        if (!isOver && _hovered is null)
            return;
        var now = isOver ? Owner<IHover>(PointerHits.Topmost(Position)) : null;
        if (now == _hovered)
            return;
        _mouse.Position = Position;
        _mouse.Start = Position;
        var left = _hovered;
        _hovered = now;
        Send<IHover>(left, _mouse, static (to, e) => to.OnPointerExit(e));
        Send<IHover>(now, _mouse, static (to, e) => to.OnPointerEnter(e));
    }

    static SceneObject? Owner<T>(SceneObject? hit)
        where T : class
    {
        for (var at = hit; at is not null; at = at.Parent)
            if (at.Get<T>() is not null)
                return at;
        return null;
    }

    static void Send<T>(SceneObject? owner, PointerEvent e, Action<T, PointerEvent> send)
        where T : class
    {
        if (owner.Live is null)
            return;
        var components = owner!.Components;
        for (int i = 0, count = components.Count; i < count; i++) // not those that a handler adds
            try
            {
                if (components[i] is T to && !components[i].IsDestroyed)
                    send(to, e);
            }
            catch (Exception error)
            {
                Log.Error($"{components[i].GetType().Name} on '{owner.Path}' failed at a pointer event", error);
            }
    }

    public IReadOnlyList<SceneObject> HitsAt(Vector2 position)
    {
        var hits = new List<SceneObject>();
        PointerHits.Collect(position, hits);
        return hits;
    }

    /// <summary>Plays the two-finger gesture of a touch screen around the cursor, for maps and models.</summary>
    sealed class WheelPinch(PointerState state)
    {
        const float Apart = 200,
            Step = 1.15f;
        const int Rest = 15; // frames without a turn after which the fingers are lifted
        readonly Held?[] _fingers = new Held?[2];
        Vector2 _middle;
        float _apart;
        int _idle;

        public void Turn(SceneObject owner, Vector2 at, float wheel)
        {
            if (_fingers[0] is null || _fingers[0]!.DragOwner != owner)
            {
                Lift();
                _middle = at;
                _apart = Apart;
                for (var i = 0; i < 2; i++)
                {
                    var place = PlaceOf(i);
                    var finger = _fingers[i] = new(
                        new()
                        {
                            Id = 101 + i,
                            Position = place,
                            Start = place,
                        },
                        null
                    )
                    {
                        DragOwner = owner,
                        PressOwner = owner,
                        Dragging = true,
                    };
                    state.Add(finger);
                    Send<IPress>(owner, finger.Event, static (to, e) => to.OnPointerDown(e));
                    Send<IDrag>(owner, finger.Event, static (to, e) => to.OnDragBegin(e));
                }
            }
            _idle = 0;
            _apart *= MathF.Pow(Step, wheel);
            for (var i = 0; i < 2; i++)
            {
                var finger = _fingers[i]!;
                var place = PlaceOf(i);
                finger.Event.Delta += place - finger.Event.Position;
                finger.Event.Position = place;
                finger.Moved = true;
            }
        }

        public void Advance()
        {
            if (_fingers[0] is not null && ++_idle > Rest)
                Lift();
        }

        Vector2 PlaceOf(int finger) => _middle + new Vector2(finger == 0 ? -_apart / 2 : _apart / 2, 0);

        void Lift()
        {
            for (var i = 0; i < 2; i++)
            {
                if (_fingers[i] is not { } finger)
                    continue;
                _fingers[i] = null;
                state.LetGo(finger, finger.Event.Position, isClick: false);
            }
        }
    }
}

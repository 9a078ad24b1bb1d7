using System.Diagnostics;

namespace Velto;

/// <summary>Plays the running program as a person does: finds things by what can be read, taps where they are, and waits until they come.</summary>
/// <remarks>Time passes only in here, in fixed frames and as fast as the machine can. While the game waits for a server or a file it stands still, so that every machine plays the same frames.</remarks>
public sealed class ScriptedPlayer(Engine engine)
{
    public const float UsualPatience = 10;
    public const int AnyAnswer = 60_000;

    /// <summary>Seconds of the game's time after which something that doesn't come is given up.</summary>
    public float Patience { get; set; } = UsualPatience;

    /// <summary>Seconds on the wall before which nothing is given up: what other players do takes its time there, however fast frames go by.</summary>
    public float WallPatience { get; set; }

    /// <summary>Milliseconds on the wall after which a frame waits no longer for an answer: only for one that is held back on purpose.</summary>
    public int LongestAnswer { get; set; } = AnyAnswer;

    /// <summary>After each frame, for those who want to watch.</summary>
    public Action? FrameTurned { get; set; }

    public Sight Sight => Sight.Of(engine);

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            engine.WaitForTasks(LongestAnswer);
            engine.Turn();
            FrameTurned?.Invoke();
        }
    }

    public void Wait(float seconds) => Frames((int)MathF.Ceiling(seconds * Clock.Rate - 0.001f));

    /// <summary>Waits until it can be seen.</summary>
    public SceneObject See(Target target) =>
        Until(() => target.In(Sight) is { } found ? (found, "") : (null, "nothing like it can be seen"), $"see {target}");

    /// <summary>Waits until it can't be seen any more.</summary>
    public void SeeNo(Target target) =>
        Until(() => target.In(Sight) is { } found ? (null, $"{found} is still there") : (engine.Root, ""), $"see {target} go");

    /// <summary>Waits for what can't be seen.</summary>
    public void Await(Func<bool> condition, string what) => Until(() => (condition() ? engine.Root : null, "it doesn't come about"), what);

    /// <summary>Waits until it rests, is free and takes taps, and taps its middle.</summary>
    public void Tap(Target target) => Press(target, 3);

    public void Hold(Target target, float seconds = 1.2f) => Press(target, (int)(seconds * Clock.Rate));

    void Press(Target target, int frames)
    {
        var at = Sight.MiddleOf(Reachable(target, $"tap {target}"));
        PressAt(at, frames);
    }

    public void PressAt(Vector2 at, int frames = 3)
    {
        Pointer.Press(at);
        Frames(frames);
        Pointer.Release(at);
        Frames(2);
    }

    /// <summary>Presses and stays down until <see cref="Release"/>.</summary>
    public void Press(Target target)
    {
        Pointer.Press(Sight.MiddleOf(Reachable(target, $"press {target}")));
        Frames(2);
    }

    /// <summary>Goes there and rests, so that it is no flick.</summary>
    public void MoveTo(Vector2 at)
    {
        Pointer.MoveTo(at);
        Wait(0.3f);
    }

    public void Release()
    {
        Pointer.Release(Pointer.Position);
        Frames(2);
    }

    /// <summary>A quick stroke that is lifted in full motion.</summary>
    public void Flick(Vector2 from, Vector2 by)
    {
        const int steps = 5;
        Pointer.Press(from);
        Frames(1);
        for (var i = 1; i <= steps; i++)
        {
            Pointer.MoveTo(from + by * i / steps);
            Frames(1);
        }
        Release();
    }

    /// <summary>From the middle of the object, over a quarter of a second.</summary>
    public void Drag(Target target, Vector2 by) => DragFrom(Sight.MiddleOf(Reachable(target, $"drag {target}", isTap: false)), by);

    public void DragTo(Target target, Target to)
    {
        var from = Sight.MiddleOf(Reachable(target, $"drag {target}", isTap: false));
        DragFrom(from, Sight.MiddleOf(See(to)) - from);
    }

    public void DragFrom(Vector2 from, Vector2 by)
    {
        const int steps = 15;
        Pointer.Press(from);
        Frames(2);
        for (var i = 1; i <= steps; i++)
        {
            Pointer.MoveTo(from + by * i / steps);
            Frames(1);
        }
        Frames(6); // rests before it is lifted, so that nothing flies on
        Pointer.Release(from + by);
        Frames(2);
    }

    /// <summary>Notch by notch; up is above 0.</summary>
    public void TurnWheel(Vector2 at, int notches)
    {
        for (var i = 0; i < Math.Abs(notches); i++)
        {
            Pointer.Turn(at, Math.Sign(notches));
            Frames(6);
        }
    }

    /// <summary>Turns the wheel over each list that can be seen until the object comes into view.</summary>
    public void ScrollTo(Target target)
    {
        foreach (var list in engine.Root.AllBelow<ScrollArea>().Where(static list => list.IsRunning && list.Reach != default).ToList())
        {
            if (target.In(Sight) is not null)
                return;
            list.Position = default;
            for (var last = -Vector2.One; list.Position != last && target.In(Sight) is null; )
            {
                last = list.Position;
                Pointer.Turn(Sight.MiddleOf(list.Object), -2);
                Frames(30);
            }
        }
        if (target.In(Sight) is null)
            throw new JourneyException($"can't scroll to {target}: no list holds it");
    }

    /// <summary>Into the field that has the focus, or into the one that is named.</summary>
    public void Type(string text, Target? into = null)
    {
        if (into is not null)
            Tap(into);
        if (Keyboard.Focused is null)
            throw new JourneyException($"can't type '{text}': no text field has the focus");
        Keyboard.Type(text);
        Frames(2);
    }

    public void Back()
    {
        while (Pointer.IsBackLocked)
            Frames(1);
        Pointer.PressBack();
        Frames(2);
    }

    SceneObject Reachable(Target target, string what, bool isTap = true)
    {
        var last = new Vector2(float.NaN);
        return Until(
            () =>
            {
                var sight = Sight;
                if (target.In(sight) is not { } found)
                    return (null, "nothing like it can be seen");
                var at = Sight.MiddleOf(found);
                var rests = at == last;
                last = at;
                if (!rests)
                    return (null, "it doesn't come to rest");
                if (sight.CoverOf(found) is { } cover)
                    return (null, $"{cover} covers it");
                if (!isTap)
                    return (found, "");
                if (Pointer.IsSecondTap(at))
                    return (null, "it would be a double tap");
                var hit = Pointer.HitsAt(at).FirstOrDefault();
                if (hit?.GetAbove<IClick>() is null && hit?.GetAbove<IPress>() is null)
                    return (null, "nothing there takes taps");
                return hit.GetAbove<Control>() is { } control && (!control.Enabled || !control.Interactable)
                    ? (null, $"{control} is switched off")
                    : (found, "");
            },
            what
        );
    }

    /// <summary>Asked once per frame whether it is time to give up.</summary>
    internal Func<bool> Limit(float seconds)
    {
        var end = Clock.RealNow + seconds;
        var began = Stopwatch.GetTimestamp();
        return () =>
        {
            // Who knows that the world is slow waits for it, but not for ever.
            if (engine.IsKeptWaiting)
                end += Clock.RealDelta * 0.9f;
            if (Clock.RealNow < end)
                return false;
            Thread.Sleep(1000 / Clock.Rate);
            return Stopwatch.GetElapsedTime(began).TotalSeconds >= WallPatience;
        };
    }

    SceneObject Until(Func<(SceneObject? Found, string Why)> ask, string what)
    {
        var isOver = Limit(Patience);
        while (true)
        {
            var (found, why) = ask();
            if (found is not null)
                return found;
            if (isOver())
                throw new JourneyException($"can't {what}: {why}");
            Frames(1);
        }
    }
}

/// <summary>What a player means: a text, a text key or a name, in a certain place if there are several.</summary>
public sealed record Target(string What, string? Within = null, int Number = 0)
{
    public static implicit operator Target(string what) => new(what);

    public SceneObject? In(Sight sight)
    {
        if (Within is null)
            return sight.Find(What, null, Number);
        return sight.Find(Within) is { } within ? sight.Find(What, within, Number) : null;
    }

    public override string ToString() => $"'{What}'{(Number > 0 ? $" #{Number}" : "")}{(Within is null ? "" : $" in '{Within}'")}";
}

namespace Velto;

/// <summary>Lets a routine wait for what answers by calling back.</summary>
public static class Answer
{
    public static async Routine<T> Of<T>(Action<Action<T>> ask)
    {
        var isDone = false;
        T given = default!;
        ask(answer =>
        {
            given = answer;
            isDone = true;
        });
        await Wait.Until(() => isDone);
        return given;
    }

    public static async Routine To(Action<Action> ask)
    {
        var isDone = false;
        ask(() => isDone = true);
        await Wait.Until(() => isDone);
    }
}

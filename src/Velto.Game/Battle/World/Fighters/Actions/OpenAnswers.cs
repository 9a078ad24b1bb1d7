namespace Velto;

/// <summary>The callbacks for which the battle waits while a fighter shows something. Each runs once: when the show is over, or when the fighter goes.</summary>
public sealed class OpenAnswers
{
    readonly List<Action> _open = [];

    /// <returns>What to call in place of the callback.</returns>
    public Action Promise(Action? callback)
    {
        void Answer()
        {
            if (_open.Remove(Answer))
                callback?.Invoke();
        }
        _open.Add(Answer);
        return Answer;
    }

    /// <summary>In the order in which they were promised.</summary>
    public void AnswerAll()
    {
        while (_open is [var answer, ..])
            answer();
    }
}

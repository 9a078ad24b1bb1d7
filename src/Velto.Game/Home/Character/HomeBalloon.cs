namespace Velto;

/// <summary>What a character says on the home screen. Each has a few lines of their own and takes them in turn.</summary>
public class HomeBalloon : Component
{
    const float ReadSeconds = 4.5f,
        Seconds = 0.2f;

    [Scene]
    BalloonTextField _balloon;
    static readonly Dictionary<string, int> Said = [];
    Routine? _saying;

    protected override void OnWake() => _balloon.Object.Alpha = 0;

    public void Say(IUserDeckCharacterData? character)
    {
        if (LinesOf(character?.CharacterId) is not { Length: > 0 } lines)
            return;
        int turn;
        lock (Said)
            Said[character!.CharacterId] = turn = Said.GetValueOrDefault(character.CharacterId, -1) + 1;
        _saying?.Stop();
        _saying = Run(Speak(lines[turn % lines.Length]));
    }

    public static string[]? LinesOf(string? characterId) =>
        string.IsNullOrEmpty(characterId)
            ? null
            : I18nHelper.Get("HOME_TALK_" + characterId.Split('-')[^1].ToUpperInvariant())?.Split(" | ");

    async Routine Speak(string line)
    {
        _balloon.SetText(line);
        var balloon = _balloon.Object;
        Tween.Stop(balloon);
        balloon.Scale = new(0.85f);
        balloon.ScaleTo(1, 0.3f, Ease.OutBack);
        balloon.FadeTo(1, Seconds, Ease.Linear);
        await Wait.Seconds(ReadSeconds);
        await balloon.FadeTo(0, Seconds, Ease.Linear);
    }

    public void Hide()
    {
        _saying?.Stop();
        Tween.Stop(_balloon.Object);
        _balloon.Object.Alpha = 0;
    }
}

namespace Velto;

/// <summary>Lets a text emerge from the left out of letters that change at random.</summary>
public static class TextAnimation
{
    static readonly string[] RAND_TEXTS = [.. "ABCDEFGHIJKLMNOPQRSTUVWXYZ1234567890#$!%&()¥".Select(char.ToString)];

    /// <summary>Takes one frame for each letter, however many of them <paramref name="speed"/> reveals in a frame.</summary>
    public static async Routine RandomTextAnimation(Label? text, string str, int speed, Action? onComplete)
    {
        var revealed = 0;
        for (var frame = 0; frame < str.Length && text != null; frame++)
        {
            text.Text = str[..revealed] + string.Join(',', GetRandomTexts(str.Length - revealed));
            revealed = Math.Clamp(revealed + speed, 0, str.Length);
            await Wait.Frame;
        }
        text.Live?.Text = str;
        onComplete?.Invoke();
    }

    public static string[] GetRandomTexts(int cnt) => [.. RAND_TEXTS.Shuffle().Take(cnt)];
}

namespace Velto;

/// <summary>A flock that may cross the title's sky by day.</summary>
public class TitleBirds : Component
{
    const int WAVE = 25,
        HOUR = 3_600_000,
        DAWN = 4 * HOUR,
        DUSK = 16 * HOUR;

    [Scene]
    Template<TitleBird> _birdTemplate;

    public void Play()
    {
        if (DateUtils.WithInDayOfTime(DateUtils.Now(), DAWN, DUSK))
            Run(ShowBirds());
    }

    async Routine ShowBirds()
    {
        for (var loop = GameRandom.Range(0, 4); loop > 0; loop--)
        {
            for (var i = 0; i < WAVE; i++)
                ShowBird();
            await Wait.Seconds(0.25f);
        }
    }

    void ShowBird() => _birdTemplate.Create(Object).Object.Offset = new(GameRandom.Range(-100, 100), GameRandom.Range(-100, 100));
}

namespace Velto;

/// <summary>A flock that may cross the title's sky by day.</summary>
public class TitleBirds : Component
{
    const int WAVE = 25,
        DAWN = 4,
        DUSK = 16;

    [Scene]
    Template<TitleBird> _birdTemplate;

    public void Play()
    {
        if (DateUtils.NowDateTime().Hour is >= DAWN and < DUSK)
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

namespace Velto;

/// <summary>A burst of coins over a beaten enemy.</summary>
public class RewardCoin : InGamePoolableObject
{
    const float LIFE = 2;
    static readonly Emitter[][] Bursts = [Burst(5), Burst(10), Burst(15)];

    readonly Effect _particle = new() { Keep = true };

    protected override void OnWake() => Object.Add(_particle);

    public override void Reset() => Object.Active = true;

    public void Show(Vector3 pos, int lv)
    {
        IsUse = true;
        Object.Position = pos with { Y = 1 };
        Run(_Show());
        HudSounds.Play(SEAudioDefine.INGAME_DROP_COIN);
        HudSounds.Play(SEAudioDefine.INGAME_SHINE_00);
        _particle.Emitters = Bursts[lv];
        _particle.Play();
    }

    async Routine _Show()
    {
        await Wait.Seconds(LIFE);
        Hide();
    }

    public void Hide()
    {
        IsUse = false;
        Object.Active = false;
    }

    static Emitter[] Burst(int coins) =>
        [
            new()
            {
                Shape = EffectShape.Coin,
                Count = coins,
                Life = 1.1f,
                LifeSpread = 0.15f,
                Speeds = [.. Enumerable.Range(0, coins).Select(Throw)],
                Gravity = -9,
                Spin = 4,
                Size = [0.18f, 0.27f, 0.27f, 0.27f, 0.27f, 0.12f],
                Core = Color.Parse("#FFD75E"),
                Edge = Color.Parse("#C97A14"),
                Light = 0,
            },
        ];

    // By the golden angle, so that any number of them spreads evenly.
    static Vector3 Throw(int coin)
    {
        var (sin, cos) = MathF.SinCos(coin * 2.4f);
        var outwards = 0.7f + coin % 3 * 0.35f;
        return new(cos * outwards, 3.6f + coin % 4 * 0.25f, sin * outwards);
    }
}

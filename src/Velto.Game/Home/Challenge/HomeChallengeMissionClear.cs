namespace Velto;

/// <summary>The stamp on a challenge whose reward is claimed. It stays until the board is made anew.</summary>
public class HomeChallengeMissionClear : TrophyClear
{
    protected override float ToScale => 0.8f;

    public void Show() => Show(Object.WorldPosition);
}

namespace Velto.Workshop;

static class BattleEndSamples
{
    [Sample]
    static void Win(BattleEnd page) => page.Play = static page => page.Win();

    [Sample]
    static void Experience(BattleEnd page) => page.Play = static page => page.Result(Grown());

    [Sample]
    static void Rewards(BattleEnd page) => page.Play = static page => page.Result(Plain(), 0.5f, 0.6f);

    [Sample]
    static void FullBag(BattleEnd page) => page.Play = static page => page.Result(Plain(isPartlyAmongPresents: true), 0.5f, 0.6f);

    [Sample]
    static void RankUp(BattleEnd page) => page.Play = static page => page.Result(Grown(), 0.5f, 0.6f, 1);

    [Sample]
    static void SpecialRewards(BattleEnd page) => page.Play = static page => page.Result(Grown(), 0.5f, 0.6f, 1, 1);

    [Sample]
    static void Friends(BattleEnd page) => page.Play = static page => page.Result(Plain(), 0.5f, 0.6f, 1, 0.2f);

    [Sample]
    static void Chests(BattleEnd page) => page.Play = static page => page.OpenChests();

    [Sample]
    static void HuntWin(BattleEnd page) => page.Play = static page => page.HuntWin(Hunters);

    [Sample]
    static void HuntPromotion(BattleEnd page) => page.Play = static page => page.HuntScore(Hunted(before: 812, after: 1034));

    [Sample]
    static void HuntDemotion(BattleEnd page) => page.Play = static page => page.HuntScore(Hunted(before: 1812, after: 1772));

    static readonly BattleUserScoreInfo[] Hunters =
    [
        Hunter("Tobren", 5210),
        Hunter("Mirelle", 4446),
        Hunter("Pimsy", 2980),
        Hunter("Oakes", 860),
    ];

    static BattleUserScoreInfo Hunter(string name, int score) =>
        new()
        {
            BattleUserId = name,
            BattleUserName = name,
            BattleScore = score,
        };

    static BattleResult Hunted(int before, int after)
    {
        var result = Plain();
        result.CharacterResultInfo.Clear();
        result.UserScoreInfos = Hunters;
        result.HuntRate = new(before, after, "hunt-grades");
        return result;
    }

    [Sample]
    static void GameOver(BattleEnd page) =>
        page.Play = static async _ => Engine.Current.Kernel.Container.Manager<BattleGameOverViewModel>().First!.IsGameOver = true;

    /// <summary>The random result with real finds and friends, and without the popups that would hold its pages up.</summary>
    static BattleResult Grown()
    {
        GameRandom.Seed(4);
        var result = BattleResultDebugData.GetData();
        var score = ResultExamples.Scored;
        result.FlashSkill = null;
        result.RankExp -= result.MyBeforeProfile.Exp!.Current; // the generator's is a total
        foreach (var chara in result.CharacterResultInfo.Values)
        {
            chara.IsOpendQuest = chara.IsReinForcedPassiveSkill = chara.IsReinForcedSpecialSkill = false;
            chara.EarnedExp = result.CharacterExp;
        }
        result.IsRankUp = result.IsEvent = result.IsScoreQuest = true;
        result.TotalRank = score.TotalRank;
        result.BattleRewards = [Prizes.Tonics(4), .. Examples.Weapons(7).Select(Prizes.Of)];
        result.OnceRewards = [Prizes.Stones(20), Prizes.Of(Examples.Weapon)];
        result.ScoreRewards = [Prizes.Tonics(3)];
        result.AdditionalRewards = [Prizes.Points(PointType.GOLD, 500)];
        result.BattleResultUsers = ResultExamples.Players;
        return result;
    }

    static BattleResult Plain(bool isPartlyAmongPresents = false)
    {
        var result = Grown();
        result.IsPartlyAmongPresents = isPartlyAmongPresents;
        result.IsRankUp = false;
        result.OnceRewards = result.ScoreRewards = result.AdditionalRewards = null;
        return result;
    }
}

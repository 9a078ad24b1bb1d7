using static Velto.Rarity;

namespace Velto;

/// <summary>How tablets may climb to the rarity of their reward, and how often each way comes.</summary>
public class GachaRarityChangePatternParamter : DataAsset
{
    public class Parameter
    {
        public Rarity targetRarity;
        public List<RarityPatternProbability> probabilityDistribution = [];
    }

    /// <summary>What a tablet shows at first and after each of the three changes.</summary>
    public record RarityPatternProbability(
        Rarity initialRarityChange,
        Rarity firstRarityChange,
        Rarity secondRarityChange,
        Rarity thirdRarityChange,
        int probability
    );

    public List<Parameter> parameter = [];

    /// <summary>Most tablets hide what they are for as long as they can; every way ends with the truth.</summary>
    public static GachaRarityChangePatternParamter Default { get; } =
        new()
        {
            parameter =
            [
                new()
                {
                    targetRarity = SR,
                    probabilityDistribution =
                    [
                        new(R, R, R, SR, 30),
                        new(R, R, SR, SR, 25),
                        new(R, SR, SR, SR, 15),
                        new(N, R, R, SR, 10),
                        new(N, N, R, SR, 5),
                        new(SR, SR, SR, SR, 15),
                    ],
                },
                new()
                {
                    targetRarity = SSR,
                    probabilityDistribution =
                    [
                        new(R, R, SR, SSR, 30),
                        new(SR, SR, SR, SSR, 20),
                        new(R, SR, SR, SSR, 17),
                        new(N, R, SR, SSR, 12),
                        new(R, R, R, SSR, 8),
                        new(SR, SR, SSR, SSR, 8),
                        new(SSR, SSR, SSR, SSR, 5),
                    ],
                },
            ],
        };
}

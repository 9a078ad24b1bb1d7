namespace Velto.Workshop;

static class LoadingSamples
{
    [Sample]
    static void Words(Loading loading) =>
        Show(
            loading,
            new TipsData
            {
                Title = "Chain skills",
                Text =
                    "Weapons of one attribute that strike one after the other grow stronger with every blow. Watch the order of your deck!",
            }
        );

    [Sample]
    static void Picture(Loading loading) =>
        Show(
            loading,
            new TipsData
            {
                Type = TipsType.IMAGE_AND_TEXT,
                TipsId = "tip-battle-1",
                Title = "Who beats whom",
                Text = "Water beats fire, fire beats wind, wind beats earth, earth beats water.",
            }
        );

    [Sample]
    static void Somebody(Loading loading) =>
        Show(
            loading,
            new TipsData
            {
                Type = TipsType.CHARACTER,
                CharacterData = new CharacterData
                {
                    Name = "Aria",
                    AssetId = Examples.Character.AssetId,
                    Race = Race.HUMAN,
                    CV = "Nobody",
                    Description = "Keeps the harbour's light, and the log of every ship that did not come back.",
                },
            }
        );

    [Sample]
    static void Connecting(Loading loading)
    {
        loading.SetUp();
        loading.ShowConnecting(null);
    }

    static void Show(Loading loading, TipsData tip)
    {
        loading.SetUp();
        loading.ShowLoading(
            new()
            {
                Tips = [tip],
                MessageText = "Getting the game's data",
                IsGenericProgress = true,
            },
            null
        );
        loading.UpdateGenericProgress(0.42f);
    }
}

using Velto.Content;
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>A battle without pictures whose fighters have bodies, so that every tap passes through their queues. The world is made first where it is missing.</summary>
sealed class BodilyBattle : IDisposable
{
    const float LongestLoading = 60;

    /// <param name="words">See <see cref="BattleStart.Words"/>.</param>
    public BodilyBattle(string words, int seed = 1)
    {
        ContentStore.Make(new Inventory(GameData.Load(GameDataFolder.Of(""))).Kept);
        Game = new(new() { Content = ContentStore.Folder, Seed = seed }, new() { Start = PlayerStart.Veteran });
        Assert.Null(Game.Play(GameDataFolder.Of("../journeys/home.txt")));
        Player.Patience = LongestLoading;
        Game.Journey.Do($"battle {words}");
        Player.Await(static () => InGameView.HasInstance && InGameView.Data.BattleState == BattleState.WAVE_BATTLE, "see the fight begin");
        Screen = Game.Engine.Root.AllBelow<BaseBattleController>().First();
    }

    public ScriptedGame Game { get; }
    public ScriptedPlayer Player => Game.Journey.Player;
    public BaseBattleController Screen { get; }
    public IBattleWork Rules => Screen.BattleWork;
    public static InGameUser Me => InGameView.World.GetMyUser()!;

    public bool IsOver =>
        Screen.Live is null
        || Screen.VMHelper.WaveVM.BattleState is BattleState.QUEST_RESULT or BattleState.QUEST_CONTINUE_WAIT or BattleState.QUEST_GAMEOVER;

    public void Dispose() => Game.Dispose();
}

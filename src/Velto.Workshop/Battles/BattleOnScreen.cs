using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>The whole game, led from its title straight into a battle.</summary>
sealed class BattleOnScreen(Engine engine) : GameOnScreen(engine)
{
    public const string Name = "Battle";

    BattleWaveViewModel? _wave;

    public BaseBattleController Controller => Engine.Current.Root.AllBelow<BaseBattleController>().First();

    /// <summary>It is won, or the player has fallen.</summary>
    public bool IsDecided =>
        _wave?.BattleState is BattleState.QUEST_RESULT or BattleState.QUEST_CONTINUE_WAIT or BattleState.QUEST_GAMEOVER;

    public static Engine Open(Vector2 size) =>
        new(
            new()
            {
                Offscreen = true,
                WindowSize = size,
                Content = ContentStore.Folder,
            }
        );

    /// <inheritdoc cref="BattleStart.Begin"/>
    public void Begin(params string[] words) => BattleStart.Begin(Server, Player, words);

    /// <inheritdoc cref="BattleStart.Change"/>
    public void Change(Action<Player, Call> change) => BattleStart.Change(Server, change);

    public void WaitForLoading()
    {
        AwaitUncovered("see the battle begin");
        _wave = Controller.VMHelper.WaveVM;
    }

    /// <summary>Back to the menus, without turning the result's pages.</summary>
    public void Leave()
    {
        var controller = Controller;
        // One that wasn't won would be taken up again in place of the next.
        var isWon = _wave?.BattleState == BattleState.QUEST_RESULT;
        controller.Run(isWon ? controller.ExitBattle() : controller.RetireBattle(controller.BattleWork.BattleId));
        _wave = null;
        Player.Await(() => controller.Live is null, "leave the battle");
        AwaitUncovered("see the menus");
    }

    void AwaitUncovered(string what)
    {
        var loading = Engine.Current.Kernel.Container.Manager<LoadingViewModel>().First!;
        Player.Await(() => loading.LoadingDisplayData is null, what);
    }
}

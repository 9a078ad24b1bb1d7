namespace Velto.Tests;

/// <summary>Somebody who has never seen a battle: he reads the balloons, presses where the dark has a hole, and otherwise taps the big button.</summary>
sealed class GuidedFighter(ScriptedPlayer player)
{
    const float Longest = 300;
    const int LongPress = 70;

    // Where a tap leads through the result and meets nothing else.
    static readonly Vector2 Sky = new(0, 630);
    bool _hasTapFailed;

    public void FightUntil(Func<bool> isOver)
    {
        var end = Clock.RealNow + Longest;
        while (!isOver())
        {
            Assert.True(Clock.RealNow < end, "The battle stands still at: " + string.Join(" | ", player.Sight.Texts));
            Act(player.Sight);
            player.Wait(0.4f);
        }
    }

    public void Act(Sight sight)
    {
        var balloon = sight.Find(nameof(TutorialMessage))?.Get<TutorialMessage>();
        if (balloon is not { IsClosed: false } && sight.Find("_spot") is { } hole)
        {
            // What a tap doesn't do, a long press does.
            player.PressAt(Sight.MiddleOf(hole), _hasTapFailed ? LongPress : 3);
            _hasTapFailed = true;
            return;
        }
        _hasTapFailed = false;
        var button = sight.Find("TUTORIAL_RESULT_EXIT") ?? sight.Find(nameof(InGameMainButton));
        player.PressAt(button is null ? Sky : Sight.MiddleOf(button));
    }
}

/*
 * Changes settings on the option screen, destroys the screen and opens a new one to see whether
 * they were kept. Open and Choices read the controls themselves, so the comparison covers both
 * storing and showing.
 */
using Velto.Workshop;

namespace Velto.Tests;

public sealed class OptionTests : ServedScreenTest
{
    [Fact]
    public void WhatThePlayerChoosesIsThereAgainNextTime()
    {
        var (stage, first) = Open();
        var player = stage.Player;
        player.Tap("OPTION_VIBRATION_RESULT");
        player.Tap("OPTION_NOTICE_STAMINA");
        player.Tap("_bgm");
        // Presses 150 units right of the slider's middle to move its value.
        player.PressAt(Sight.MiddleOf(player.Sight.Find("_bgm")!) + new Vector2(150, 0));
        var chosen = Choices();
        // Without this check, taps that change nothing would pass the test too.
        Assert.NotEqual(first, chosen);
        stage.Shown.Object.Destroy();
        player.Wait(0.1f);
        Assert.Equal(chosen, Open().Choices);

        static (ScreenStage, (bool, bool, float) Choices) Open()
        {
            var stage = ScreenStage.Open<OptionViewModel>();
            stage.See("OPTION_SOUND");
            stage.Run(0.2f);
            return (stage, Choices());
        }

        static (bool, bool, float) Choices() => (IsOn("_battleResultSetting"), IsOn("_staminaCheck"), Find<Slider>("_bgm").Value);
        static bool IsOn(string name) => Find<LabeledCheckBox>(name).IsSelected();
        // The name may belong to the object that carries the component or to its parent.
        static T Find<T>(string name)
            where T : Component =>
            Engine.Current.SceneRoot.AllBelow<T>().First(found => found.Object.Name == name || found.Object.Parent?.Name == name);
    }
}

/*
 * Checks the player that tests and scripts use to work the screen by what can be seen on it. The
 * first two tests drive it directly: one goes through taps, scrolling, typing and dragging, the
 * other through the reasons given when a step can't be done. The last two write scripts to
 * temporary files and have a Journey play them. There a fault doesn't throw but comes back from
 * Play as text, with the file and the line.
 */
using Velto.Workshop;

namespace Velto.Tests;

public class ScriptedPlayerTests : EngineTest
{
    [Fact]
    public void ItPlaysByWhatCanBeRead()
    {
        var stage = ScreenStage.Open("Controls", null);
        var player = stage.Player;
        player.Tap("Click");
        player.See("Clicked 1");
        // A tap doesn't scroll by itself, so the row has to be brought into sight first.
        player.ScrollTo(new("Row 123"));
        player.Tap("Row 123");
        // The row reads the same as the answer to the tap, so the name _said is needed to tell
        // them apart.
        player.See(new("Row 123", "_said"));
        player.Type("Mira", "_name");
        player.Back();
        Keyboard.Press(EditKey.Return);
        player.See("Hello Mira");
        player.DragTo("_handle", "Click");
        player.See("Slid to 6");
    }

    [Fact]
    public void WhatAPlayerCouldNotDoFailsWithTheReason()
    {
        var player = ScreenStage.Open("Controls", null).Player;
        // Each failing step waits this long before it gives up.
        player.Patience = 0.2f;
        Fails("can't tap 'Clack': nothing like it can be seen", () => player.Tap("Clack"));
        // A row that is scrolled out of sight counts as not seen, just like one that doesn't
        // exist.
        Fails("can't tap 'Row 50': nothing like it can be seen", () => player.Tap("Row 50"));
        player.Sight.Find("_button")!.Get<Button>()!.Interactable = false;
        Fails("can't tap 'Click': Button on '_button' is switched off", () => player.Tap("Click"));
        var veil = new SceneObject("Veil") { Size = Screen.Size };
        veil.Add<HitArea>();
        Fails("can't tap 'Open': 'Veil' covers it", () => player.Tap("Open"));
        // Even when it can't be seen, the veil still takes the taps, and the reason has to name
        // it.
        veil.Alpha = 0;
        Fails("can't tap 'Open': 'Veil' covers it", () => player.Tap("Open"));
        Fails("can't see 'Open' go: 'Controls/Controls/buttons/_opened/Caption' is still there", () => player.SeeNo("Open"));

        static void Fails(string why, Action step) => Assert.Equal(why, Assert.Throws<JourneyException>(step).Message);
    }

    [Fact]
    public void AScriptSaysWhereItEnds()
    {
        ScreenStage.Open("Controls", null);
        var file = Path.GetTempFileName();
        File.WriteAllText(
            file,
            "# hello\ntap \"Click\" until \"Clicked 3\"\nmaybe tap \"Nowhere\"\nsee no \"Clicked 1\"   # went by\ntap \"Bow\"\n"
        );
        var told = new List<string>();
        var journey = new Journey(Engine, Path.GetTempPath(), told.Add);
        journey.Player.WallPatience = 0;
        var fault = journey.Play(file);
        File.Delete(file);
        Assert.StartsWith($"{file}(5): error: can't tap 'Bow'", fault);
        // The fault also tells what was on the screen at that moment.
        Assert.Contains("Clicked 3", fault);
    }

    [Fact]
    public void AScriptHandsWordsToTheOneThatItPlays()
    {
        ScreenStage.Open("Controls", null);
        var folder = Directory.CreateTempSubdirectory("velto-script-");
        var file = Path.Combine(folder.FullName, "outer.txt");
        // The inner script is named without folder or ending and is found beside the outer one.
        // The second call gives only one word, so it fails where $2 is used.
        File.WriteAllText(file, "play inner \"Click\" \"Open\"\nplay inner \"Click\"");
        File.WriteAllText(Path.Combine(folder.FullName, "inner.txt"), "see $1\nsee $2");
        var told = new List<string>();
        var fault = new Journey(Engine, "", told.Add).Play(file);
        Files.Clear(folder.FullName);
        // Steps are told with the words already filled in.
        Assert.EndsWith("see \"Open\"", told[1]);
        Assert.Contains("inner.txt(2): nothing is given for $2", fault);
    }
}

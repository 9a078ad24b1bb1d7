using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

public class GameDataTests
{
    [Fact]
    public void TheGamesDataHasNoFaults() => Assert.Empty(CheckCommand.Faults(GameData.Load(GameDataFolder.Of(""))));

    [Fact]
    public void ThereIsARopeForEverythingThatAGuildCanLift()
    {
        var lifted = GameData.Load(GameDataFolder.Of("")).All<WarpMaterialRow>().Select(static rope => rope.effect_type.ToUpperInvariant());
        Assert.Equal(Enum.GetNames<WarpMaterialEffectType>().Except([$"{WarpMaterialEffectType.NONE}"]).Order(), lifted.Order());
    }

    [Fact]
    public void EveryFaultIsNamedWithItsLineInOneRun()
    {
        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        foreach (var file in Directory.GetFiles(GameDataFolder.Of(""), "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(folder, Path.GetRelativePath(GameDataFolder.Of(""), file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        var expected = new List<string>();
        void Break(string file, string sound, string broken, string fault)
        {
            var path = Path.Combine(folder, file);
            var text = File.ReadAllText(path);
            var at = text.IndexOf(sound, StringComparison.Ordinal);
            Assert.True(at >= 0, $"{file} has changed: no '{sound}'");
            File.WriteAllText(path, text[..at] + broken + text[(at + sound.Length)..]);
            expected.Add($"{Path.GetFileName(folder)}/{file}({text[..at].Count(c => c == '\n') + 1}): error: {fault}");
        }
        Break(
            "master/characters.rows",
            "effect_weapon_id: weapon-axe-letting-axe",
            "effect_weapon_id: weapon-axe-lost",
            "effect_weapon_id: there is no weapon 'weapon-axe-lost'"
        );
        Break("master/board.rows", "item-number-please", "item-lost", "item_id: there is no item 'item-lost'");
        Break("stories/adv-tutorial-0.story", "[smile, talk_ready]", "[smil]", "'smil' is neither a face nor a movement");
        Break("text/home.en.txt", "Day {0}", "Day {0", "LOGINCAMPAIGN_RESULT_DESCRIPTION has a stray brace");
        var texts = Path.Combine(folder, "text/errors.en.txt");
        File.WriteAllText(texts, File.ReadAllText(texts).Replace("CHECK_OUT_TWITTER", "CHECK_OUT"));
        expected.Add("src/Velto.Game/App/MaintenancePopupView.cs(1): error: the text CHECK_OUT_TWITTER is missing");

        var found = CheckCommand.Faults(GameData.Load(folder)).Select(fault => fault.ToString()).ToList();
        // A row's fault names the line on which the row begins.
        foreach (var fault in expected)
            Assert.Contains(
                found,
                line =>
                    line.EndsWith(fault[fault.IndexOf(": error")..], StringComparison.Ordinal)
                    && line.StartsWith(fault[..fault.IndexOf('(')], StringComparison.Ordinal)
            );
        Directory.Delete(folder, recursive: true);
    }
}

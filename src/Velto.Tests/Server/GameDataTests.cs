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

    [Theory]
    [InlineData("[level]\na levels: [3 of exp 0..20 max_friends]", "'max_friends' stands alone")]
    [InlineData("[level]\na levels: [3 of exp 0..20 exp 5]", "'exp' is given twice")]
    [InlineData("[helper]\na attack: [30..100 x1o]", "'x1o' is no count")]
    [InlineData("[helper]\na attack: [30..100 x3 x4]", "'x4' is no count")]
    [InlineData("[helper]\na attack: [30..100 x0]", "'x0' is no count")]
    [InlineData("[helper]\na helper_id: b", "the row's name is its 'helper_id' already")]
    [InlineData("[letter]\na rewards: [20 stones level 5]", "\"20 stones level 5\": only weapons and characters have a level")]
    [InlineData("[gacha]\na consumption_set_id: [5 piad stones]", "\"5 piad stones\": a price is a number and what it is of")]
    [InlineData("[gacha]\na consumption_set_id: [2 item-key item-b]", "\"2 item-key item-b\": a price is a number and what it is of")]
    [InlineData("[enemy_ai]\na default_chains: [0 1 weight]", "\"0 1 weight\": 'weight' stands alone")]
    [InlineData("[quest]\na wave: [2 enemy-a level]", "\"2 enemy-a level\": 'level' stands alone")]
    [InlineData("[quest]\na wave: [2 enemy-a two enemy-b]", "\"2 enemy-a two enemy-b\": 'enemy-b' is no number")]
    [InlineData("[quest]\na wave: [2 enemy-a levl 3]", "\"2 enemy-a levl 3\": 'levl' means nothing to a wave")]
    [InlineData("[skill_chain]\na effects: [damage one 80% 90%]", "\"damage one 80% 90%\": '90%' is one too many")]
    [InlineData("[skill_chain]\na effects: [damage one 80% by]", "\"damage one 80% by\": 'by' stands alone")]
    [InlineData("[skill_chain]\na effects: [damage one 80% hit 5 hit 6]", "\"damage one 80% hit 5 hit 6\": 'hit' is given twice")]
    [InlineData(
        "[common_setting]\ncommon double_to_int_rate: 5\ncommon double_to_int_rate: 6",
        "'common' stands in this table already, at data/master/case.rows(2)"
    )]
    public void NoWordIsDroppedWithoutAWord(string rows, string fault) => Assert.Equal([fault], FaultsOf(rows));

    [Theory]
    [InlineData("speed_up party 20% 12s", "'speed_up' counts points: '20' instead of '20%'")]
    [InlineData("gain_sp party 300%..600%", "'gain_sp' counts points: '300..600' instead of '300%..600%'")]
    [InlineData("damage one 80..120", "'damage' is a share: '80%..120%' instead of '80..120'")]
    [InlineData("damage one 80% if zoo other 0 else 120", "'damage' is a share: '120%' instead of '120'")]
    [InlineData("drain_attack one 80%", "'drain_attack' needs a share, such as 20%")]
    [InlineData("blind one 20% 12s", "'20%' is one too many")]
    [InlineData("damage one 80% by magic_defense", "'damage' measures by physical_attack or magic_attack, not by 'magic_defense'")]
    [InlineData("heal party 80% by physical_attack", "'heal' measures by magic_defense or physical_defense, not by 'physical_attack'")]
    [InlineData("speed_up party 20 12s by magic_attack", "'speed_up' measures by nobody's strength")]
    [InlineData("speed_ip party 20 12s", "there is no effect 'speed_ip'; nearest: 'speed_up'")]
    public void AnEffectRefusesTheWrongUnitAndNamesTheRightOne(string effect, string fault) =>
        Assert.Equal([$"\"{effect}\": {fault}"], FaultsOf($"[skill_charge]\na category: physical_attack  effects: [{effect}]"));

    [Fact]
    public void ARateWithoutItsPercentIsRefused() =>
        Assert.Equal(["'revive' is a rate: '200%' instead of '200'"], FaultsOf("[hunt_score_rate]\na revive: 200  death: -200  heal: 0"));

    [Fact]
    public void WhoHelpsWithABlowHealsByDefenseAndHitsByAttack()
    {
        var effects = Load(
            "[skill_charge]\na category: physical_attack  effects: [damage one 80%, heal party 80%]\nb category: defense  effects: [damage one 80%, heal party 80%]"
        );
        Assert.Equal(
            ["physical_attack", "magic_defense", "physical_attack", "magic_defense"],
            effects
                .All<SkillChargeMasterResponseData>()
                .SelectMany(static skill => skill.effects)
                .Select(static effect => effect.dependence)
        );
    }

    static IEnumerable<string> FaultsOf(string rows) => Load(rows).Faults.Select(static found => found.Text);

    static GameData Load(string rows)
    {
        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        var data = Path.Combine(folder, "data");
        Directory.CreateDirectory(Path.Combine(data, "master"));
        File.WriteAllText(Path.Combine(data, "master", "case.rows"), rows);
        var loaded = GameData.Load(data);
        Files.Clear(folder);
        return loaded;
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
        Break(
            "master/board.rows",
            "destination: skill_tree",
            "destination: skil_tree",
            "there is no destination 'skil_tree'; nearest: 'skill_tree'"
        );
        Break(
            "master/enemies.rows",
            "enemy-kettle-dun  (dun, water)",
            "enemy-kettle-dun  (dun, water)  $number: 007",
            "Bestiary.cs has no beast 'enem001_007'; nearest: 'enem001_001'"
        );
        Break("master/quests.rows", "order: 13  title", "order: 14  title", "'quest-free-probation' is 1-14 already; free is order 15");
        Break("stories/adv-tutorial-0.story", "[smile, talk_ready]", "[smil]", "'smil' is neither a face nor a movement");
        Break("text/home.en.txt", "Day {0}", "Day {0", "LOGINCAMPAIGN_RESULT_DESCRIPTION has a stray brace");
        void Rename(string file, string key, string asker)
        {
            var path = Path.Combine(folder, file);
            File.WriteAllText(path, File.ReadAllText(path).Replace($"{key} =", $"{key}Z ="));
            expected.Add($"src/Velto.Game/{asker}(1): error: the text {key} is missing; nearest: '{key}Z'");
        }
        Rename("text/errors.en.txt", "CHECK_OUT_TWITTER", "App/MaintenancePopupView.cs");
        Rename("text/quests.en.txt", "QUEST_SCENE", "Quest/Cells/QuestADVListCell.ui");

        var found = CheckCommand.Faults(GameData.Load(folder)).Select(fault => fault.ToString()).ToList();
        // A row's fault names the line on which the row begins.
        foreach (var fault in expected)
            Assert.Contains(
                found,
                line =>
                    line.EndsWith(fault[fault.IndexOf(": error")..], StringComparison.Ordinal)
                    && line.StartsWith(fault[..fault.IndexOf('(')], StringComparison.Ordinal)
            );
        Files.Clear(folder);
    }
}

/*
 * Plays the enhance, limit break and skill tree screens' work objects against the services and
 * checks that the outcome matches what they reckoned beforehand. FillRacks first gives the player
 * gold and weapons in mixed states, then thirty rounds pick targets through the seeded _luck. In
 * each step the expected values must be taken before Do sends the call, because the work holds the
 * new state afterwards. The weapons are not reset between rounds, so what one step leaves behind
 * is where the next one starts.
 */
using Velto.Server;

namespace Velto.Tests;

/// <summary>The screens of growth reckon by themselves what the services will do. Weapons in all states grow with whatever comes to hand.</summary>
public class GrowthPromiseTests() : VeteranTest("2027-03-10")
{
    /// <summary>
    /// The fixed seed gives the same picks on each run, so a failing round can be repeated. An
    /// added or removed draw shifts the picks that come after it.
    /// </summary>
    readonly Random _luck = new(1);

    static WorkManager Works => ServiceContainer.WorkManager;

    [Fact]
    public void WhatAPreviewPromisesIsWhatGrowingBrings()
    {
        GoHome();
        FillRacks();
        for (var round = 0; round < 30; round++)
        {
            Enhance(Works.WeaponEnhanceWork);
            BreakLimits(Works.WeaponLimitBreakWork);
            Learn(Works.WeaponSkillTreeWork);
        }
    }

    // Two copies of each, and enough of everything.
    void FillRacks()
    {
        Change(
            (player, call) =>
            {
                player.AddPoints(call, "gold", 10_000_000);
                var skills = call.Setting.skill;
                foreach (var row in call.Data.All<WeaponMasterResponseData>().SelectMany(static row => Enumerable.Repeat(row, 2)))
                {
                    var weapon = player.AddWeapon(call, row.weapon_id);
                    weapon.limit_break = _luck.Next(3);
                    // Next(n) gives 0 to n - 1, so adding one keeps the level between 1 and the
                    // highest that this limit break allows. With a highest level of 40 the draw is
                    // 0 to 39 and the level 1 to 40.
                    weapon.level = _luck.Next(Levels.HighestOf(call.Setting, row, weapon.limit_break, 0)) + 1;
                    // Experience has to belong to the drawn level, or the weapon would start in a
                    // state that its level contradicts.
                    weapon.exp = Levels.Row(call.Data, "weapon_needed", weapon.level).exp;
                    weapon.active_skill[0].level = _luck.Next(skills.active_skill_max_level) + 1;
                    // A weapon without a passive skill is passed over by the null-conditional
                    // assignment.
                    weapon.passive_skill?.level = Levels.ByRarity(row.rarity, 1, 2, 3, 4);
                }
            }
        );
        Desktop.BattleStart.LogIn(Player);
    }

    /// <summary>
    /// The list must hold something: for an empty one Next(0) is 0 and the index throws. Callers
    /// that may run dry check the count first.
    /// </summary>
    T Any<T>(IReadOnlyList<T> list) => list[_luck.Next(list.Count)];

    void Do(Action<Action, Action<ErrorData>> call)
    {
        var isDone = false;
        string? fault = null;
        call(() => isDone = true, error => fault = error.ErrorMessage);
        // Waiting for either outcome lets a refused call end the wait too, and the assertion below
        // then shows its message.
        Player.Await(() => isDone || fault is not null, "grow");
        Assert.Null(fault);
    }

    void Enhance(WeaponEnhanceWork work)
    {
        work.Init("");
        work.SetTargetWeapon(Any(work.AllWeaponTargetCandidates).WeaponData.UserWeaponId);
        // One to three weapons are wanted, but the candidates are read again before each pick, as
        // they can run out on the way.
        for (var count = _luck.Next(1, 4); count > 0 && work.MaterialCandidateWeaponList.Count > 0; count--)
            work.AddMaterialWeaponList(Any(work.MaterialCandidateWeaponList).WeaponData.UserWeaponId);
        foreach (var item in work.MaterialCandidateItemList.Take(1).Concat(work.SkillUpMaterialCandidate.Take(1)))
            work.UpdateMaterialItemList(item.ItemId, 1);
        if (work.MaterialItemList.Count + work.MaterialWeaponList.Count == 0)
            return;
        // Level, parameters and skills as the screen promises them, read while the materials are
        // still laid in.
        var expected = work.AddVirtualParamWeaponData;
        var chance = work.AutoSkillUpProbability;
        // Active skills that still have room to rise. The query is deferred: it runs when Order()
        // walks it after the call, over the list taken from expected here.
        var rising = expected
            .ChangeSkillList!.OfType<IUserWeaponSkillData>()
            .Where(static skill => skill.SkillType != SkillType.PASSIVE && skill.Level < skill.MaxLevel)
            .Select(static skill => skill.SkillId);

        Do((done, fail) => work.Execute(done, fail, null));
        var result = work.AnimationData!;
        // A great success goes further than was promised, so there must be a way to go.
        if (result.bigSuccess)
            Assert.True(expected.Level < expected.MaxLevel);
        else
            AssertSame((expected.Level, expected.Param), (result.afterWeaponData!.Level, result.afterWeaponData.Param));
        Assert.Equal(rising.Order(), result.upActiveSkills.Select(static skill => skill.SkillId).Order());
        // Between 0 and 100 either outcome is fair, so the automatic skill is checked only where
        // chance leaves no choice.
        if (chance is 0 or 100)
            Assert.Equal(chance == 100, result.upAutoSkill is not null);
    }

    void BreakLimits(WeaponLimitbreakWork work)
    {
        work.Init("");
        work.SetTargetWeapon(Any(work.AllWeaponTargetCandidates).UserWeaponId);
        foreach (var copy in work.CreateMaterialCandidateWeaponList())
            work.AddMaterialWeaponList(copy.UserWeaponId);
        var expected = work.ExpectedWeaponData!;
        // The price is taken off before the call, so 10,000 gold and a use of 300 must leave 9,700
        // afterwards.
        var left = work.GetCurrentGold() - work.UseGold;

        Do((done, fail) => work.Execute(done, fail, null));
        var after = work.AnimationData!.afterWeaponData!;
        Assert.Equal((expected.LimitBreak, expected.MaxLevel, left), (after.LimitBreak, after.MaxLevel, work.GetCurrentGold()));
    }

    void Learn(WeaponSkillTreeWork work)
    {
        work.Init("");
        work.SetTargetWeapon(Any(work.TargetCandidateWeaponList).UserWeaponId);
        var weapon = work.TargetWeapon!;
        var nodes = work.GetSkillTreeList(weapon.WeaponId, [.. weapon.SkillTreeIds!]);
        var tapped = Any(nodes);
        var way = SkillTreeNodeUtils.GetNodeIdsUntilTarget(tapped, nodes, weapon.SkillTreeIds!);
        // Nothing is sent when no node lies on the way, or when the weapon may not complete that
        // way at its rarity and level.
        if (way.Count == 0 || !SkillTreeNodeUtils.IsCompletable(weapon.Rarity, way, weapon.Level, weapon.SkillTreeIds))
            return;
        var expected = new ParameterData(weapon.Param);
        // The effects of the nodes on the way are added to the weapon's present parameters. OfType
        // drops nodes whose effect is null.
        foreach (
            var effect in nodes
                .Where(node => way.Contains(node.TreeNodeId))
                .Select(static node => node.EffectParam)
                .OfType<IParameterData>()
        )
            expected.AddData(effect);

        Do((done, fail) => work.Execute(tapped.TreeNodeId, done, fail, null));
        // Learning must change the parameters by just these effects and leave the level alone.
        AssertSame((weapon.Level, expected), (work.TargetWeapon!.Level, work.TargetWeapon.Param));
    }

    static void AssertSame((int Level, IParameterData Param) expected, (int Level, IParameterData Param) after) =>
        Assert.Equal((expected.Level, Values(expected.Param)), (after.Level, Values(after.Param)));

    /// <summary>
    /// A tuple compares by value, where two parameter objects might compare by reference. Critical
    /// is a sum of fractions, and rounding to four places keeps 0.30000000000000004 equal to 0.3.
    /// </summary>
    static (int, int, int, int, int, int, double) Values(IParameterData param) =>
        (
            param.Hp,
            param.PhysicalAttack,
            param.PhysicalDefense,
            param.MagicAttack,
            param.MagicDefense,
            param.Speed,
            Math.Round(param.Critical, 4)
        );
}

/*
 * Runs the menu operations of the game client through the Works of the static ServiceContainer
 * against a GameServer that the tests start themselves. A typical test changes the player on the
 * server with Give, which also reloads the client, then calls Init on a Work, notes what it
 * promises, executes it through the session and compares the outcome. Succeed, Fail, Await and
 * Idle turn the callbacks of the Works into results that a test can wait for. Agree closes many
 * tests by comparing the player in the server's store with the client's managers. The order
 * matters: a promise has to be read before Execute, and whatever was fetched before a Give or an
 * Execute has to be fetched again to see the change.
 */
using Velto.Server;

namespace Velto.Tests;

/// <summary>What a player does in the menus, by the Works alone, against the real services.</summary>
public sealed class GrowthTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so the server is there when the session
    /// is built on it.
    /// </summary>
    readonly GameServer _server = SteadyServer.Start(new() { Seed = 3 });
    readonly GameSession _session;

    /// <summary>
    /// It is static so that the static lambdas and static local functions below can reach the
    /// managers without capturing the test. It asks the container at each use and holds nothing
    /// itself.
    /// </summary>
    static WorkManager Works => ServiceContainer.WorkManager;

    /// <summary>
    /// xUnit creates a new instance for each test case, so each row of a theory gets its own server
    /// and a client that has been started up against it. The session must exist before StartUp,
    /// which waits through it.
    /// </summary>
    public GrowthTests()
    {
        _session = new(_server);
        StartUp();
    }

    /// <summary>
    /// The session goes first because it was built on the server.
    /// </summary>
    public void Dispose()
    {
        _session.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// The start-up routine hands its error to done, and null means that it went well, so a failure
    /// shows up in the assertion as the error itself. Besides the constructor, Give calls this too,
    /// to make the client load the player again.
    /// </summary>
    void StartUp() => Assert.Null(_session.Await<ErrorData?>(done => ServiceContainer.Instance.Run(Works.StartUpWork.Init(done, null))));

    /// <summary>Changes the player behind the game's back, and lets the game see it.</summary>
    void Give(Action<Player, Call> gift)
    {
        // The gift touches the server's player only; until the start-up below, the client still
        // shows the old one. Data objects taken from the managers before a Give should therefore
        // be used for their ids, not for their current values.
        BattleStart.Change(_server, gift);
        StartUp();
    }

    /// <summary>
    /// The limit counts the rows looked at, not the people added: if the player already has 4 of
    /// the first 8, only the other 4 join. Those he has already keep their own level.
    /// </summary>
    void Introduce(Player player, Call call, int most, int level)
    {
        foreach (var row in _server.Api.Data.Master.character.data.Take(most))
            if (player.Characters.TrueForAll(each => each.character_id != row.character_id))
                player.AddCharacter(call, row.character_id, level);
    }

    /// <summary>
    /// Compares the server's stored player with what the client's managers say, and finally demands
    /// that the session has logged no line beginning with "Error". It is called after an operation
    /// to show that the client took over all the changes in the answer without a new start-up.
    /// </summary>
    void Agree()
    {
        var player = _server.Api.Between(store => store.Find<Player>(Works.UserProfileDataManager.GetMyUserId())!);
        Assert.Equal(player.Gold, Works.UserPointDataManager.GetCurrentGold());
        Assert.Equal(player.Stones.current, Works.UserStoneDataManager.GetUserStone().Current);
        Assert.Equal(player.Rank, Works.UserPointDataManager.GetCurrentRank());
        var weapons = Works.UserWeaponDataManager.GetAllDataList();
        Assert.Equal(player.Weapons.Count, weapons.Count);
        // Whoever is about to give one away is warned by this alone.
        var carried = player
            .Decks.SelectMany(static deck => deck.characters)
            .SelectMany(static chair => new[] { chair.weapon.attack, chair.weapon.defense, chair.weapon.accessory, chair.weapon.bio })
            .ToHashSet();
        // The carried ids come from the four weapon places of each seat in all decks. The check
        // works both ways: a carried weapon without the flag fails, and so does a flagged weapon
        // that no deck carries.
        Assert.All(weapons, weapon => Assert.Equal(carried.Contains(weapon.UserWeaponId), weapon.IsInstalled));
        // An item unknown to the client counts as 0, so a server row that has run down to 0 agrees
        // with an entry that the client has dropped. The walk goes over the server's items, so
        // something that only the client holds would not be noticed here.
        Assert.All(player.Items, item => Assert.Equal(item.quantity, Works.UserItemDataManager.GetData(item.item_id)?.Quantity ?? 0));
        Assert.Equal(player.Point("stamina").current, Works.QuestWork.GetUserCurrentStamina());
        Assert.DoesNotContain(_session.Lines, line => line.StartsWith("Error"));
    }

    /// <summary>
    /// For operations that take a failure callback but none for success. Success is read from the
    /// work coming to rest, and the error is looked at only after that wait, because the callback
    /// may come while the session is still waiting.
    /// </summary>
    void Idle(Action<Action<ErrorData>> call, BaseWork work)
    {
        ErrorData? error = null;
        call(failure => error = failure);
        Assert.True(Outcome(work));
        Assert.Null(error);
    }

    /// <summary>
    /// WaitForIdle can only be awaited inside a routine, so a small one passes its result on to
    /// done, where the session picks it up. The result is true for work that went well and false
    /// for work that was refused or canceled, which WhatIsRefusedEndsToo relies on.
    /// </summary>
    bool Outcome(BaseWork work)
    {
        return _session.Await<bool>(done => ServiceContainer.Instance.Run(Wait(done)));

        async Routine Wait(Action<bool> done) => done(await work.WaitForIdle());
    }

    /// <summary>
    /// Only the first note suits the sword. Each other row changes one part of its id, fire for
    /// water, spells for blows or sr for r, so that each condition of the match is tested alone.
    /// </summary>
    [Theory]
    [InlineData("item-note-water-blows-r", true)]
    [InlineData("item-note-fire-blows-r", false)]
    [InlineData("item-note-water-spells-r", false)]
    [InlineData("item-note-water-blows-sr", false)]
    public void ANoteRaisesWhatItIsAboutAndIsKeptOtherwise(string note, bool isRaising)
    {
        Give((player, call) => player.AddItem(call, note, 1));
        var sword = Works.UserWeaponDataManager.GetAllDataList().Find(static weapon => weapon.WeaponId == "weapon-sword-harbour-issue")!;
        var enhance = Works.WeaponEnhanceWork;
        enhance.Init(sword.UserWeaponId);
        Assert.Equal(isRaising, enhance.SkillUpMaterialCandidate.Exists(item => item.ItemId == note));
        // The note is put in even when it is no candidate, so that the preview and Execute have to
        // turn it down themselves and do not merely rely on the list that was offered.
        enhance.UpdateMaterialItemList(note, 1);
        Assert.Equal(isRaising, enhance.AddVirtualParamWeaponData.ChangeSkillList is { Count: > 0 });

        // Both callbacks end in the same done, success with null and failure with its error.
        // Succeed would not do here, because three of the four rows are meant to fail.
        var error = _session.Await<ErrorData?>(done => enhance.Execute(() => done(null), done, null));
        Assert.Equal(isRaising, error is null);
        var after = Works.UserWeaponDataManager.GetData(sword.UserWeaponId)!;
        Assert.Equal(isRaising ? 2 : 1, after.ChainSkillList![0].Level);
        // A note that works is used up, and the missing entry then counts as 0. A note that was
        // refused must still be there.
        Assert.Equal(isRaising ? 0 : 1, Works.UserItemDataManager.GetData(note)?.Quantity ?? 0);
    }

    [Fact]
    public void ANoteRaisesAnIdeaToo()
    {
        const string note = "item-note-cheering-r";
        // The idea has to be a buff on oneself to suit the cheering note. It is picked from the
        // master data by these traits, so the test does not depend on a particular skill id.
        var idea = _server
            .Api.Data.All<SkillChargeMasterResponseData>()
            .First(static skill => skill is { category: "buff", attribute: "self" });
        Give(
            (player, call) =>
            {
                player.AddItem(call, note, 1);
                // The idea is written straight into the server's weapon at level 1, so the single
                // note has to bring it to 2.
                player.Weapons.Find(static weapon => weapon.weapon_id == "weapon-sword-harbour-issue")!.skill_flash = new()
                {
                    skill_id = idea.skill_charge_id,
                    level = 1,
                    time = new(),
                };
            }
        );
        var enhance = Works.WeaponEnhanceWork;
        enhance.Init(
            Works
                .UserWeaponDataManager.GetAllDataList()
                .Find(static weapon => weapon.WeaponId == "weapon-sword-harbour-issue")!
                .UserWeaponId
        );
        // Assert.Single does two things: it shows that the note is the only material offered for a
        // skill, and it hands over that entry to be used.
        enhance.UpdateMaterialItemList(Assert.Single(enhance.SkillUpMaterialCandidate).ItemId, 1);
        _session.Succeed((onSuccess, onFail) => enhance.Execute(onSuccess, onFail, null));
        // The animation data is filled by Execute, so it can be read only now. It has to show the
        // raised weapon and name the idea as the one active skill that went up.
        Assert.Equal(2, enhance.AnimationData!.afterWeaponData!.SkillFlash!.Level);
        Assert.Equal(idea.skill_charge_id, Assert.Single(enhance.AnimationData.upActiveSkills!).SkillId);
    }

    [Fact]
    public void ACopyPromisesNothingToASkillThatHasLearntAll()
    {
        const string sword = "weapon-sword-harbour-issue";
        Give(
            (player, call) =>
            {
                var weapon = player.Weapons.Find(static weapon => weapon.weapon_id == sword)!;
                // The first skill is set to the highest level that the server's settings allow,
                // which is what leaves the copy nothing to teach.
                weapon.active_skill[0].level = call.Setting.skill.active_skill_max_level;
                // The idea also serves as a mark: the two swords share a weapon id, and the full
                // one is found below as the only one with a SkillFlash. The copy is added without
                // any.
                weapon.skill_flash = new()
                {
                    skill_id = call.Data.All<SkillChargeMasterResponseData>().First().skill_charge_id,
                    level = 1,
                    time = new(),
                };
                player.AddWeapon(call, sword);
            }
        );
        var swords = Works.UserWeaponDataManager.GetAllDataList().FindAll(static weapon => weapon.WeaponId == sword);
        var full = swords.Single(static weapon => weapon.SkillFlash is not null);
        var enhance = Works.WeaponEnhanceWork;
        enhance.Init(full.UserWeaponId);
        enhance.AddMaterialWeaponList(swords.Single(weapon => weapon != full).UserWeaponId);

        // The description is built from its template and filled like any other, then searched for
        // the sentence in all labels below it. The text is compared whole, so a change of wording
        // has to be made here as well.
        var lines = Template.For<SkillUpActiveDesc>().Create();
        lines.Setup(full, enhance.AddVirtualParamWeaponData, enhance.MaterialItemList);
        Assert.Contains(lines.Object.AllBelow<Label>(), static label => label.Text == "Its skill stays as it is");
    }

    /// <summary>
    /// For each weapon above rarity N the notes must include one that matches its first chain skill
    /// in rarity, attribute and category together. The query collects the ids of the weapons
    /// without such a note, so that a failure names them all at once.
    /// </summary>
    [Fact]
    public void ThereIsANoteForTheFirstSkillOfEveryWeaponWithATree()
    {
        var notes = Works.ItemDataManager.GetAllDataList().Where(static item => item.Type == ItemType.SKILLUP).ToList();
        var lacking =
            from weapon in Works.WeaponDataManager.GetAllDataList()
            where weapon.Rarity != Rarity.N
            let skill = Works.UserWeaponDataManager.GetInitialUserWeaponData(weapon)!.ChainSkillList![0]
            where
                !notes.Exists(note =>
                    note.Rarity == weapon.Rarity && note.Attribute == skill.Attribute && note.SkillUpCategory == skill.Category
                )
            select weapon.WeaponId;
        Assert.Empty(lacking);
    }

    /// <summary>What the screen promises before the copies are gone is what comes.</summary>
    [Fact]
    public void ACopyCountsOnceWhateverLimitsItHasBroken()
    {
        // The first SSR weapon in the master data stands for all. Three copies are enough for two
        // limit breaks in a row.
        var weapon = _server.Api.Data.Master.weapon.data.First(static row => row.rarity == "SSR").weapon_id;
        Give(
            (player, call) =>
            {
                player.Point("gold").current = 1_000_000;
                for (var i = 0; i < 3; i++)
                    player.AddWeapon(call, weapon);
            }
        );
        var copies = Works.UserWeaponDataManager.GetAllDataList().FindAll(each => each.WeaponId == weapon);

        // The order is the point. The first copy goes into the second, which then has one limit
        // broken, and this one goes into the third. The third must end with 1 broken limit, not
        // with 2.
        Break(copies[1], copies[0]);
        Break(copies[2], copies[1]);

        void Break(UserWeaponData target, UserWeaponData copy)
        {
            var work = Works.WeaponLimitBreakWork;
            work.Init(target.UserWeaponId);
            work.AddMaterialWeaponList(copy.UserWeaponId);
            // The promise is taken before Execute, because afterwards the copy is gone and the
            // expectation can no longer be compared with what came.
            var promised = work.ExpectedWeaponData!;
            _session.Succeed((onSuccess, onFail) => work.Execute(onSuccess, onFail, null));
            var grown = Works.UserWeaponDataManager.GetData(target.UserWeaponId)!;
            Assert.Equal((1, promised.MaxLevel), (grown.LimitBreak, grown.MaxLevel));
        }
    }

    /// <summary>
    /// The same carried weapon is used up in one of two ways, as a copy for a limit break or as
    /// material for an enhancement. Either way the warning must come first, and afterwards the
    /// weapon and its place in the party must be gone.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsUsedUpLeavesItsParty(bool isCopy)
    {
        // A function rather than a value, so that each call reads the deck as the client holds it
        // at that moment: the carried id at first, and an empty string at the end.
        static string Carried() => ServiceContainer.VeltoUserDataManager.UserData.userGetDeck!.list![0].characters[0].weapon.attack;
        var carried = Works.UserWeaponDataManager.GetData(Carried())!;
        Give(
            (player, call) =>
            {
                player.Point("gold").current = 1_000_000;
                player.AddWeapon(call, carried.WeaponId);
            }
        );
        // FindLast expects the newly added copy to come after the carried one in the client's
        // list. The next line stops the test if it took the carried weapon itself.
        var spare = Works.UserWeaponDataManager.GetAllDataList().FindLast(each => each.WeaponId == carried.WeaponId)!.UserWeaponId;
        Assert.NotEqual(spare, carried.UserWeaponId);

        if (isCopy)
        {
            var limit = Works.WeaponLimitBreakWork;
            limit.Init(spare);
            limit.AddMaterialWeaponList(carried.UserWeaponId);
            // The limit break must give this warning and no other. The enhancement below may have
            // more to say, so there it is enough that the warning is among them.
            Assert.Equal([Warning.MATERIAL_CONTAINS_INSTALLED], limit.WarningList!);
            _session.Succeed((onSuccess, onFail) => limit.Execute(onSuccess, onFail, null));
        }
        else
        {
            var enhance = Works.WeaponEnhanceWork;
            enhance.Init(spare);
            enhance.AddMaterialWeaponList(carried.UserWeaponId);
            Assert.Contains(Warning.MATERIAL_CONTAINS_INSTALLED, enhance.WarningList!);
            _session.Succeed((onSuccess, onFail) => enhance.Execute(onSuccess, onFail, null));
        }
        Assert.Null(Works.UserWeaponDataManager.GetData(carried.UserWeaponId));
        Assert.Equal("", Carried());
    }

    /// <summary>
    /// Learns a skill from the tree, raises it to 4 on the server, resets the tree and learns it
    /// again. Level 4 rather than 1 at the end shows that the level outlived the reset.
    /// </summary>
    [Fact]
    public void ASkillThatIsLearntAgainIsAsGoodAsItWas()
    {
        var row = _server.Api.Data.Master.weapon.data.First(static row => row.rarity == "SR");
        // The node has to teach a skill, and a different one from the weapon's default, since the
        // default would still be on the weapon after a reset and the check for its absence would
        // fail.
        var node = row.skill_tree.First(node => node.tree_effect.skill_id is { } taught && taught != row.default_skill);
        var skill = node.tree_effect.skill_id;
        Give(
            (player, call) =>
            {
                player.Point("gold").current = 1_000_000;
                player.AddWeapon(call, row.weapon_id, level: 60);
            }
        );
        var id = Works.UserWeaponDataManager.GetAllDataList().Find(weapon => weapon.WeaponId == row.weapon_id)!.UserWeaponId;
        var tree = Works.WeaponSkillTreeWork;
        tree.Init(id);
        Learn();
        Give((player, _) => Array.Find(player.Weapon(id).active_skill, each => each.skill_id == skill)!.level = 4);
        // The reset reports only failure, so its success is read from the work coming to rest. The
        // tree work is not initialised again after the Give or the reset, so its TargetWeapon has
        // to follow both by itself.
        Idle(onFail => tree.ExecuteReset(onFail, null), tree);
        Assert.DoesNotContain(tree.TargetWeapon!.UserWeaponSkillList, each => each.SkillId == skill);
        Learn();
        Assert.Equal(4, tree.TargetWeapon!.UserWeaponSkillList.Find(each => each.SkillId == skill)!.Level);

        void Learn() => _session.Succeed((onSuccess, onFail) => tree.Execute(node.tree_node_id, onSuccess, onFail, null));
    }

    /// <summary>
    /// Sells first the accessory and then the attack weapon of the first member, and checks which
    /// skills fill the four places of his chain each time. A bow and a sword are tried, because
    /// what is left over depends on the weapon.
    /// </summary>
    [Theory, InlineData("bow"), InlineData("sword")]
    public void WhatGoesLeavesThePlainBlowOfTheWeaponThatIsLeft(string category)
    {
        // Chain reads the first deck of the list, while the gift and Sell work on the current one.
        // The test holds only as long as these are the same deck.
        static string[] Chain() =>
            [
                .. ServiceContainer
                    .VeltoUserDataManager.UserData.userGetDeck!.list![0]
                    .characters[0]
                    .chain_set.Select(static place => place.skill_id),
            ];
        Give(
            (player, call) =>
            {
                string Of(Func<WeaponMasterResponseData, bool> wanted) => _server.Api.Data.Master.weapon.data.First(wanted).weapon_id;
                var weapon = player.AddWeapon(call, Of(row => row.category == category));
                var worn = player.AddWeapon(call, Of(static row => row.position == "accessory"));
                // The seat is built anew with just the attack weapon and the accessory, so each of
                // the two sales takes away something known. MarkInstalled comes after it, so that
                // the flags follow the new seat.
                player.CurrentDeck.characters[0] = player.Chair(call, player.CurrentDeck.characters[0].character_id, weapon, worn);
                player.MarkInstalled();
            }
        );
        var before = Chain();
        Sell(WeaponPosition.ACCESSORY);
        // Places 0 and 2 keep their skills, and places 1 and 3 end with the skill of place 2. A
        // chain of A, B, C, D thus becomes A, C, C, C.
        Assert.Equal([before[0], before[2], before[2], before[2]], Chain());
        Sell(WeaponPosition.ATTACK);
        // With the attack weapon gone as well, the whole chain falls back to the default physical
        // skill.
        Assert.All(Chain(), static skill => Assert.Equal(VeltoCommonSetting.skill.DEFAULT_PHYSICAL_SKILL_ID, skill));

        void Sell(WeaponPosition position)
        {
            var sell = Works.WeaponSellWork;
            sell.Init();
            // The carried weapon is read from the current deck at each sale, so the second sale
            // sees the deck that the first one left. The position must still be filled.
            var carried = Works.UserDeckDataManager.GetCurrentDeckData()!.CharacterList[0].Weapon![position]!;
            sell.SetSellWeaponList(carried.UserWeaponId);
            Assert.Contains(Warning.SELL_CONTAINS_INSTALLED, sell.WarningList!);
            _session.Succeed((onSuccess, onFail) => sell.Execute(onSuccess, onFail, null));
        }
    }

    /// <summary>Does something in the menus that must cost exactly this; less than nothing is what it brings.</summary>
    void Pay(int gold, IEnumerable<(string ItemId, int Quantity)> things, Action<Action, Action<ErrorData>> deed)
    {
        // What must be left is worked out before the deed. With 1000 gold, a cost of 300 must
        // leave 700, and a cost of -300 must leave 1300.
        var goldLeft = Works.UserPointDataManager.GetCurrentGold() - gold;
        // ToList makes the counting happen now; a lazy query would count after the deed and
        // compare the result with itself. Each item should appear once in the list: 1 and 2 of the
        // same item out of 10 would expect 9 and 8, but find 7.
        var thingsLeft = things.Select(static thing => (thing.ItemId, CountOf(thing.ItemId) - thing.Quantity)).ToList();
        _session.Succeed(deed);
        Assert.Equal(goldLeft, Works.UserPointDataManager.GetCurrentGold());
        Assert.Equal(thingsLeft, thingsLeft.Select(static thing => (thing.ItemId, CountOf(thing.ItemId))));
        Agree();

        static int CountOf(string itemId) => Works.UserItemDataManager.GetData(itemId)?.Quantity ?? 0;
    }

    /// <summary>
    /// The query is lazy, but Pay goes through it before the deed, so the quantities are those
    /// shown before the materials are spent.
    /// </summary>
    static IEnumerable<(string, int)> Needed(List<IUserItemData> items) => items.Select(static item => (item.ItemId, item.UseQuantity));

    /// <summary>What a screen says before the player agrees is what he pays and what comes of it, on each step from the first day to the last.</summary>
    [Theory, InlineData("N"), InlineData("R"), InlineData("SR"), InlineData("SSR")]
    public void AWeaponGrowsAndGoesAsItsScreensSay(string rarity)
    {
        // Takes one weapon of the rarity through its whole life: limit breaks, levels, evolution
        // and tree if it has them, and at last its dissolution. Each stage needs the one before,
        // so the stages cannot be reordered freely.
        var row = _server.Api.Data.Master.weapon.data.First(row => row.rarity == rarity);
        Give(
            (player, call) =>
            {
                player.Point("gold").current = 1_000_000;
                // Six copies are shared out by index: 0 is the weapon that grows, those from 1 up
                // to the highest limit break are fed to it, and 5 is sold. The highest limit break
                // must therefore stay below 5.
                for (var i = 0; i < 6; i++)
                    player.AddWeapon(call, row.weapon_id);
                foreach (var item in _server.Api.Data.Master.item.data)
                    player.AddItem(call, item.item_id, 500);
            }
        );
        // Weapons already carried are left out, so that none of the copies used here comes out of
        // a party. Ids are kept instead of objects, and Now fetches the weapon afresh each time.
        var copies = Works
            .UserWeaponDataManager.GetAllDataList()
            .FindAll(each => each.WeaponId == row.weapon_id && !each.IsInstalled)
            .ConvertAll(each => each.UserWeaponId);
        var target = copies[0];
        UserWeaponData Now() => Works.UserWeaponDataManager.GetData(target)!;

        var limit = Works.WeaponLimitBreakWork;
        for (var step = 1; step <= VeltoCommonSetting.weapon.MAX_LIMIT_BREAK; step++)
        {
            // Init comes anew for each step, because the expectation must start from the weapon as
            // the last step left it.
            limit.Init(target);
            limit.AddMaterialWeaponList(copies[step]);
            var promised = limit.ExpectedWeaponData!;
            Pay(limit.UseGold, [], (onSuccess, onFail) => limit.Execute(onSuccess, onFail, null));
            Assert.Equal((step, promised.MaxLevel), (Now().LimitBreak, Now().MaxLevel));
        }

        var enhance = Works.WeaponEnhanceWork;
        // The loop ends when the level limit is reached, and after 20 rounds at the latest, so a
        // weapon that stops growing cannot keep the test running.
        for (var time = 0; time < 20 && Now().Level < Now().MaxLevel; time++)
        {
            enhance.Init(target);
            var food = enhance.MaterialCandidateItemList.MaxBy(static item => item.Exp)!;
            // Each round feeds a little over a tenth of the experience needed in all. With a total
            // of 10000 and food worth 300, 10000 / 10 / 300 gives 3 in whole numbers, and with the
            // 1 added it takes 4 pieces, or 1200. The 1 also keeps the amount from being 0 when a
            // single piece is worth more than a tenth.
            enhance.UpdateMaterialItemList(food.ItemId, 1 + enhance.AddVirtualParamWeaponData.MaxTotalExp / 10 / food.Exp);
            var promised = enhance.AddVirtualParamWeaponData;
            Pay(0, Needed(enhance.MaterialItemList), (onSuccess, onFail) => enhance.Execute(onSuccess, onFail, null));
            // One time in eight the polish goes further than it should.
            var least = Math.Min(promised.TotalExp, promised.MaxTotalExp);
            // The promise may run past the limit, while the weapon stops there: 10300 promised
            // with a limit of 10000 gives 10000 as the least. After a big success only a range can
            // be checked; otherwise experience, level and power must match exactly.
            if (enhance.AnimationData!.bigSuccess)
                Assert.InRange(Now().TotalExp, least, promised.MaxTotalExp);
            else
                Assert.Equal((least, promised.Level, promised.TotalPower), (Now().TotalExp, Now().Level, Now().TotalPower));
        }
        // Without this, a weapon that used up its 20 rounds below the limit would go unnoticed.
        Assert.Equal(Now().MaxLevel, Now().Level);

        // Not each weapon can evolve, and the tree is tried only on one that has. The power is
        // noted before the payment, since the expectation belongs to the weapon as it was.
        if (row.evolution is not null)
        {
            var evolution = Works.WeaponEvolutionWork;
            evolution.Init(target);
            var power = evolution.ExpectedWeaponData!.TotalPower;
            Pay(
                evolution.RequiredGold,
                Needed(evolution.MaterialItemList),
                (onSuccess, onFail) => evolution.Execute(onSuccess, onFail, null)
            );
            Assert.Equal((1, power), (Now().Evolution, Now().TotalPower));
            Assert.DoesNotContain(evolution.AllWeaponTargetCandidates, each => each.UserWeaponId == target);

            var tree = Works.WeaponSkillTreeWork;
            tree.Init(target);
            // The first node must cost neither gold nor items, so Pay is given nothing to expect.
            Pay(0, [], (onSuccess, onFail) => tree.Execute(1, onSuccess, onFail, null));
            Assert.Contains(1, tree.TargetWeapon!.SkillTreeIds!);
        }

        var sell = Works.WeaponSellWork;
        sell.Init();
        sell.SetSellWeaponList(copies[5]);
        // The warning must appear for SR and SSR and stay away for N and R, so each row checks one
        // side of the border.
        Assert.Equal(rarity is "SR" or "SSR", sell.WarningList!.Contains(Warning.SELL_CONTAINS_OVER_SR));
        Pay(-sell.VirtualSellingPrice, [], (onSuccess, onFail) => sell.Execute(onSuccess, onFail, null));

        var dissolve = Works.WeaponDissolveWork;
        // The gold and the rewards are read while the weapon still exists, and both are negated
        // because they come in. This has to be the last step: afterwards Now would find nothing.
        Pay(
            -dissolve.GetSellPriceTotal([Now()]),
            dissolve.GetRewardForSelectWeapons([Now()]).Select(static reward => (reward.Item!.ItemId, -reward.Quantity)),
            (onSuccess, onFail) => dissolve.ExecuteDissolveContents([target], onSuccess, onFail, null)
        );
    }

    [Fact]
    public void APersonsLimitsCostAndOpenWhatTheScreenSays()
    {
        // One person for each rarity, the first found, is enough. The check for 3 below fails if
        // the master data gains or loses a rarity, so that the coverage does not change silently.
        var people = _server
            .Api.Data.Master.character.data.DistinctBy(static row => row.rarity)
            .Select(static row => row.character_id)
            .ToList();
        Give(
            (player, call) =>
            {
                player.Point("gold").current = 1_000_000;
                foreach (var item in _server.Api.Data.Master.item.data)
                    player.AddItem(call, item.item_id, 900);
                foreach (var id in people)
                    player.AddCharacter(call, id);
            }
        );
        Assert.Equal(3, people.Count);
        var work = Works.CharacterLimitBreakWork;
        foreach (var id in people)
            for (var step = 1; step <= VeltoCommonSetting.character.MAX_LIMIT_BREAK; step++)
            {
                // Init comes anew for each step so that price, materials and the expected highest
                // level belong to the next limit. All of them are read before Pay carries out the
                // deed.
                work.Init(id);
                var highest = work.ExpectedCharaData!.ExpectedMaxLevel;
                Pay(
                    work.UseGold,
                    work.MaterialItemList.Select(static item => (item.Data.ItemId, item.UseQuantity)),
                    (onSuccess, onFail) => work.Execute(onSuccess, onFail, null)
                );
                var person = Works.UserCharacterDataManager.GetData(id)!;
                Assert.Equal((step, highest), (person.LimitBreak, person.MaxLevel));
            }
    }

    [Fact]
    public void AnAutomaticSkillRisesForSureWhenTheScreenSaysSo()
    {
        var row = _server.Api.Data.Master.weapon.data.First(static row => row is { rarity: "SSR", passive_skill: not null });
        Give(
            (player, call) =>
            {
                // One copy is the target and 24 are left to feed it through nine rises, so a rise
                // may take fewer than three on average. If more were needed, the queue would run
                // empty and Dequeue would throw.
                for (var i = 0; i < 25; i++)
                    player.AddWeapon(call, row.weapon_id);
            }
        );
        var copies = new Queue<string>(
            Works
                .UserWeaponDataManager.GetAllDataList()
                .Where(each => each.WeaponId == row.weapon_id)
                .Select(static each => each.UserWeaponId)
        );
        var target = copies.Dequeue();
        var enhance = Works.WeaponEnhanceWork;
        // Level runs from 1 to 9, and each round must lift the skill by exactly one, so it ends at
        // 10.
        for (var level = 1; level < 10; level++)
        {
            enhance.Init(target);
            // Copies are added until the screen shows 100 percent. Only then is the rise certain
            // and can be demanded without regard to chance; each copy leaves the queue, so none is
            // used twice.
            while (enhance.AutoSkillUpProbability < 100)
                enhance.AddMaterialWeaponList(copies.Dequeue());
            _session.Succeed((onSuccess, onFail) => enhance.Execute(onSuccess, onFail, null));
            Assert.Equal(level + 1, Works.UserWeaponDataManager.GetData(target)!.PassiveSkill!.Level);
        }
    }

    [Fact]
    public void TheBestDeckIsBuiltAndSaved()
    {
        Give(
            (player, call) =>
            {
                // People at level 1 and one of each weapon give the recommendation a wide choice,
                // so that it has to find something stronger than the starting party.
                Introduce(player, call, 30, level: 1);
                foreach (var row in _server.Api.Data.Master.weapon.data)
                    player.AddWeapon(call, row.weapon_id);
            }
        );
        var edit = Works.DeckEditWork;
        edit.Init(-1);
        var before = edit.CurrentDeck!.TotalPower;
        TakeBestSet();
        Assert.True(edit.CurrentDeck!.TotalPower > before);
        // Counts character groups and not ids, so two versions of the same character in one party
        // would make the number too small.
        Assert.Equal(
            VeltoCommonSetting.deck.DECK_CHARACTER_MAX_COUNT,
            edit.CurrentDeck.CharacterList.Select(each => each.CharacterGroupId).Distinct().Count()
        );
        // Carried is worked out anew at each call from the deck as it is then. If the number of
        // weapons equals the number of distinct ids, nobody shares a weapon with another.
        IEnumerable<string> Carried() =>
            edit.CurrentDeck!.CharacterList.SelectMany(each => each.AllWeapons!).Select(each => each.UserWeaponId);
        Assert.Equal(Carried().Count(), Carried().Distinct().Count());
        Agree();

        Assert.NotNull(edit.ChangeCurrentEditCharacter(1));
        // Once seat 1 is chosen for editing, a weapon in the list that counts as installed must
        // belong to the person in that seat. Assert.Same asks for the very object in the deck, not
        // for an equal one.
        Assert.All(
            edit.SortWeaponList(null).Where(cell => cell.IsInstalled),
            cell => Assert.Same(edit.CurrentDeck.CharacterList[1], cell.InstallCharacter)
        );

        // Whoever is equipped alone takes nothing from the others.
        _session.Succeed(
            (onSuccess, onFail) => edit.ExecuteWeaponRecommend(DeckImportantPoint.TOTAL_RATING, Attribute.ALL, onSuccess, onFail, null)
        );
        Assert.Equal(Carried().Count(), Carried().Distinct().Count());

        // Who is to stay keeps the chair that he has been given, saved or not, beside an empty one too, and leads on.
        edit.CurrentDeck.UninstallCharacter(1, true);
        // Neither the emptied seat nor the new leader is saved before the recommendation runs, so
        // it has to start from the deck being edited and not from the stored one.
        edit.ChangeLeader(2);
        string[] Seated() =>
            [.. edit.CurrentDeck!.CharacterList.Select(static each => each.CharacterId), edit.CurrentDeck.LeaderCharacterId];
        var seated = Seated();
        // With true as the third argument the people stay and only their equipment may change;
        // TakeBestSet passes false and lets the people change too.
        _session.Succeed(
            (onSuccess, onFail) =>
                Assert.True(edit.ExecuteDeckRecommend(DeckImportantPoint.HP, Attribute.ALL, true, onSuccess, onFail, null))
        );
        // Seated lists the four seats followed by the leader at index 4. Seat 1 must still be
        // empty and the leader must still be the person in seat 2; the next line compares the
        // rest.
        Assert.Equal(("", seated[2]), (seated[1], seated[4]));
        Assert.Equal(seated, Seated());
    }

    [Fact]
    public void TheBestSetNeverMakesThePartyWeaker()
    {
        // Thirty rounds each add one random weapon and ask for the best set again. The power may
        // stay or rise from round to round but never fall, whatever the new weapon is.
        Give((player, call) => Introduce(player, call, 8, level: 10));
        var edit = Works.DeckEditWork;
        var weapons = _server.Api.Data.Master.weapon.data;
        // The seed is fixed, so the rounds draw the same weapons and levels each run and a failure
        // can be repeated.
        var random = new Random(5);
        var power = 0;
        for (var round = 0; round < 30; round++)
        {
            Give(
                (player, call) =>
                {
                    player.AddWeapon(call, weapons[random.Next(weapons.Length)].weapon_id, random.Next(1, 20));
                    // Reversing the chains on the server puts the skills in an order that the best
                    // set has to put right, even where nobody gets a new weapon.
                    foreach (var chair in player.CurrentDeck.characters)
                        Array.Reverse(chair.chain_set);
                }
            );
            edit.Init(-1);
            TakeBestSet();
            // The lower bound is the power of the last round, and the 0 at the start lets the
            // first round pass.
            Assert.InRange(edit.CurrentDeck!.TotalPower, power, int.MaxValue);
            power = edit.CurrentDeck.TotalPower;
            // Who keeps his weapons still gets the best of their skills.
            foreach (var member in edit.CurrentDeck.CharacterList)
                Assert.Equal(Skills(Works.DeckCommonWork.GetRecommendChainSet(member, Attribute.ALL)), Skills(member.ChainSet));
        }

        // Skills are compared by id and in order, so the right skills in the wrong places of the
        // chain fail too.
        static IEnumerable<string> Skills(IEnumerable<IUserDeckActiveSkillSetData> set) => set.Select(static each => each.Skill!.SkillId);
    }

    // Fenn is a little stronger than Mika, and of another attribute. Whoever comes, a second press changes nothing.
    [Theory]
    [InlineData(10, false)]
    [InlineData(20, true)]
    public void TheBestSetSendsNobodyAwayForALittle(int levelOfTheNewcomer, bool joins)
    {
        // Four people of level 10 hold the seats, and Fenn waits outside. At level 10 his
        // advantage is too small to send anyone away; at 20 it is large enough.
        string[] party = ["character-aria", "character-rolf", "character-garrik", "character-mika"];
        var weapons = _server.Api.Data.Master.weapon.data;
        var random = new Random(0);
        Give(
            (player, call) =>
            {
                // People and weapons are cleared so that only those named here can be chosen. Each
                // person is added before his seat is made, and the seats start without weapons, so
                // that no deck holds on to what was cleared.
                player.Characters.Clear();
                foreach (var (seat, id) in party.Index())
                {
                    player.AddCharacter(call, id, level: 10);
                    player.CurrentDeck.characters[seat] = player.Chair(call, id);
                }
                player.AddCharacter(call, "character-fenn", levelOfTheNewcomer);
                player.Weapons.Clear();
                for (var drawn = 0; drawn < 12; drawn++)
                    player.AddWeapon(call, weapons[random.Next(weapons.Length)].weapon_id, 1);
            }
        );
        Works.DeckEditWork.Init(-1);
        var taken = TakeBestSet();
        // The list mixes the ids of people and weapons, so looking for Fenn's id in it tells
        // whether he has a seat.
        Assert.Equal(joins, taken.Contains("character-fenn"));
        // The second press must give the same people, in the same seats, with the same weapons in
        // the same order; a mere exchange between two seats would fail.
        Assert.Equal(taken, TakeBestSet());
    }

    /// <returns>Who sits there, each with his weapons.</returns>
    List<string> TakeBestSet()
    {
        // The caller must have initialised DeckEditWork, since this works on its current deck. The
        // assertion inside the deed makes sure that the recommendation was really begun.
        var edit = Works.DeckEditWork;
        _session.Succeed(
            (onSuccess, onFail) =>
                Assert.True(edit.ExecuteDeckRecommend(DeckImportantPoint.TOTAL_RATING, Attribute.ALL, false, onSuccess, onFail, null))
        );
        // Each person's id is followed by those of his weapons, seat by seat: Aria with w1 and w2
        // and Rolf with w3 give Aria, w1, w2, Rolf, w3.
        return
        [
            .. edit.CurrentDeck!.CharacterList.SelectMany(static member =>
                member.AllWeapons!.Select(static weapon => weapon.UserWeaponId).Prepend(member.CharacterId)
            ),
        ];
    }

    [Fact]
    public void WhatIsDrawnGivenAndEarnedArrives()
    {
        // The gacha work has to be initialised before its sets can be asked for. Then the first
        // offer that can be paid for now is drawn.
        Idle(onFail => Works.GachaWork.Init(onFail, null), Works.GachaWork);
        var gacha = Works
            .GachaTopWork.GetGachaSetDisplayDataList()
            .SelectMany(set => Works.GachaWork.GetGachaDisplayDataList(set.GachaSet)!)
            .First(each => each.IsConsumable);
        var weapons = Works.UserWeaponDataManager.GetAllDataList().Count;
        var stones = Works.UserStoneDataManager.GetUserStone().Current;
        Idle(onFail => Works.GachaWork.ExecuteDrawGacha(gacha, onFail, null), Works.GachaWork);
        Assert.NotEmpty(Works.GachaWork.GetGachaResult()!.Rewards);
        // What a draw brings is left to chance, so it is enough that either the number of weapons
        // has grown or the stones have changed. The exact amounts are left to Agree.
        Assert.True(
            Works.UserWeaponDataManager.GetAllDataList().Count > weapons || Works.UserStoneDataManager.GetUserStone().Current != stones
        );
        Agree();

        _session.Succeed((onSuccess, onFail) => Works.PresentWork.Init(onSuccess, onFail, null));
        // Presents with and without a time limit are put together, so that it does not matter in
        // which of the two tabs the first one lies. Once opened, it must turn up in the history.
        var present = Works
            .PresentWork.GetLastLoadedPresentListData(PresentTab.NONE)
            .Concat(Works.PresentWork.GetLastLoadedPresentListData(PresentTab.TERM))
            .First();
        _session.Succeed((onSuccess, onFail) => Works.PresentWork.ExecuteOpenPresent(present.PresentId, onSuccess, onFail, null));
        Assert.Contains(Works.PresentWork.GetLastLoadedPresentListData(PresentTab.HISTORY), each => each.PresentId == present.PresentId);
        Agree();

        _session.Succeed((onSuccess, onFail) => Works.TrophyWork.Init(onSuccess, onFail, null));
        Assert.NotEmpty(Works.TrophyWork.NormalTrophyCellList!);
        // Normal and daily trophies are searched together for the first one with a reward to
        // collect. First throws if a new player has none.
        var done = Works
            .TrophyWork.NormalTrophyCellList!.Concat(Works.TrophyWork.DailyTrophyCellList!)
            .First(cell => cell.HasOpenableReward);
        _session.Succeed((onSuccess, onFail) => Works.TrophyWork.ExecuteOpenTrophy(done.TrophyData, onSuccess, onFail, null));
        Assert.NotEmpty(Works.TrophyWork.OpenResult!.Rewards);
        Agree();
    }

    [Fact]
    public void TheHomeScreenHasAllItShows()
    {
        _session.Succeed((onSuccess, onFail) => Works.HomeWork.ExecuteGetUserGuild(onSuccess, onFail, null));
        Works.HomeWork.Init(false);
        Assert.NotEmpty(Works.HomeWork.CharacterDataList);
        Assert.True(Works.HomeWork.IsTodayFirstAccess);
        _session.Succeed((onSuccess, onFail) => Works.HomeWork.ExecuteLogincampaignGet(onSuccess, onFail, null));
        Assert.NotEmpty(Works.HomeWork.LogincampaignDataList!);
        _session.Succeed((onSuccess, onFail) => Works.HomeWork.ExecuteNotificationGet(onSuccess, onFail, null));
        Assert.NotNull(Works.HomeWork.NotificationData);
        // Saving the history alone must not count as having greeted the player, so the next Init
        // still calls it the first access of the day.
        Works.HomeWork.SaveUserHistoryData();
        Works.HomeWork.Init(false);
        Assert.True(Works.HomeWork.IsTodayFirstAccess);
        // While he reads, the next day begins: its gifts are still to come.
        DateUtils.UpdateDiffUnixTime(DateUtils.Now() + 86_400_000);
        // The clock has moved on by 86,400,000 milliseconds, which is one day, since the last
        // Init. This SaveGreeted must count only for the day of that Init, so the new day still
        // opens with a first access. Only the second call, after an Init on the new day, ends it.
        Works.HomeWork.SaveGreeted();
        Works.HomeWork.Init(false);
        Assert.True(Works.HomeWork.IsTodayFirstAccess);
        Works.HomeWork.SaveGreeted();
        Works.HomeWork.Init(false);
        Assert.False(Works.HomeWork.IsTodayFirstAccess);

        Works.BannerWork.Init();
        _session.Succeed((onSuccess, onFail) => Works.BannerWork.ExecuteList(onSuccess, OutGameContentsType.Home, onFail, null));
        Assert.NotEmpty(Works.BannerWork.BannerDataList);
        Works.ModuleLockWork.Init();
        Works.MapWork.Init();
        // Each step takes its input from the one before: the world is asked for without an id, its
        // first region gives the next id, and that region must have cities.
        var map = Works.MapWork.GetMapDisplayData(false);
        Assert.NotEmpty(map.worldSelectDisplayData.ConditionSatisfiedWorldSelectWorlds);
        var world = Works.MapWork.GetMapWorldDisplayData(null)!;
        Assert.NotEmpty(Works.MapWork.GetMapRegionDisplayData(world.WorldRegions[0].RegionData.MapRegionId)!.RegionCities);
        Agree();
    }

    [Fact]
    public void DecksAreChosenAndOrderedAtAGlance()
    {
        Give(
            (player, call) =>
            {
                foreach (var row in _server.Api.Data.Master.character.data)
                    player.AddCharacter(call, row.character_id);
            }
        );
        var work = Works.DeckWork;
        work.Init();
        // The seats are filled and saved first, so that Members gives a known order and the commit
        // that follows has nothing to save.
        Fill();
        var members = Members();
        Assert.False(work.ExecuteCommit(null, null)); // nothing has changed

        work.ChangeMemberPosition(DeckCharacterPositon.FIRST, DeckCharacterPositon.THIRD);
        // The lead goes with the person and not with the seat: after the first and third seats are
        // exchanged, the leader sits in slot 2. The commit then has to store the order 2, 1, 0, 3.
        Assert.Equal(2, work.LeaderSlot);
        Idle(onFail => Assert.True(work.ExecuteCommit(onFail, null)), work);
        Assert.Equal([members[2], members[1], members[0], members[3]], Members());

        work.ChangeNextDeck(1);
        Fill();
        // Choosing a deck and saving that choice are two steps. The index in the user data has to
        // follow only through ExecuteChangeDeckCommit.
        work.ChangeNextDeck(1);
        Idle(onFail => work.ExecuteChangeDeckCommit(onFail, null), work);
        Assert.Equal(1, Works.UserDeckDataManager.CurrentDeckIndex);

        // Another deck and another leader at once are saved together.
        work.ChangeNextDeck(0);
        work.ChangeLeader(1);
        Idle(onFail => Assert.True(work.ExecuteCommit(onFail, null)), work);
        // Seat 1 was untouched by the exchange, so its person is still members[1], and he must now
        // lead deck 0.
        Assert.Equal(members[1], Works.UserDeckDataManager.GetDataByIndex(0)!.LeaderCharacterId);

        // The change to slot 3 is dropped before it is saved, so the lead must return to slot 1,
        // which was saved last.
        work.ChangeLeader(3);
        work.ExecuteCancel();
        Assert.Equal(1, work.LeaderSlot);
        // This recommendation may change only the equipment. Seat 0 must still hold members[2],
        // who came there by the exchange, and the lead must stay in slot 1.
        Idle(onFail => Assert.True(work.ExecuteDeckRecommendNotChangeCharacter(DeckImportantPoint.HP, Attribute.ALL, onFail, null)), work);
        Assert.Equal((1, members[2]), (work.LeaderSlot, Members()[0]));
        // The full recommendation may seat people anew and puts members[0] back in front, while
        // the chosen leader remains members[1].
        Fill();
        Assert.Equal((members[0], members[1]), (Members()[0], Works.UserDeckDataManager.GetDataByIndex(0)!.LeaderCharacterId));
        Agree();

        void Fill() =>
            _session.Succeed(
                (onSuccess, onFail) => work.ExecuteDeckRecommend(DeckImportantPoint.HP, Attribute.ALL, onSuccess, onFail, null)
            );

        static string[] Members() =>
            [.. Works.UserDeckDataManager.GetDataByIndex(0)!.CharacterList.Select(static member => member.CharacterId)];
    }

    [Fact]
    public void ThingsAreExchangedUsedAndSold()
    {
        Give(
            (player, call) =>
            {
                player.Point("gold").current = 1_000_000;
                foreach (var item in _server.Api.Data.Master.item.data)
                    player.AddItem(call, item.item_id, 500);
                player.Point("stamina").current = call.Setting.user.max_stamina - 15; // the second drink runs over
            }
        );
        var exchange = Works.ExchangeListWork;
        exchange.Init();
        var offer = exchange.NormalExchangeList.First(cell => cell.IsExchangeable).ExchangeData;
        _session.Succeed((onSuccess, onFail) => exchange.ExecuteExchange(offer, 1, onSuccess, onFail, null));
        Assert.Equal(1, Works.UserExchangeDataManager.GetData(offer.ExchangeId)!.UserExchangeCount!.Total);
        Agree();

        Idle(onFail => Works.ItemWork.Init(onFail, null), Works.ItemWork);
        // ToList takes the whole list of food before the first piece is used, because each use
        // changes the items that the work offers.
        foreach (
            var food in Works
                .ItemWork.InstantItemList.Select(static item => item.Data)
                .Where(static item => item.EffectType != ItemEffectType.NONE)
                .ToList()
        )
        {
            // The expected stamina is read before the use. The quantity below is taken from the
            // same old entry, which must still hold the number from before, so one less is what
            // should be left.
            var expected = Works.ItemWork.GetExpectedAfterStamina(food);
            Pay(0, [(food.ItemId, 1)], (onSuccess, onFail) => Works.ItemWork.ExecuteItemUse(food.ItemId, onSuccess, onFail, null));
            Assert.Equal(
                (expected, food.Quantity - 1),
                (Works.ItemWork.ItemUseResult!.AfterStamina, Works.ItemWork.ItemUseResult.AfterQuantity)
            );
        }

        // The first thing with a price is sold three times over: at a price of 20, the gold must
        // rise by 60.
        var thing = Works.ItemWork.ExchangeItemList.Concat(Works.ItemWork.MaterialItemList).First(item => item.Data.Price > 0).Data;
        var gold = Works.UserPointDataManager.GetCurrentGold();
        _session.Succeed((onSuccess, onFail) => Works.ItemWork.ExecuteItemSell(thing.ItemId, 3, onSuccess, onFail, null));
        Assert.Equal((gold, gold + 3 * thing.Price), (Works.ItemWork.ItemSellResult!.BeforeGold, Works.ItemWork.ItemSellResult.AfterGold));
        Agree();
    }

    [Fact]
    public void StonesAreBoughtAndAPurchaseThatWasCutShortIsFinished()
    {
        var shop = Works.ShopWork;
        // The shop's products arrive through a single callback, where null stands for success.
        // They have to be loaded before ProductList can be searched.
        Assert.Null(_session.Await<QVX.DTO.Error?>(done => shop.GetProductsList(done)));
        var offer = shop.ProductList!.First(cell => cell.ShopData!.ItemType == ShopItemType.STONE);
        _session.Succeed((onSuccess, onFail) => shop.ExecuteSetBirthday("19900101", onSuccess, onFail, null));
        Assert.True(shop.IsVerifiedBirthday());
        // The check answers through a callback with two values, of which only the first, whether
        // the purchase may go ahead, is passed on to the session.
        Assert.True(
            _session.Await<bool>(done =>
                shop.ExecutePurchaseCheck(offer.Product, offer.ShopData!.ShopItemId, (available, _) => done(available), null, null)
            )
        );
        // The purchase is registered with the server before it is made; the same two steps are
        // repeated below for the one that is cut short.
        _session.Succeed(
            (onSuccess, onFail) => shop.ExecuteAndroidRegist(offer.Product, offer.ShopData!.ShopItemId, onSuccess, onFail, null)
        );
        var stones = shop.GetCurrentStoneData().Current;
        _session.Await<QVX.DTO.Purchase>(done => shop.ExecutePurchase(offer.Product, offer.ShopData!.ShopItemId, done, null, null, null));
        Assert.True(shop.GetCurrentStoneData().Current > stones);
        Agree();

        // Paid, and then the game ended.
        _session.Succeed(
            (onSuccess, onFail) => shop.ExecuteAndroidRegist(offer.Product, offer.ShopData!.ShopItemId, onSuccess, onFail, null)
        );
        _session.Await<QVX.DTO.Purchase>(done =>
            ServiceContainer.ApiConnectionManager.PlatformApiConnection.ExecutePurchase(offer.Product, done, null)
        );
        // The second purchase went to the platform directly, past ShopWork, so it has been paid
        // but not credited. That is what the shop must recognise as unfinished.
        Assert.True(shop.HasUnfinishedPurchase());
        // The count is taken again here, after the cut and before the recovery, so that the
        // increase below can come only from the recovery.
        stones = shop.GetCurrentStoneData().Current;
        Assert.True(_session.Await<bool>(done => ServiceContainer.Instance.Run(shop.StartRecoveryProcess(done, null, null, null, null))));
        Assert.False(shop.HasUnfinishedPurchase());
        Assert.True(shop.GetCurrentStoneData().Current > stones);
        Agree();
    }

    [Fact]
    public void AFinishedWeaponIsLiberated()
    {
        var row = _server.Api.Data.Master.weapon.data.First(row => row.liberation is not null);
        Give(
            (player, call) =>
            {
                player.Point("gold").current = 1_000_000;
                foreach (var item in _server.Api.Data.Master.item.data)
                    player.AddItem(call, item.item_id, 5);
                player.AddWeapon(call, row.weapon_id);
                // The weapon just added is the last in the server's list. Its limits are all
                // broken, but its level is still low, which leaves one condition open for the
                // first check.
                player.Weapons[^1].limit_break = call.Setting.weapon.max_limit_break;
            }
        );
        var work = Works.WeaponLiberateWork;
        Assert.Empty(work.GetUserLiberatableWeaponList()); // it has not reached its highest level
        // The highest level is asked of the client, which has known the weapon since the first
        // Give. With it set, both conditions are met and the weapon becomes the single candidate.
        Give((player, call) => player.Weapons[^1].level = Works.UserWeaponDataManager.GetData(player.Weapons[^1].user_weapon_id)!.MaxLevel);
        var weapon = Assert.Single(work.GetUserLiberatableWeaponList());
        var gold = Works.UserPointDataManager.GetCurrentGold();
        var price = work.GetRequiredEnd(weapon);
        var material = work.GetMaterialItemList(weapon)!.Single();
        // Success hands back the liberated weapon instead of nothing, so Await is used, with the
        // session's own handler for a refusal.
        var better = _session.Await<IUserWeaponData?>(done => work.ExecuteLiberate(weapon, done, _session.Refused, null))!;
        // Of the 5 pieces given at the start, 1 must be used up, which leaves 4. Gold and price
        // were read before the liberation.
        Assert.Equal(
            (1, gold - price, 4),
            (better.Liberation, Works.UserPointDataManager.GetCurrentGold(), Works.UserItemDataManager.GetData(material.ItemId)!.Quantity)
        );
        // The entry fetched before still has the old highest level to compare with. The liberated
        // weapon must no longer be offered.
        Assert.True(better.MaxLevel > weapon.MaxLevel);
        Assert.Empty(work.GetUserLiberatableWeaponList());
        Agree();
    }

    [Fact]
    public void WhatIsRefusedEndsToo()
    {
        // Neither call has anything to work on: the exchange gets no offer, and the enhancement
        // was never initialised. Both must still report back, with an error marked as canceled, so
        // that no caller waits for ever.
        var error = _session.Fail((onSuccess, onFail) => Works.ExchangeListWork.ExecuteExchange(null, 1, onSuccess, onFail, null));
        Assert.True(error.IsCanceled);
        error = _session.Fail((onSuccess, onFail) => Works.WeaponEnhanceWork.Execute(onSuccess, onFail, null));
        Assert.True(error.IsCanceled);
        // The server says no: the name is taken by nobody, but it is empty.
        _session.Fail((onSuccess, onFail) => Works.ProfileWork.ExecuteChangeName("", onSuccess, onFail, null));
        // All three works must come to rest with false, whether they canceled by themselves or the
        // server refused them. A work that never came to rest would hold up whoever waits for it.
        Assert.All(
            new BaseWork[] { Works.ExchangeListWork, Works.WeaponEnhanceWork, Works.ProfileWork },
            work => Assert.False(Outcome(work))
        );
        // After the refusal the work must be back in its waiting state and not stay in the middle
        // of an execution.
        Assert.Equal(WorkStatus.EXECUTE_WAIT, Works.ProfileWork.WorkStatus);
    }

    [Fact]
    public void AStrangerBecomesAFriendAndAFounderLeadsHisGuild()
    {
        Give((player, _) => player.Point("gold").current = 10_000_000);
        // A second player logs in to the same server through a client of his own, so that he can
        // be searched for and can answer the request.
        using var other = new ApiClient(_server).Login();
        var stranger = other.Batch(new UserGetBaseRequestDto(0)).userGetBase;
        _session.Succeed((onSuccess, onFail) => Works.FriendListWork.ExecuteSearch(stranger.search_user_id, onSuccess, onFail, null));
        Assert.Equal(stranger.user_id, Works.FriendListWork.FriendSearchResult!.UserId);
        _session.Await<bool>(done => Works.FriendListWork.ExecuteRequest(stranger.user_id, done, null, null));
        Assert.Equal(FriendStatus.PENDING, Works.FriendListWork.PendingList!.Single().Status);
        List<string> player = [Works.UserProfileDataManager.GetMyUserId()];
        other.Batch(new FriendApproveRequestDto(player, 0));
        // A third player sends a request the other way, so that the lists have to tell a friend
        // who was approved from somebody who is still asking.
        using var asker = new ApiClient(_server, "asker").Login();
        asker.Batch(new FriendPendingRequestDto(player, 0));
        // The approval and the new request happened on the server through other clients, so the
        // lists have to be loaded again. Each must then hold exactly one person or none; the entry
        // in UnapprovedList carries the status FRIEND.
        Idle(onFail => Works.FriendListWork.Init(onFail, null), Works.FriendListWork);
        Assert.Equal(FriendStatus.FRIEND, Works.FriendListWork.UnapprovedList!.Single().Status);
        Assert.Equal(stranger.user_id, Works.FriendListWork.FriendList!.Single().UserId);
        Assert.Empty(Works.FriendListWork.PendingList!);

        var emblem = Works.GuildWork.GetEmblemCellDataList(null)[0].emblemId;
        // The rank is raised to what founding a guild requires. Math.Max keeps a player who is
        // already higher from being lowered.
        Give(
            (player, _) =>
                player.Point("rank").current = Math.Max(
                    player.Rank,
                    _server.Api.Data.Master.common_setting.data.guild.create_condition_rank
                )
        );
        var created = _session.Await<IGuildData?>(done =>
            Works.GuildWork.ExecuteCreateGuild("Umbrellas", "We find them.", emblem, true, 5, done, null, null)
        );
        var top = _session.Await<GuildTopData?>(done => Works.GuildWork.ExecuteGetTopData(done, null, null))!;
        // The guild read back from the server must be the one just created, with its founder as
        // leader. The next check asks the same of the client's own guild data.
        Assert.Equal((created!.GuildId, GuildRole.LEADER), (top.guild!.GuildId, top.user!.Role));
        Assert.True(Works.UserGuildDataManager.IsGuildLeader());
        Assert.True(Works.GuildWork.ExecuteLeave(null, null, null));
    }
}

using static Velto.SkillEffectType;
using static Velto.Workshop.BattlePanels;
using Attribute = Velto.Attribute;

namespace Velto.Workshop;

static class BattlePanelsSamples
{
    const string Wall = "chara_boss003_001_M02",
        Notice = "chara_boss001_001_M06";
    static readonly string[] Party =
    [
        "chara_human_001_L00_M00",
        "chara_human_002_L00_M00",
        "chara_human_003_L00_M00",
        "chara_human_004_L00_M00",
    ];

    [Sample]
    static void Boss(BattlePanels page) => Fight(Wall, "Saltmere Wall", EnemyGrade.BOSS);

    [Sample]
    static void ExBoss(BattlePanels page)
    {
        Fight(Notice, "Final Notice", EnemyGrade.EXBOSS);
        Find<InGameBossUserStatus>().OnChangeIsBreak(Notice, true);
        var mine = Find<InGameMyUserStatus>();
        mine.OnChangeIsAutoMode(true);
        mine.OnChangeIsDead(Party[3], true);
        mine.ShowXBoostCutin();
        Hud.ExBossSpReservedStart(4);
        Tell(BattleLogType.QUEST_START, "INGAME_BATTLE_LOG_QUEST_START", "");
        Tell(BattleLogType.CHAIN, "INGAME_BATTLE_LOG_CHAIN", "Mirelle");
        Tell(BattleLogType.DEBUFF, "INGAME_BATTLE_LOG_DEBUFF_ATTRIBUTE_RESIST_DOWN", "<b>Tobren</b>");
        Tell(BattleLogType.SPECIAL_DAMAGE, "INGAME_BATTLE_LOG_SPECIAL_DAMAGE", "Mirelle");
        Tell(BattleLogType.CHARA_DEAD, "INGAME_BATTLE_LOG_CHARACTER_DEAD", "Pimsy");
        Find<InGameBattleLog>().Show();
    }

    [Sample]
    static void Hunt(BattlePanels page) => page.Run(Race());

    static async Routine Race()
    {
        await Wait.Frame;
        Hud.SetActiveOverviewStatus(false);
        Hud.SetActiveHuntOverviewStatus(true);
        Engine.Current.Kernel.Container.Manager<BattleHuntMyScoreViewModel>().First!.IsActive = true;
        Fight(Notice, "Final Notice", EnemyGrade.BOSS);
        var rows = All<InGamePlayerPartyHuntOverviewUserStatus>();
        foreach (var (i, (row, name)) in rows.Zip(["Tobren", "Pimsy", "Oakes of Saltmere"]).Index())
        {
            row.Initialize(Party.Length);
            SeatParty(row);
            row.SetUserName(name);
            row.OnChangeHuntScoreRank(i == 0 ? 0 : i + 1);
        }
        rows[0].OnChatMessage("Catch me!");
        var rank = Find<InGameHuntMyRank>();
        rank.OnChangeHuntRank(1);
        rank.OnChangeIsNearUpperHuntScore(true);
        var score = Find<InGameHuntMyScore>();
        score.OnChangeHuntScore(48_260);
        BattleHuntDiffScore[] deeds =
        [
            new() { effectType = DAMAGE, diffScore = 946 },
            new() { isBreak = true, diffScore = 300 },
            new() { isAllScore = true, diffScore = 1246 },
            new() { isDead = true, diffScore = -200 },
        ];
        foreach (var deed in deeds)
        {
            var isShown = false;
            score.ShowHuntDiffScore(deed, () => isShown = true);
            await Wait.Until(() => isShown);
        }
    }

    [Sample]
    static void Icons(BattlePanels page)
    {
        Hud.WaveInit();
        var pictured = Enum.GetValues<SkillEffectType>().Where(static type => BuffIconSettings.Default.Resolve(type).Sprite != null);
        var kinds = pictured.DistinctBy(static type => BuffIconSettings.Default.Resolve(type).Sprite);
        foreach (var (line, effects) in kinds.Chunk(9).Index())
        {
            Row(new(900, 90), 760 - line * 150).ChangeBuff(Buffs(effects));
            Row(new(900, 36), 690 - line * 150).ChangeBuff(Buffs(effects));
        }

        FieldBuffIcons Row(Vector2 size, float y) =>
            new SceneObject("Row", page.Object) { Size = size, Offset = new(0, y) }.Add<FieldBuffIcons>();
    }

    [Sample]
    static void Numbers(BattlePanels page)
    {
        Hud.WaveInit();
        var field = Find<UIField>();
        foreach (var (i, state) in Enum.GetValues<DamageState>().Index())
        {
            field.ShowFieldEffectText(Hit(SkillUserType.ENEMY, SkillUserType.MY_USER, state, new(-200, 800 - i * 170)), 12840);
            field.ShowFieldEffectText(Hit(SkillUserType.MY_USER, SkillUserType.ENEMY, state, new(280, 800 - i * 170)), 379);
        }
        field.ShowFieldEffectTextSpecial(
            Hit(SkillUserType.ENEMY, SkillUserType.HELPER, DamageState.NORMAL_DAMAGE, new(-200, -600)),
            -56071
        );
    }

    [Sample]
    static void Words(BattlePanels page)
    {
        Hud.WaveInit();
        var field = Find<UIField>();
        foreach (var (i, type) in Enum.GetValues<SkillResultEffectType>().Index())
            field.ShowSkillResultEffect(new(-260, 900 - i * 130), type);
        foreach (var (i, type) in new[] { PHYSICAL_ATTACK_UP, SPEED_DOWN, BLIND, SPECIAL_DELAY, REVIVE, FIRE_REFLECT_DAMAGE }.Index())
            field.ShowBuffDebuffEffectText(new(240, 700 - i * 160), type, isMyChara: i % 2 == 0);
        var name = InGamePoolObjectManager.Instance.GetPoolObject<SkillNameText>(page.Object);
        name.Object.Offset = new(0, -400);
        name.Show("Wild Flare Arc", Attribute.FIRE);
    }

    [Sample]
    static void Labyrinth(BattlePanels page)
    {
        Hud.WaveInit();
        var bosses = page.Object.AddChild<InGameLabyrinthBossUserStatuses>();
        foreach (var (panel, looks) in bosses.Object.AllBelow<InGameLabyrinthBossUserStatus>().Zip([Notice, Wall]))
        {
            Seat(panel, 0, looks, Attribute.DARK, 0.7f, grade: EnemyGrade.BOSS);
            panel.OnChangeCharacterName(looks, looks == Wall ? "Saltmere Wall" : "Violet Wick");
        }
        bosses.Show();
        LabyrinthHeads(page.Object.AddChild<LabyrinthFieldUserStatusController>());
        var strategy = page.Object.AddChild<InGameStrategy>();
        strategy.Initialize(type => strategy.AiTypeChanged(Strategy(type)));
        strategy.AiTypeChanged(Strategy(BattleAiType.ATTACK));
        strategy.Show();
        var connect = page.Object.AddChild<InGameLabyrinthChargeConnect>();
        connect.Show();
        SkillCategory[] used = [SkillCategory.PHYSICAL_ATTACK, SkillCategory.MAGIC_ATTACK, SkillCategory.JAMMING];
        foreach (var (i, category) in used.Index())
            connect.OnExecuteChargeSkill(new(new SkillData { Category = category, Attribute = Attribute.WATER }, i, 0));
        var joined = new SkillData
        {
            Name = "High Water",
            Attribute = Attribute.WATER,
            DescriptionFormat = "A wave over all enemies. They are slower afterwards.",
        };
        DelayedCall.Execute(1, () => connect.OnExecuteChargeConnect(new() { SkillData = joined }, false, null), page);
        var best = new SkillData
        {
            Name = "Four Thousand Endings",
            Attribute = Attribute.SELF,
            DescriptionFormat = "Every last page, read aloud.",
        };
        DelayedCall.Execute(4, () => connect.OnExecuteChargeConnect(new() { SkillData = best }, true, null), page);
        DelayedCall.Execute(1, () => strategy.OnPointerDown(new()), page);
    }

    static void LabyrinthHeads(LabyrinthFieldUserStatusController heads)
    {
        heads.Hide();
        var mine = Overhead(heads.MyStatus, "Mirelle", new(100, -140));
        mine.OnChangeTargetedCount(Party[0], 2);
        var enemy = heads.Object.AllBelow<InGameFieldUserStatus>(inactive: true).First(static panel => panel.IsEnemy);
        Overhead(enemy, "Milestone", new(100, -20)).OnChangeIsTargetedEnemy(Party[0], true);
    }

    static BattleAiTypeInfo Strategy(BattleAiType type) =>
        new()
        {
            aiType = type,
            attackRate = type == BattleAiType.ATTACK ? 0.25 : -0.15,
            defenseRate = type == BattleAiType.ATTACK ? -0.2 : 0.3,
            kpRate = 0.3,
        };

    static SkillEffectTargetData Hit(SkillUserType target, SkillUserType executor, DamageState state, Vector2 at) =>
        new(target, executor) { state = state, screenPos = at };

    static void Tell(BattleLogType type, string key, string name) =>
        Find<InGameBattleLog>()
            .BattleLogListOnAdd(
                new()
                {
                    type = type,
                    message = I18nHelper.Get(key),
                    battleUserName = name,
                    conversionHp = -12840,
                    isMyUser = name == "Mirelle",
                },
                null
            );

    static void Fight(string looks, string name, EnemyGrade grade)
    {
        InGameView.Data.WaveEnemyGrade = grade;
        Hud.WaveInit();
        Hud.WaveBattle();
        var boss = Find<InGameBossUserStatus>();
        Seat(boss, 0, looks, Attribute.WATER, 0.9f, fullHp: 900_000, grade);
        boss.OnChangeHp(looks, 500_000, 900_000);
        boss.OnChangeCharacterName(looks, name);
        boss.OnChangeBuffStatus(looks, Buffs(PHYSICAL_DEFENSE_DOWN, PARALYSIS, PHYSICAL_ATTACK_UP));
        boss.OnChangeReserveEnemySkillInfo(
            looks,
            Announce("Falling Chimney", grade == EnemyGrade.EXBOSS ? SkillType.SPECIAL : SkillType.CHARGE)
        );
        Cards();
        OtherPlayers();
        SideEnemies();
        OverHeads();
    }

    static void SeatParty(InGameUserStatusBase panel)
    {
        Seat(panel, 0, Party[0], Attribute.WATER, 0.86f);
        Seat(panel, 1, Party[1], Attribute.FIRE, 0.21f);
        Seat(panel, 2, Party[2], Attribute.WIND, 0.71f);
        Seat(panel, 3, Party[3], Attribute.DARK, 1);
    }

    static void Cards()
    {
        var mine = Find<InGameMyUserStatus>();
        SeatParty(mine);
        foreach (var (id, sp) in Party.Zip([0.74f, 1, 1, 0.38f]))
        {
            mine.OnChangeSp(id, sp);
            mine.OnChangeIsExecutableSpAttack(id, id == Party[2]);
        }
        mine.OnChangeBuffStatus(Party[0], Buffs(PHYSICAL_ATTACK_UP, FIRE_RESIST_UP));
        mine.OnChangeSkillFlashed(Party[1], true);
    }

    static void OtherPlayers()
    {
        var rows = All<InGamePlayerPartyOverviewUserStatus>();
        foreach (var (row, name) in rows.Zip(["Tobren", "Pimsy", "Oakes of Saltmere"]))
        {
            row.Initialize(Party.Length);
            SeatParty(row);
            row.SetUserName(name);
        }
        rows[0].OnChatMessage("Catch me!");
        rows[1].OnChangeSkillFlashed(Party[0], true);
        rows[2].OnChangeIsOnline(false);
        rows[2].OnChangeIsLevelSync(true);
        Hud.UpdateLevelSync();
    }

    static void SideEnemies()
    {
        foreach (var (i, looks) in new[] { "chara_enem001_001_M06", "chara_enem002_001_M02" }.Index())
        {
            var panel = All<InGameSideUserStatus>()[i];
            panel.SetUserId(looks);
            Seat(panel, 0, looks, i == 0 ? Attribute.DARK : Attribute.WATER, 0.6f);
            panel.Show();
            panel.Object.Offset = new(i == 0 ? -420 : 420, 298);
            panel.OnChangeReserveEnemySkillInfo(looks, i == 0 ? Announce("Nip") : null);
            foreach (var marker in panel.Object.AllBelow<InGameSideUserPlayerStatus>().Take(i + 1))
            {
                marker.SetUserName("Oakes");
                marker.OnChangeIsOnline(i == 1);
                marker.OnChangeTargetUserId(looks);
            }
        }
    }

    static void OverHeads()
    {
        var panels = All<InGameFieldUserStatus>();
        var mine = Overhead(Array.Find(panels, static panel => panel.IsMyUser)!, "Mirelle", new(0, 100));
        mine.OnChangeSp(Party[0], 0.74f);
        mine.OnChangeCurrentChainSkill(Party[0], new SkillData { Kp = 70 });
        mine.OnChangeKp(Party[0], 40);
        mine.SuccessQuick(Party[0]);
        var other = Overhead(Array.Find(panels, static panel => !panel.IsMyUser && !panel.IsEnemy)!, "Tobren", new(-280, 100));
        other.OnChangeSp(Party[0], 1);
        other.OnChangeIsExecutableSpAttack(Party[0], true);
        Overhead(Array.Find(panels, static panel => panel.IsEnemy)!, "Roll-Over Fetch", new(0, 330))
            .OnChangeReserveEnemySkillInfo(Party[0], Announce("Nip"));
    }

    static InGameFieldUserStatus Overhead(InGameFieldUserStatus panel, string name, Vector2 at)
    {
        panel.Object.Active = true;
        panel.Object.Offset = at;
        SeatParty(panel);
        panel.SetUserName(name);
        panel.OnChangeBuffStatus(Party[0], Buffs(SPEED_UP, POISON));
        return panel;
    }
}

using Attribute = Velto.Attribute;

namespace Velto.Workshop;

/// <summary>The HUD of a battle with nobody on the field: its buttons, and what crosses it for a moment.</summary>
static class InGameViewSamples
{
    const string Aria = "chara_human_001_L00_M00";

    static InGameUIFacade Hud => InGameView.UI;

    [Sample]
    public static void Controls(InGameView view)
    {
        view.Object.Add<BattleDateTime>();
        Later(0.02f, Fill); // when the views have told their empty view models
    }

    static void Fill()
    {
        Find<InGameWaveTime>().IsEnableChanged(true);
        InGameView.Data.BattleState = BattleState.WAVE_BATTLE;
        Hud.WaveInit();
        Hud.WaveBattle();
        Hud.WaveCountChanged(3, 3, EnemyGrade.BOSS);
        Find<InGameWaveTime>().ElapsedTimeChanged(TimeSpan.FromSeconds(102).Ticks);
        Find<InGameMainButton>().ChangeAttribute(Attribute.WATER);
        ChargeSkillData[] skills =
        [
            Charge("Veil", SkillCategory.PHYSICAL_ATTACK, Attribute.WATER),
            Charge("Flare", SkillCategory.MAGIC_ATTACK, Attribute.FIRE),
            Charge("Dawn", SkillCategory.BUFF, Attribute.LIGHT),
            Charge("Stand", SkillCategory.DEFENSE, Attribute.NONE),
        ];
        foreach (var (slot, skill) in Slots.Zip(skills))
            slot.ChangeActiveBattleChara(skill);
        Later(0.1f, static () => Slots[1].CoolDownTimeChanged(6500));
    }

    [Sample]
    static void Chain(InGameView view)
    {
        Controls(view);
        for (var i = 1; i <= 4; i++)
        {
            var gear = i;
            Later(gear * 0.6f, () => Hit(gear));
        }

        static void Hit(int gear)
        {
            Hud.UpdateChainSkillGear(gear);
            Find<InGameMainButton>().OnExecuteChainSkill(gear);
            Find<InGameCombo>().ComboCountChanged(97 + gear);
        }
    }

    [Sample]
    static void Auto(InGameView view)
    {
        Controls(view);
        Later(
            0.1f,
            static () =>
            {
                Find<InGameAuto>().IsAutoChanged(true);
                Find<InGameCharaOperation>().IsAutoModeChanged(true);
                Find<InGameCharaOperation>().ShowForceAutoModeMessage(true);
                Find<InGameChargeSkillSet>().IsAutoModeChanged(true);
                Slots[2].SetChargeSeal(true);
                Slots[0].ShowDescription();
                Hud.ShowFooterXBoostText();
            }
        );
    }

    [Sample]
    static void Notices(InGameView view)
    {
        Controls(view);
        Hud.ShowInfoMiniPopup(I18nHelper.Get("INGAME_JOIN", "Tobren"));
        Hud.ShowSkillText("Flare Arc", Attribute.FIRE);
        Hud.ShowFieldWave(2, 3, EnemyGrade.RARE);
        Hud.ExBossSpReservedStart(2);
        Find<ZorvSign>().Show();
        Later(1.2f, static () => Hud.ShowEnemyChargeSkillText("Falling Chimney"));
        Later(2.2f, static () => Hud.ShowFieldWave(3, 3, EnemyGrade.DANGER));
        Later(4, static () => Hud.Break(null));
        Later(5.5f, Hud.SkillFlash);
    }

    [Sample]
    static void Special(InGameView view)
    {
        Controls(view);
        Later(0.4f, static () => Hud.ShowSpecialSkill(Aria, 0, Attribute.WATER, "", null, "High Tide"));
    }

    [Sample]
    static void EnemySpecial(InGameView view)
    {
        Controls(view);
        Later(0.4f, static () => Hud.ShowEnemySpecialSkill("chara_boss001_001_M06"));
    }

    [Sample]
    static void Ailments(InGameView view)
    {
        Controls(view);
        Later(1, static () => Array.ForEach(Slots, static slot => slot.SetChargeSeal(true)));
        Later(2, Faint);

        static void Faint()
        {
            Find<InGameMainButton>().OnChangeIsFaint(true);
            foreach (var slot in Slots)
            {
                slot.SetChargeSeal(false);
                slot.OnChangeIsFaint(true);
            }
        }
    }

    /// <summary>What no ordinary battle shows.</summary>
    [Sample]
    static void Spares(InGameView view)
    {
        Hud.WaveInit();
        Hud.ShowFieldHuntStart();
        Place<WaveCountUI>(y: 700).Show(2, 3);
        Place<QuickUI>(y: 560).ShowQuick();
        Place<FieldMySpGauge>(y: -200).ChangeValue(0.6f, 1);
        Place<HexaGraphic>(y: -340).Object.Size = new(200, 100);

        static T Place<T>(float y)
            where T : Component, new()
        {
            var part = Hud.Object.AddChild<T>();
            part.Object.Offset = new(0, y);
            return part;
        }
    }

    static InGameChargeSkill[] Slots => [.. Hud.Object.AllBelow<InGameChargeSkill>()];

    static T Find<T>()
        where T : class => Hud.Object.AllBelow<T>().First();

    static void Later(float seconds, Action action) => DelayedCall.Execute(seconds, action, Hud);

    static ChargeSkillData Charge(string name, SkillCategory category, Attribute attribute)
    {
        var skill = new ChargeSkillData(
            new SkillData
            {
                ShortName = name,
                Category = category,
                Attribute = attribute,
                DescriptionFormat = "A blow, and a wave that stays with everybody for 20 seconds.",
            }
        );
        skill.SetGaugeMax();
        return skill;
    }
}

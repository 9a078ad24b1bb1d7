/*
 * Compares the panels around the fighters with the rules and the view models; Look calls
 * ComparePanels once a frame for battles outside the labyrinth. Each panel is matched by id to its
 * character or user, and an overload of Compare then reads label texts, gauge fills and lit images
 * straight from the scene objects. What differs goes through Expect into the set of this frame's
 * differences, so nothing fails here at once: a panel may lag behind for a moment. The children
 * are looked up by name or type, and a missing one throws.
 */
namespace Velto.Tests;

// What the panels tell of the fighters. Those of the labyrinth are its own.
sealed partial class BattleProbe
{
    /// <summary>
    /// Largest accepted gap between a bar's fill and the true share, both counted from 0 to 1. A
    /// bar at 0.50 passes for a share of 0.57 and differs for 0.59.
    /// </summary>
    const float Tolerance = 0.08f;

    /// <summary>
    /// A panel whose id finds no character or no view model is passed over without a word.
    /// </summary>
    void ComparePanels()
    {
        foreach (var card in Hud<MyCharaStatus>())
            if (Of(card) is var (character, shown))
                Compare(card, character, shown);
        // Hidden panels are fetched as well, because whether a panel is seen is one of the things
        // compared.
        if (World.GetMyActiveCharacter() is { IsAtRest: true })
            foreach (var panel in InGameView.UI.Object.AllBelow<InGameFieldUserStatus>(inactive: true))
                if (Rules.GetBattleUser(panel.GetUserId()) is { } user && Shown.FindBattleUserVM(user.Id) is { } userVM)
                    Compare(panel, user, userVM);
        foreach (var boss in Hud<BossCharaStatus>())
            if (Of(boss) is var (character, shown))
                Compare(boss, character, shown);
        foreach (var gauge in Hud<PlayerPartyOverviewHpGauge>())
            if (Shown.FindBattleCharaVM(gauge.BattleCharaId) is { } shown)
                ExpectGauge($"{shown.Name}'s row", gauge, (float)shown.HP / shown.MaxHP);
        // The charge slots show the skills of whoever is in front, so they have nothing to be held
        // against once he is dead.
        var front = Rules.MyBattleUser.ActiveBattleCharacter;
        if (front.IsAlive())
            foreach (var slot in Hud<InGameChargeSkill>())
                Compare(slot, front);
    }

    (BattleCharacter Rules, BattleCharacterViewModel Shown)? Of(CharaStatusBase status) =>
        Rules.GetBattleCharacter(status.BattleCharaId) is { } character && Shown.FindBattleCharaVM(character.Id) is { } shown
            ? (character, shown)
            : null;

    void Compare(MyCharaStatus card, BattleCharacter character, BattleCharacterViewModel shown)
    {
        var who = $"{character.Name}'s card";
        // N0 groups the digits by the current culture, so both sides have to be formatted under
        // the same one.
        Expect(who, "number", Text(card, "_valueHpText"), $"{shown.HP:N0}");
        ExpectGauge(who, Below<MyCharaHpGauge>(card), (float)shown.HP / character.Param.Hp);
        ExpectGauge(who, Below<MyCharaKpGauge>(card), (float)character.Kp / InGameDefine.MAX_KP);
        ExpectGauge(who, Below<MyCharaSpGauge>(card), character.SpParsentage);
        ExpectSpMark(who, card, character, shown, "_executableImage", "_waitImage");
        Expect(who, "buffs", Icons(card), Names(shown.BuffStatusArray));
        Expect(who, "takes taps", Below<MyCharaGestureButton>(card).IsInteractable(), !shown.IsDead);
    }

    void Compare(InGameFieldUserStatus panel, BattleUser user, BattleUserViewModel userVM)
    {
        var target = Rules.MyBattleUser.TargettingBattleUser;
        var isMyFight = (user.IsEnemy() ? user : user.TargettingBattleUser) == target;
        var hasOwnPanel = Shown.FindBattleCharaVM(user.ActiveBattleCharacter.Id)!.IsEnemyBoss();
        if (user.IsAlive) // a fallen one's goes at some moment of his fall
            Expect(user.Name, "panel on the field", panel.IsSeen, isMyFight && !hasOwnPanel && !userVM.IsAllCharacterDead);
        foreach (var status in panel.Object.AllBelow<FieldCharaStatus>())
            if (Of(status) is var (character, shown))
                Compare(status, character, shown);
    }

    void Compare(FieldCharaStatus status, BattleCharacter character, BattleCharacterViewModel shown)
    {
        var who = $"{character.Name}'s panel";
        ExpectGauge(who, Below<FieldHpGauge>(status), (float)shown.HP / character.Param.Hp);
        Expect(who, "buffs", Icons(status), Names(shown.BuffStatusArray));
        // Only an enemy's panel with a charge gauge goes on to the wind-up checks; the others have
        // marks for the special skill instead.
        if (status is not FieldEnemyCharaStatus { ChargeGauge: { } windUp })
        {
            ExpectSpMark(who, status, character, shown, "_spMaxIcon", "_spWaitIcon");
            return;
        }
        Expect(who, "winds up", windUp.Object.Alpha > 0.5f, character.ReserveEnemySkillInfo.IsReserved());
        // The first colour of the gradient tells a warning by its strong red, expected just when
        // the announced skill affects me. Without an announced skill the colour doesn't matter.
        if (character.ReserveEnemySkillInfo.IsReserved())
            Expect(who, "warns", Below<Gradient>(windUp).Colors[0].R > 0.8f, SkillResultUtility.IsMyEffectedSkill(shown.ReserveEnemySkill));
    }

    void Compare(BossCharaStatus status, BattleCharacter character, BattleCharacterViewModel shown)
    {
        var who = $"{character.Name}'s panel";
        var announced = character.ReserveEnemySkillInfo;
        Expect(who, "name", Text(status, "_bossName"), character.Name);
        Expect(who, "skill", Text(status, "_skillName"), announced.IsReserved() ? announced.EnemySkill!.Name : "");
        Expect(who, "buffs", Icons(status), Names(shown.BuffStatusArray));
    }

    void Compare(InGameChargeSkill slot, BattleCharacter front)
    {
        var who = $"{front.Name}'s charge skill {slot.ChargeSkillIndex}";
        var skill = front.ChargeSkill.GetSafeValue(slot.ChargeSkillIndex);
        Expect(who, "there", slot.IsActiveChargeSkill(), skill is not null);
        // A slot that is wrongly there or wrongly missing has been noted above; its name and
        // cooldown would have nothing to be compared with.
        if (skill is null || !slot.IsActiveChargeSkill())
            return;
        Expect(who, "name", Text(slot, "_skillNameTxt"), skill.SkillData.ShortName);
        Expect(who, "cools down", slot.Object.Find("_coolDownTimeText")!.Get<Label>()!.Enabled, skill.GetCooldownTime() > 0);
        Expect(who, "takes taps", Below<ChargeSkillButton>(slot).IsInteractable(), !front.BattleUser.IsAuto && !front.IsChargeSkillSeal);
    }

    /// <summary>
    /// At most one of the two marks may be lit. With full SP and a living character it is the ready
    /// one if the skill can be executed, otherwise the waiting one; below full SP or after death
    /// both must be dark.
    /// </summary>
    void ExpectSpMark(string who, Component panel, BattleCharacter character, BattleCharacterViewModel shown, string ready, string waits)
    {
        var isFull = character.SpParsentage >= 1 && !shown.IsDead;
        Expect(who, "special skill ready", IsLit(panel, ready), isFull && shown.IsExecutableSpAttack);
        Expect(who, "special skill waits", IsLit(panel, waits), isFull && !shown.IsExecutableSpAttack);
    }

    void ExpectGauge(string who, GaugeBase gauge, float share)
    {
        var fill = gauge.Object.Find("_mainGauge")!.Get<Image>()!.Fill;
        // The text carries only true or false, not the fill. A moving bar would otherwise make a
        // new text in each frame, and its time would start over again and again.
        Expect(who, $"{gauge.GetType().Name} is right", Math.Abs(fill - share) < Tolerance, true);
    }

    /// <summary>
    /// Takes the first match, hidden ones included, and throws if there is none.
    /// </summary>
    static T Below<T>(Component panel)
        where T : Component => panel.Object.AllBelow<T>(inactive: true).First();

    static string Text(Component panel, string name) => panel.Object.Find(name)!.Get<Label>()!.Text;

    static bool IsLit(Component panel, string name) => panel.Object.Find(name)!.Get<Image>()!.Enabled;

    /// <summary>
    /// Sorted like Names, so that the order of the icons doesn't count but a doubled or missing one
    /// does.
    /// </summary>
    static string Icons(Component panel) =>
        string.Join(' ', panel.Object.AllBelow<FieldBuffIcon>().Select(static icon => icon.Status.Effect).Order());
}

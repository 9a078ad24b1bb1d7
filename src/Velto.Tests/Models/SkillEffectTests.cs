/*
 * Tests how the settings for chain and charge skills are loaded and which effects they then show
 * on a character. CharaEffectLoader fetches the settings and, through EffectLoader, the effects
 * they call for; CharaSkillEffectManager plays them. The character, its sword and its skills are
 * the same throughout, so the names at the top are the ones that its skills resolve to. Loading
 * must come before playing, since a setting that was not loaded shows nothing.
 */
namespace Velto.Tests;

public class SkillEffectTests : DeliveredTest
{
    const string Chain = "chain_sg_human_sword",
        Attack = "charge_sg_human_sword_attack",
        Help = "charge_sg_human_sword_skill";

    readonly List<string> _heard = [];
    /// <summary>
    /// The skills carry Attribute.SELF, so the element comes from the character, which is why fire
    /// effects are delivered. Of the two charge skills one hurts and one heals, so that both charge
    /// settings are needed.
    /// </summary>
    readonly CharaCreateInfo _info = new()
    {
        skeletonType = "human",
        attribute = Attribute.FIRE,
        AttackWeaponCategory = WeaponCategory.SWORD,
        chainSkills = [new(Skill(SkillType.CHAIN, SkillEffectType.DAMAGE), 1)],
        chargeSkills = [new(Skill(SkillType.CHARGE, SkillEffectType.DAMAGE)), new(Skill(SkillType.CHARGE, SkillEffectType.HEAL))],
    };

    static SkillData Skill(SkillType type, SkillEffectType effect) =>
        new()
        {
            SkillType = type,
            Attribute = Attribute.SELF,
            SkillEffects = [new SkillEffectData { Effect = effect, Dependence = SkillDependence.PHYSICAL_ATTACK }],
        };

    /// <summary>
    /// The name to leave out is compared with the last part of the path, so an effect has to be
    /// given with its ef_ prefix and without the folder.
    /// </summary>
    void DeliverAllBut(string missing = "") =>
        Deliver(
            (
                (string[])
                    [
                        $"chain_sg/{Chain}",
                        $"charge_sg/{Attack}",
                        $"charge_sg/{Help}",
                        .. "un_hit_fire_00 un_hit_10 un_heal_00 un_skillmove_00 un_skillmove_01 un_finalslash_00 pr_attack_sword_10 pr_aura_sword_10"
                            .Split(' ')
                            .Select(static name => $"ef/ef_{name}"),
                    ]
            ).Where(path => Path.GetFileName(path) != missing)
        );

    void Ask()
    {
        CharaEffectLoader.Instance.LoadChargeSkillSetting(_info, null, () => _heard.Add("charge done"), () => _heard.Add("charge failed"));
        CharaEffectLoader.Instance.LoadChainSkillSetting(_info, null, () => _heard.Add("chain done"), () => _heard.Add("chain failed"));
    }

    /// <summary>
    /// Waiting for the chain's completion works in the failing cases as well, because completion is
    /// reported even after a failure.
    /// </summary>
    void Load()
    {
        Ask();
        Until(() => _heard.Contains("chain done") && !EffectLoader.Instance.IsLoading());
    }

    /// <summary>
    /// A missing setting is reported as failed first and as done afterwards. A missing effect, in
    /// the last row, does not count as a failure of the setting.
    /// </summary>
    [Theory]
    [InlineData("", "charge done, chain done")]
    [InlineData(Help, "charge failed, charge done, chain done")]
    [InlineData(Chain, "charge done, chain failed, chain done")]
    [InlineData("ef_pr_attack_sword_10", "charge done, chain done")]
    public void EachRequestIsAnsweredOnceWhateverIsMissing(string missing, string expected)
    {
        DeliverAllBut(missing);
        Load();
        Assert.Equal(expected, string.Join(", ", _heard));
        // The attack setting is kept even when its companion, the help setting, is missing.
        Assert.NotNull(EffectPoolManager.Instance.GetChargeSkillSetting(Attack));
    }

    /// <summary>
    /// The first pair of requests is cancelled and never answered, so three pairs of requests leave
    /// only four entries. The last pair is answered without waiting, from the settings that Load
    /// brought in.
    /// </summary>
    [Fact]
    public void CancellingDropsWhoWaitsAndForgetsTheSettings()
    {
        DeliverAllBut();
        Ask();
        CharaEffectLoader.Instance.CancelLoading();
        Load();
        Ask(); // from the pool, at once
        Assert.Equal(["charge done", "chain done", "charge done", "chain done"], _heard);

        CharaEffectLoader.Instance.CancelLoading();
        Until(static () => EffectPoolManager.Instance.GetChainSkillSetting(Chain) is null);
    }

    [Fact]
    public void SkillsShowWhatTheirGearAndTheirKindAskFor()
    {
        DeliverAllBut();
        Load();
        // The final effect of a chain is requested by itself, because loading the settings is not
        // relied on to bring it.
        EffectLoader.Instance.Load(new() { effectAssetNames = [EffectDefine.EF_CHAIN_SKILL_FINAL] });
        Until(static () => !EffectLoader.Instance.IsLoading());
        var manager = Place<CharaSkillEffectManager>();
        var chara = new SceneObject("Character");
        const SkillDependence BLOW = SkillDependence.PHYSICAL_ATTACK,
            SPELL = SkillDependence.MAGIC_DEFENSE;

        // Each gear adds to a blow: the aura is there at gear 2 and the final slash at gear 3. A
        // spell shows un_skillmove_01 instead of the weapon's effects.
        Assert.Equal("pr_attack_sword_10", Chained(0, BLOW));
        Assert.Equal("pr_attack_sword_10 pr_aura_sword_10", Chained(2, BLOW));
        Assert.Equal("pr_attack_sword_10 pr_aura_sword_10 un_finalslash_00", Chained(3, BLOW));
        Assert.Equal("un_skillmove_01", Chained(1, SPELL));
        Assert.Equal("", Chained(3, BLOW, shows: false));
        Assert.Equal("pr_attack_sword_10 pr_aura_sword_10 un_skillmove_00", Charged(WeaponAnimType.ATTACK2, Attack, BLOW));
        Assert.Equal("un_skillmove_00 un_skillmove_01", Charged(WeaponAnimType.ATTACK2, Attack, SPELL));
        Assert.Equal("pr_aura_sword_10 un_skillmove_00 un_skillmove_01", Charged(WeaponAnimType.SKILL, Help, BLOW));
        Assert.Equal("", Charged(WeaponAnimType.SKILL, "not loaded", BLOW));

        string Chained(int gear, SkillDependence dep, bool shows = true) =>
            Seen(() => manager.ExecuteChainSkill(new(chara, _info, Chain, Attribute.SELF, dep, gear, shows, false)));
        string Charged(WeaponAnimType motion, string key, SkillDependence dep) =>
            Seen(() => manager.ExecuteChargeSkill(new(chara, _info, motion, key, Attribute.SELF, dep, true, false)));

        // Looks once right after the call and then every 0.1 seconds, 40 times over 4 seconds, so
        // short-lived effects are caught too. The sorted set makes the result independent of when
        // each appears, and [3..] cuts off ef_. The character must be bare at the end, or
        // leftovers would show up in the next result.
        string Seen(Action use)
        {
            var seen = new SortedSet<string>(StringComparer.Ordinal);
            use();
            for (var i = 0; i < 40; i++, Engine.TurnSeconds(0.1f))
                seen.UnionWith(chara.AllBelow<EffectBase>().Select(static effect => effect.Id[3..]));
            Assert.Empty(chara.AllBelow<EffectBase>());
            return string.Join(' ', seen);
        }
    }
}

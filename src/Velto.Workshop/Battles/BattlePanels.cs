using Attribute = Velto.Attribute;

namespace Velto.Workshop;

/// <summary>The HUD of a battle without a fight, so that its panels can be put into any state.</summary>
[Delivered]
public sealed class BattlePanels : Component
{
    const int FullHp = 2980;
    const double WindUpSeconds = 4;

    public static InGameUIFacade Hud => InGameView.UI;

    protected override void OnWake()
    {
        Object.Anchor = Anchor.Fill;
        Object.Add<BattleDateTime>();
        Object.AddChild<InGameView>();
        InGameView.Data.BattleState = BattleState.WAVE_BATTLE;
    }

    public static T[] All<T>()
        where T : class => [.. Hud.Object.AllBelow<T>(inactive: true)];

    public static T Find<T>()
        where T : class => All<T>()[0];

    /// <summary>As a view does for each character of its user. The character's id is that of its looks.</summary>
    public static void Seat(
        InGameUserStatusBase panel,
        int index,
        string looks,
        Attribute attribute,
        float health,
        int fullHp = FullHp,
        EnemyGrade grade = EnemyGrade.NORMAL
    )
    {
        panel.SetupCharaStatus(index, looks);
        panel.OnChangeThumbnail(looks, looks, 0, grade);
        panel.OnChangeHp(looks, (int)(fullHp * health), fullHp);
        panel.OnChangeKp(looks, 62);
        panel.OnChangeActiveCharacter(looks, index == 0);
        panel.OnChangeIsDead(looks, health == 0);
        panel.OnChangeAttribute(looks, attribute);
        panel.OnChangeEnemyGrade(looks, grade);
    }

    public static IBuffStatus[] Buffs(params IEnumerable<SkillEffectType> effects) =>
        [
            .. effects.Select(static effect => new BuffStatus
            {
                Effect = effect,
                ValueX = 0.2,
                EndTime = TimeSpan.TicksPerMinute,
            }),
        ];

    public static ReserveEnemySkillInfo Announce(string name, SkillType type = SkillType.CHARGE) =>
        new(null!)
        {
            EnemySkill = new SkillData
            {
                Name = name,
                SkillType = type,
                SkillEffects = [new SkillEffectData { Target = EffectTarget.OTHER, Range = EffectRange.ALL }],
            },
            ExecuteTime = TimeSpan.FromSeconds(WindUpSeconds).Ticks,
        };
}

using static Velto.CharacterDefine;
using static Velto.EffectPosition;

namespace Velto.Workshop;

/// <summary>All the playable people beside their names, stopped in the middle of a blow with the effects of their attributes.</summary>
public sealed class Lineup : FightersPage
{
    const int COLUMNS = 3,
        ROWS = 4;
    const float UNIT = 196,
        GATHER = 0.3f,
        AFTER_BLOW = 0.04f;
    static readonly Vector2 Cell = new(360, 480);

    // csharpier-ignore
    static readonly Dictionary<string, (Face Face, int Gear)> Manners = new()
    {
        ["aria"] = (Face.SPL, 2), ["rolf"] = (Face.ANGRY, 1), ["fenn"] = (Face.SPL, 2), ["vela"] = (Face.NORMAL, 2), ["garrik"] = (Face.ANGRY, 2), ["mika"] = (Face.SMILE, 1),
        ["tibb"] = (Face.SMILE, 2), ["hepsa"] = (Face.ANGRY, 2), ["ambrel"] = (Face.CLOSE_EYES, 1), ["stint"] = (Face.NORMAL, 2), ["pell"] = (Face.SHY, 1), ["heft"] = (Face.ANGRY, 2),
    };

    readonly List<Fighter> _all = [];

    protected override IEnumerable<string?> Needs()
    {
        Object.Anchor = Anchor.Fill;
        Object.Add<Image>().Color = Color.Parse("0C2430");
        var cards = new SceneObject("Cards", Object);
        var seats = new SceneObject("Seats", Object);
        var names = new SceneObject("Names", Object);
        foreach (var (i, row) in Master.character.data.DistinctBy(static row => row.character_group).Index())
        {
            var who = row.character_id["character-".Length..];
            var info = Player(who);
            var middle = new Vector2(i % COLUMNS - (COLUMNS - 1) / 2f, (ROWS - 1) / 2f - i / COLUMNS) * Cell;
            var colour = EffectColorUtils.GetAttrColor(info.attribute);
            new SceneObject(who, cards) { Offset = middle, Size = Cell - new Vector2(8) }
                .Add<Image>()
                .Color = new(0.14f + colour.R * 0.12f, 0.22f + colour.G * 0.12f, 0.3f + colour.B * 0.12f);
            var (aside, turn) = info.AttackWeaponCategory switch
            {
                WeaponCategory.BOW => (45, 208),
                WeaponCategory.SLING => (45, 232),
                WeaponCategory.LANCE => (-50, 158),
                _ => (0, 160),
            };
            _all.Add(
                new(
                    info,
                    new(who, seats)
                    {
                        Position = new(middle.X + aside, middle.Y - 135, 0),
                        Rotation = Turn.Degrees(-12, 0, 0) * Turn.Degrees(0, turn, 0),
                    }
                )
            );
            var label = new SceneObject("Name", names)
            {
                Offset = middle + new Vector2(0, 28 - Cell.Y / 2),
                Size = new(Cell.X - 20, 40),
            }.Add<Label>();
            label.Text = $"{row.name} · {row.attribute}";
            label.Style = TextStyle.Named("bold28");
            label.Align = Alignment.Centre;
        }
        return ["Character", "ef/", "se_", .. _all.SelectMany(static one => one.Needs)];
    }

    protected override async Routine Load()
    {
        var manager = Object.Add<CharaSkillEffectManager>();
        foreach (var fighter in _all)
        {
            await Build(fighter);
            await Done(done =>
                CharaEffectLoader.Instance.LoadChainSkillSetting(
                    fighter.Info,
                    new() { audioTag = VeltoAudioManager.AudioTag.INGAME },
                    done,
                    null
                )
            );
        }
        await EffectLoader.TryLoad([.. _all.Select(CircleOf).Distinct()]);
        await Wait.Until(static () => !EffectLoader.Instance.IsLoading());
        foreach (var fighter in _all)
            Run(Strike(fighter, manager));
        await Wait.Seconds(1);
    }

    static string CircleOf(Fighter fighter) =>
        EffectColorUtils.GetAttrEffectTemplateName(EffectDefine.EF_MONSTER_SKILLMOVE, fighter.Info.attribute, EffectDefine.EffectLv.NONE)!;

    static async Routine Strike(Fighter by, CharaSkillEffectManager manager)
    {
        // Sizes and places are read in metres, before the seat is scaled to pixels.
        var info = by.Info;
        var hasHit = false;
        var (face, gear) = Manners.GetValueOrDefault(by.Place.Name, (Face.ANGRY, 2));
        var blow = new ChainSkillEffectData(
            by.Place,
            info,
            CharaEffectUtil.ResolveChainSgName(info),
            Attribute.SELF,
            SkillDependence.PHYSICAL_ATTACK,
            gear,
            true,
            false
        );
        var circle = new EffectData(by.Place)
        {
            id = CircleOf(by),
            position = by.At(EffectPosTypeWithChara.FOOT),
            scaleFactor = 0.8f * blow.modelScale,
            isMute = true,
        };
        by.Place.Scale = new(UNIT / MathF.Sqrt(blow.modelScale));
        // What reaches far in a battle must stay near its card.
        blow.modelScale *= 0.65f;
        // A shadow looks for the ground of the world, which a sheet lacks.
        by.Model.CharaRoot!.Shadow.Hide();
        by.Model.StopBlinkEye();
        by.Model.ChangeFace(face);
        EffectViewManager.Instance.PlayEffect(circle);
        await Wait.Seconds(GATHER);
        by.OnHit = () => hasHit = true;
        manager.ExecuteChainSkill(blow);
        by.Model.CharaAnim.PlayCharaAnimation(MotionOfGear[gear], 0);
        await Wait.Until(() => hasHit);
        await Wait.Seconds(AFTER_BLOW);
        by.Model.CharaAnim.PauseAnimation();
        foreach (var effect in by.Place.AllBelow<EffectBase>())
            effect.Pause();
    }
}

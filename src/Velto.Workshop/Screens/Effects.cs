using Velto.Content;

namespace Velto.Workshop;

/// <summary>Every effect beside its name, loaded and played as the game does it. Each stops for a while at its telling moment.</summary>
public sealed class Effects : ServedPage
{
    const int COLUMNS = 7,
        ROWS = 8;
    const float UNIT = 74,
        HOLD = 6;
    static readonly Vector2 Cell = new(154, 238);

    public int Page { get; set; }

    EffectRecipe[] Shown => [.. EffectList.All.Skip(Page * COLUMNS * ROWS).Take(COLUMNS * ROWS)];

    static string WeaponOf(EffectRecipe recipe) =>
        recipe.Id.Split('_') is [_, "pr", "aura", var kind, _] ? kind : CharacterDefine.WEAPON_SWORD;

    protected override IEnumerable<string?> Needs() => [.. Shown.Select(static recipe => $"ef/{recipe.Id}"), "se_"];

    protected override async Routine Load()
    {
        Object.Anchor = Anchor.Fill;
        Object.Add<Image>().Color = Color.Parse("2f4a62");
        await Answer.To(done =>
            EffectLoader.Instance.Load(
                new()
                {
                    effectAssetNames = [.. Shown.Select(static recipe => recipe.Id)],
                    onComplete = done,
                    onError = done,
                }
            )
        );
        var person = ContentStore.Read("chara/chara_human_001_L00_M00").Get<Template>()!;
        var stance = ContentStore.Read("mot_human_sword_clips").Get<Motion>("mot_human_sword_idle_loop")!;
        var seats = new SceneObject("Seats", Object);
        foreach (var (i, recipe) in Shown.Index())
        {
            var middle = new Vector2((i % COLUMNS - (COLUMNS - 1) / 2f) * Cell.X, ((ROWS - 1) / 2f - i / COLUMNS) * Cell.Y);
            Run(Play(recipe, Seat(recipe, new(recipe.Id, seats) { Offset = middle }, person, stance)));
            var label = new SceneObject("Name", Object)
            {
                Offset = middle + new Vector2(0, 16 - Cell.Y / 2),
                Size = new(Cell.X * 2 - 8, 44),
            }.Add<Label>();
            label.Text = recipe.Id[3..];
            label.Style = TextStyle.Named("bold28");
            label.Align = Alignment.Centre;
            label.Object.Scale = new(0.5f);
        }
        await Wait.Seconds(Shown.Max(static recipe => recipe.Moment));
    }

    // Whatever has a place in the world is seen from a little above, with somebody in it who shows its size.
    static EffectData Seat(EffectRecipe recipe, SceneObject cell, Template person, Motion stance)
    {
        if (recipe.Seat == EffectSeat.Screen)
            return new(cell) { position = new(0, 10, 0), scaleFactor = Cell.X * 0.47f };
        var unit = recipe.Seat switch
        {
            EffectSeat.Place => UNIT / 4,
            EffectSeat.Blow => UNIT * 0.62f,
            _ => UNIT,
        };
        var ground = new SceneObject("Ground", cell)
        {
            Position = new(recipe.Seat == EffectSeat.Blow ? -28 : 0, -62, 0),
            Scale = new(unit),
            Rotation = Turn.Degrees(-20, 0, 0) * Turn.Degrees(0, recipe.Seat == EffectSeat.Blow ? 130 : 180, 0),
        };
        if (recipe.Seat == EffectSeat.Weapon)
        {
            var hand = new SceneObject("Hand", ground)
            {
                Position = new(0.25f, 0.6f, 0),
                Rotation = Turn.Degrees(-65, -90, 0),
                Scale = new(1.4f),
            };
            ContentStore.Read($"{WeaponOf(recipe)}/prop_{WeaponOf(recipe)}_001_sr_wa").Get<Template>()!.Create(hand);
            return new(hand);
        }
        if (recipe.Seat != EffectSeat.Ground)
            person.Create<Animator>(ground).Play(0, stance);
        return new(ground)
        {
            position = new(
                0,
                recipe.Seat switch
                {
                    EffectSeat.Body or EffectSeat.Blow => 0.8f,
                    EffectSeat.OverHead => CharacterDefine.HEIGHT_HUMAN,
                    _ => 0,
                },
                0
            ),
            rotation = recipe.Seat == EffectSeat.Blow ? Turn.Degrees(0, 0, -25) : Quaternion.Identity,
            scaleFactor = recipe.Seat == EffectSeat.Body ? 0.85f : 1,
        };
    }

    static async Routine Play(EffectRecipe recipe, EffectData data)
    {
        data.id = recipe.Id;
        data.isMute = true;
        while (EffectViewManager.Instance.PlayEffect(data) is { } effect)
        {
            // Those of the screen differ a thousandfold in their own size.
            if (recipe.Seat == EffectSeat.Screen)
                effect.Scale(data.scaleFactor * data.scaleFactor / effect.Object.Get<Effect>()!.Size);
            await Wait.Seconds(recipe.Moment);
            effect.Pause();
            await Wait.Seconds(HOLD - recipe.Moment);
            effect.Play();
            await Wait.Seconds(HOLD / 2);
            effect.Stop();
            await Wait.Until(() => effect.IsIdle);
        }
    }
}

static class EffectsSamples
{
    [Sample]
    static void Hits(Effects sheet) => sheet.Page = 0;

    [Sample]
    static void Blows(Effects sheet) => sheet.Page = 1;

    [Sample]
    static void Weapons(Effects sheet) => sheet.Page = 2;

    [Sample]
    static void Auras(Effects sheet) => sheet.Page = 3;

    [Sample]
    static void Figures(Effects sheet) => sheet.Page = 4;

    [Sample]
    static void Menus(Effects sheet) => sheet.Page = 5;

    [Sample]
    static void Draws(Effects sheet) => sheet.Page = 6;
}

using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>A sheet of squares, each with a name below whatever stands in it.</summary>
public abstract class ModelSheet : Component
{
    static readonly Lazy<GameData> Rows = new(static () => GameData.Load(GameDataFolder.Of("")));

    int _columns,
        _filled;
    Vector2 _cell;

    protected static GameData Data => Rows.Value;
    protected static CharacterMasterResponseData[] Cast => [.. Data.All<CharacterMasterResponseData>()];

    protected static string Awake(string assetId) => assetId.Replace("L00", "L01", StringComparison.Ordinal);

    protected static string WeaponOf(CharacterMasterResponseData who) =>
        Data.All<WeaponMasterResponseData>().First(row => row.weapon_id == who.effect_weapon_id).asset_id;

    protected static string KindOf(string propId) => propId.Split('_')[1];

    /// <summary>Makes all that the sheet needs side by side, which is quicker than one by one.</summary>
    protected void Begin(int columns, int rows, IEnumerable<string> paths)
    {
        _columns = columns;
        _cell = new(1080f / columns, 1920f / rows);
        new SceneObject("Ground", Object) { Size = new(1080, 1920) }
            .Add<Image>()
            .Color = Color.Parse("86AEBE");
        ContentStore.Make(paths.Distinct().Select(Catalogue.Find).OfType<ContentItem>());
    }

    protected SceneObject Cell(string name)
    {
        var (row, column) = Math.DivRem(_filled++, _columns);
        var cell = new SceneObject("Cell", Object)
        {
            Size = _cell,
            Offset = new(-540 + _cell.X * (column + 0.5f), 960 - _cell.Y * (row + 0.5f)),
        };
        var label = new SceneObject("Name", cell) { Size = new(1000, 26), Offset = new(0, 14 - _cell.Y / 2) }.Add<Label>();
        label.Text = name;
        label.Align = Alignment.Centre;
        label.Color = Color.Parse("0C2430");
        label.Style = new() { Face = TextFace.Heavy, Size = Math.Clamp(_cell.X / 11, 14, 22) };
        return cell;
    }

    /// <summary>Stands on the cell's name, that many pixels to the metre, and stays at that time of its motion.</summary>
    protected Animator Stand(SceneObject cell, string assetId, float size, float turn, Motion motion, float time = 0, string? weapon = null)
    {
        var figure = ContentStore.Read($"chara/{assetId}").Get<Template>()!.Create<Animator>(cell);
        figure.Object.Scale *= size;
        figure.Object.Position = new(0, 36 - _cell.Y / 2, _filled % 2 * 200);
        figure.Object.Rotation = Turn.Degrees(0, turn, 0);
        if (weapon is not null)
            figure
                .Object.Add<HumanoidCharaWeapons>()
                .AddWeapon(ContentStore.Read($"{KindOf(weapon)}/{weapon}").Get<Template>(), assetId.Split('_')[1], EquipWeaponType.MAIN);
        figure.Hold(motion, time);
        return figure;
    }

    protected static void Express(Animator figure, CharacterDefine.Face face, CharacterDefine.Mouth? mouth = null)
    {
        var skin = figure
            .Object.AllBelow<Model>()
            .SelectMany(static model => model.Materials)
            .First(static material => material.Name.Contains("_face_tex", StringComparison.Ordinal));
        skin.Set("_UVOfstEye", FaceTextureDefine.UV_EYE[(int)face]);
        skin.Set("_UVOfstMouth", FaceTextureDefine.UV_MOUTH[(int?)mouth ?? (face == CharacterDefine.Face.CLOSE_EYES ? 0 : (int)face)]);
    }

    protected static Motion Common(string key) => ContentStore.Read($"mot_human_common_{key}").Get<Motion>()!;

    protected static Motion Armed(string weapon, string key) => Clip($"mot_human_{CharacterDefine.ResolveWeaponName(KindOf(weapon))}", key);

    protected static Motion Clip(string set, string key) => ContentStore.Read($"{set}_clips").Get<Motion>($"{set}_{key}")!;

    protected void Picture(string name, string path)
    {
        var picture = new SceneObject("Picture", Cell(name))
        {
            Size = new(MathF.Min(_cell.X - 12, _cell.Y - 26)),
            Offset = new(0, 13),
        }.Add<Image>();
        picture.Sprite = ContentStore.Read(path).Get<Texture>();
    }
}

using Attribute = Velto.Attribute;

namespace Velto.Workshop;

/// <summary>What the samples of widgets share.</summary>
static class Showing
{
    public static readonly Action Nothing = static () => { };
    public static readonly Attribute[] Attributes =
    [
        Attribute.FIRE,
        Attribute.WATER,
        Attribute.WIND,
        Attribute.EARTH,
        Attribute.LIGHT,
        Attribute.DARK,
    ];
    public static readonly Rarity[] Rarities = [Rarity.N, Rarity.R, Rarity.SR, Rarity.SSR];
    public static readonly SkillCategory[] Categories = Enum.GetValues<SkillCategory>()[1..];

    /// <summary>Lays a finger on it that is never lifted.</summary>
    public static void Press(VeltoButtonBase button)
    {
        button.OnClickHandler ??= Nothing;
        button.Run(Hold());

        // Only one button answers at a time.
        async Routine Hold()
        {
            await Wait.Until(static () => !ClickBlockManager.Ready.PointerDownBlock.IsOn);
            button.OnPointerDown(new());
        }
    }

    /// <summary>One widget for each value, side by side.</summary>
    public static void Each<TWidget, TValue>(TWidget first, IReadOnlyList<TValue> values, Action<TWidget, TValue> fill, float gap = 12)
        where TWidget : Component
    {
        var row = new List<SceneObject>();
        var x = 0f;
        foreach (var value in values)
        {
            var widget = row.Count == 0 ? first : first.Object.Parent!.AddChild<TWidget>();
            fill(widget, value);
            var width = widget.Object.Size.X * widget.Object.Scale.X;
            widget.Object.Offset = new(x + width / 2, 0);
            x += width + gap;
            row.Add(widget.Object);
        }
        foreach (var widget in row)
            widget.Offset -= new Vector2((x - gap) / 2, 0);
    }

    /// <summary>Keeps its neighbours away from what reaches beyond its rectangle.</summary>
    public static T Room<T>(T widget, float width, float height)
        where T : Component
    {
        new SceneObject("Room", widget.Object.Parent).Size = new(width, height);
        return widget;
    }

    /// <summary>For what has no look of its own.</summary>
    public static Image Paint(Component widget, string sprite, float width, float height)
    {
        var image = widget.Object.GetOrAdd<Image>();
        image.Sprite = Sprite.Named(sprite);
        widget.Object.Size = new(width, height);
        return image;
    }

    /// <summary>The look of a picture that can't be had, without asking the delivery for it.</summary>
    public static void Miss(VeltoRawImage image) => image.UpdateImage((LoadAssetBundleInfo?)null, null);

    /// <summary>The look of a picture that is on its way.</summary>
    public static void KeepLoading(VeltoRawImage image)
    {
        image.CancelLoading();
        image.ResetImage();
    }
}

namespace Velto;

/// <summary>Stacks the active blocks below it from the top down and grows to fit; stacks inside are laid out first.</summary>
[Spare(typeof(Flow))]
public class StackLayout : Component
{
    public bool resizeEnable = true;

    /// <summary>Around this block in its parent's stack.</summary>
    public float marginTop,
        marginBottom;

    /// <summary>Around the blocks in this one.</summary>
    public float paddingTop,
        paddingBottom;

    public StackLayout Root => Object.Parent?.Get<StackLayout>()?.Root ?? this;

    public void UpdateLayout()
    {
        var y = paddingTop;
        var any = false;
        foreach (var child in Object.Children)
        {
            if (!child.Active || child.Get<StackLayout>() is not { } block)
                continue;
            block.UpdateLayout();
            y += block.marginTop;
            child.Offset = child.Offset with { Y = -y };
            y += child.Size.Y + block.marginBottom;
            any = true;
        }
        if (any && resizeEnable)
            Object.Size = Object.Size with { Y = y + paddingBottom };
    }
}

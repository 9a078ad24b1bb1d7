using Attribute = Velto.Attribute;

namespace Velto.Workshop;

/// <summary>The widgets that explain characters, weapons and skills, on one sheet.</summary>
public sealed class WidgetDetails : Component
{
    protected override void OnWake()
    {
        Object.Anchor = Anchor.Fill;
        var factory = CommonUIFactory.Instance;
        Put(factory.CreateCharacterParameterBox(Object, Examples.Character), 540, 240);
        var box = Put(factory.CreateWeaponParameterBox(Object, Examples.Weapon), 540, 760);
        box.ShowTargetPage(2);
        Put(factory.CreateLargeDiffNumber(Object, "Power", LabelType.NONE, null), 340, 1270).SetNumber(4200, 4820);
        Put(factory.CreateLargeLabeledNumber(Object, "Gold", LabelType.GOLD, null), 340, 1350).SetNumber(128640);
        Put(Object.AddChild<TotalPowerLabel>(), 850, 1270).UpdateValue(48260);
        var filter = Put(Object.AddChild<CheckBoxGroup>(), 540, 1500);
        filter.InitAttributeCheckGroup([Attribute.FIRE, Attribute.DARK], null);
        Put(Object.AddChild<ActiveSkillIconList>(), 480, 1740).UpdateData([.. Examples.Chains, Examples.Charges[0]]);
        var popup = Put(factory.CreateActiveSkillDescriptionPopup(Object, null), 540, 1110);
        popup.Show();
        popup.UpdateData(Examples.Charges[1], 4);
    }

    static T Put<T>(T widget, float x, float y) where T : Component
    {
        (widget.Object.Anchor, widget.Object.Pivot) = (Anchor.TopLeft, new(0.5f));
        widget.Object.Offset = new(x, -y);
        return widget;
    }
}

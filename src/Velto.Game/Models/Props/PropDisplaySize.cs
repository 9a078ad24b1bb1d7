namespace Velto;

/// <summary>On the model of a weapon that is larger or smaller in the hand than the layout tables expect of its kind.</summary>
public class PropDisplaySize : Component
{
    public float scale = 1;
}

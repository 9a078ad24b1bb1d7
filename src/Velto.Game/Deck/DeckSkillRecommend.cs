namespace Velto;

/// <summary>A skill on trial for a recommended deck.</summary>
public class DeckSkillRecommend
{
    public IUserDeckActiveSkillSetData userSkill = null!;
    public double rating;
}

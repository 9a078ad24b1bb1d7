namespace Velto;

/// <summary>The weapons that have a skill tree.</summary>
public class SkillTreeGridListView : WeaponGridListView;

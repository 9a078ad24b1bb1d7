namespace Velto;

/// <summary>Puts all characters of a labyrinth's user on the field, and lets the player tap his enemies.</summary>
public class BattleLabyrinthUserView : BattleLabyrinthUserViewBase
{
    protected override void BattleCharactersAdded(View view)
    {
        if (view is not BattleLabyrinthCharacterView labyrinthView)
            return;
        var character = view.Object.GetOrAdd<InGameLabyrinthCharacter>();
        // First: its place on the field goes by its number.
        labyrinthView.Number(character);
        AddCharacter(labyrinthView, character);
        SetupCharacterEventHandler(labyrinthView, character);
    }

    public void SetupCharacterEventHandler(BattleLabyrinthCharacterView? view, InGameLabyrinthCharacter? chara)
    {
        if (view != null && chara != null)
            chara.RegisterOnTapCharacterEvent(view.ExecuteChangeMyTargetingCharacter, ExecuteReleaseForceTargetting);
    }

    protected override void IsAutoModeChanged(bool value) => _user.SetIsAutoMode(value);
}

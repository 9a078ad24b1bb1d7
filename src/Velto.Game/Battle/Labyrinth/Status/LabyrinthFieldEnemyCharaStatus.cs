namespace Velto;

/// <summary>Over an enemy in the labyrinth: pale and nameless unless it is the player's target.</summary>
public class LabyrinthFieldEnemyCharaStatus : FieldEnemyCharaStatus
{
    const float OTHER_ALPHA = 0.6f;

    [Scene]
    TargetedMarker _marker;

    SceneObject _canvasGroup => Object;

    public void OnChangeIsTargetedEnemy(bool isTargetedEnemy)
    {
        _canvasGroup.Alpha = isTargetedEnemy ? 1 : OTHER_ALPHA;
        _nameText.Live?.Enabled = isTargetedEnemy;
        if (isTargetedEnemy)
            _marker.Show();
        else
            _marker.Hide();
    }
}

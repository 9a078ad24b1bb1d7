namespace Velto;

/// <summary>The golden frame around the skills of the labyrinth's party.</summary>
public class LabyrinthUIOrnament : Component
{
    const float SLIDE_DURATION = 0.2f;
    static readonly Vector2 SHOW_POSITION_SIDE_TOP = new(520, -241.1f),
        SHOW_POSITION_SIDE_BOTTOM = new(570.9f, -721.2f),
        SHOW_POSITION_BOTTOM = Vector2.Zero,
        HIDE_POSITION_SIDE_TOP = new(920, 34),
        HIDE_POSITION_SIDE_BOTTOM = new(880, -868),
        HIDE_POSITION_BOTTOM = new(0, -232);

    /// <summary>The right ones lie in a mirrored parent.</summary>
    [Scene]
    SceneObject _leftTop,
        _leftBottom,
        _rightTop,
        _rightBottom,
        _bottom;

    public void Show(float moveDelay)
    {
        Slide(SHOW_POSITION_SIDE_TOP, SHOW_POSITION_SIDE_BOTTOM, SHOW_POSITION_BOTTOM, moveDelay);
        Object.FadeTo(1, SLIDE_DURATION).Delay(moveDelay).Tag(this);
    }

    // Its ends reach into the screen from where it hides.
    public void Hide()
    {
        Slide(HIDE_POSITION_SIDE_TOP, HIDE_POSITION_SIDE_BOTTOM, HIDE_POSITION_BOTTOM, 0);
        Object.FadeTo(0, SLIDE_DURATION).Tag(this);
    }

    void Slide(Vector2 top, Vector2 lower, Vector2 bottom, float delay)
    {
        Tween.Stop(this);
        Move(_leftTop, top);
        Move(_rightTop, top);
        Move(_leftBottom, lower);
        Move(_rightBottom, lower);
        Move(_bottom, bottom);

        void Move(SceneObject piece, Vector2 goal) => piece.MoveTo(goal, SLIDE_DURATION).Delay(delay).Tag(this);
    }
}

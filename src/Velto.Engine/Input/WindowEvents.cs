using SDL;
using static SDL.SDL3;

namespace Velto;

/// <summary>Hands what the window hears to the pointer and the keys, in canvas pixels.</summary>
sealed unsafe class WindowEvents
{
    // csharpier-ignore
    static readonly Dictionary<SDL_Keycode, EditKey> Keys = new()
    {
        [SDL_Keycode.SDLK_LEFT] = EditKey.Left, [SDL_Keycode.SDLK_RIGHT] = EditKey.Right, [SDL_Keycode.SDLK_UP] = EditKey.Up, [SDL_Keycode.SDLK_DOWN] = EditKey.Down,
        [SDL_Keycode.SDLK_HOME] = EditKey.Home, [SDL_Keycode.SDLK_END] = EditKey.End, [SDL_Keycode.SDLK_BACKSPACE] = EditKey.Backspace,
        [SDL_Keycode.SDLK_DELETE] = EditKey.Delete, [SDL_Keycode.SDLK_RETURN] = EditKey.Return, [SDL_Keycode.SDLK_KP_ENTER] = EditKey.Return,
    };

    // csharpier-ignore
    static readonly Dictionary<SDL_Keycode, EditKey> Commands = new()
    {
        [SDL_Keycode.SDLK_A] = EditKey.SelectAll, [SDL_Keycode.SDLK_C] = EditKey.Copy, [SDL_Keycode.SDLK_X] = EditKey.Cut, [SDL_Keycode.SDLK_V] = EditKey.Paste,
    };

    readonly Engine _engine;
    readonly SDL_Window* _window;
    readonly List<SDL_FingerID> _fingers = [];
    TextInput? _typed;
    Vector2 _typedAt;
    bool _isComposing;

    public bool IsClosed { get; private set; }
    public bool IsMinimised => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;

    public WindowEvents(Engine engine, Display display)
    {
        _engine = engine;
        _window = display.Window;
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_StopTextInput(_window);
    }

    /// <summary>Takes what has come; with a patience it waits that long for something to come.</summary>
    public void Take(int patience = 0)
    {
        SDL_Event e;
        if (patience > 0 && SDL_WaitEventTimeout(&e, patience))
            Hear(e);
        while (SDL_PollEvent(&e))
            Hear(e);
        FollowTyping();
    }

    void Hear(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                IsClosed = true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Tell(PointerState.Kind.Move, 0, e.motion.x, e.motion.y);
                _engine.Pointer.IsMouse = true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Tell(PointerState.Kind.Down, 0, e.button.x, e.button.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Tell(PointerState.Kind.Up, 0, e.button.x, e.button.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_X1:
                Pointer.PressBack();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                var turned = e.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -e.wheel.y : e.wheel.y;
                _engine.Pointer.Queue(new(PointerState.Kind.Wheel, 0, ToCanvas(e.wheel.mouse_x, e.wheel.mouse_y), turned));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Screen.ChangeFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Screen.ChangeFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                _engine.Pointer.IsMouse = false;
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN
            or SDL_EventType.SDL_EVENT_FINGER_MOTION
            or SDL_EventType.SDL_EVENT_FINGER_UP
            or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                HearFinger(e);
                break;
            case SDL_EventType.SDL_EVENT_DISPLAY_REMOVED
            or SDL_EventType.SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED
            or SDL_EventType.SDL_EVENT_DISPLAY_USABLE_BOUNDS_CHANGED:
                _engine.Display?.FitDesktop();
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                _isComposing = false;
                Keyboard.Type(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                var composed = e.edit.GetText() ?? "";
                _isComposing = composed != "";
                Keyboard.Compose(composed);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                HearKey(e.key.key, e.key.mod, e.key.repeat);
                break;
        }
    }

    void HearKey(SDL_Keycode key, SDL_Keymod mod, bool repeat)
    {
        var command = (mod & (OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL)) != 0;
        var isAlt = (mod & SDL_Keymod.SDL_KMOD_ALT) != 0;
        if (key == SDL_Keycode.SDLK_F11 || (isAlt && key == SDL_Keycode.SDLK_RETURN))
        {
            if (!repeat)
                SDL_SetWindowFullscreen(_window, (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) == 0);
        }
        else if (_isComposing) // the field hears of it later than of the key that ends it
            return; // the input method has the keys
        else if (key is SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK)
            Pointer.PressBack(); // also while it is held: its rest sets the pace
        else if (command && !isAlt && Commands.TryGetValue(key, out var act)) // both together write "ą" in Poland
            Keyboard.Press(act);
        else if (Keys.TryGetValue(key, out act))
            Keyboard.Press(act, (mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0, command || isAlt);
    }

    void HearFinger(in SDL_Event e)
    {
        var finger = e.tfinger.fingerID;
        var id = _fingers.IndexOf(finger);
        var kind = e.Type switch
        {
            SDL_EventType.SDL_EVENT_FINGER_DOWN => PointerState.Kind.Down,
            SDL_EventType.SDL_EVENT_FINGER_MOTION => PointerState.Kind.Move,
            SDL_EventType.SDL_EVENT_FINGER_UP => PointerState.Kind.Up,
            _ => PointerState.Kind.Cancel,
        };
        if (kind == PointerState.Kind.Down && id < 0)
        {
            id = _fingers.IndexOf(default);
            if (id < 0)
            {
                id = _fingers.Count;
                _fingers.Add(finger);
            }
            else
                _fingers[id] = finger;
            _engine.Pointer.IsMouse = false;
        }
        if (id < 0)
            return;
        int width,
            height;
        SDL_GetWindowSize(_window, &width, &height);
        Tell(kind, id, e.tfinger.x * width, e.tfinger.y * height);
        if (kind is PointerState.Kind.Up or PointerState.Kind.Cancel)
            _fingers[id] = default;
    }

    void Tell(PointerState.Kind kind, int id, float x, float y)
    {
        var at = ToCanvas(x, y);
        if (kind == PointerState.Kind.Down && (Math.Abs(at.X) > Screen.Size.X / 2 || Math.Abs(at.Y) > Screen.Size.Y / 2))
            return; // beside the canvas
        _engine.Pointer.Queue(new(kind, id, at));
    }

    (Vector2 Middle, float Scale) Canvas()
    {
        int width,
            height;
        SDL_GetWindowSize(_window, &width, &height);
        return (new(width / 2f, height / 2f), Math.Max(1e-3f, Math.Min(width / Screen.Size.X, height / Screen.Size.Y)));
    }

    Vector2 ToCanvas(float x, float y)
    {
        var (middle, scale) = Canvas();
        return new((x - middle.X) / scale, (middle.Y - y) / scale);
    }

    // The system's input method runs only while something is typed, and opens its window at the caret.
    void FollowTyping()
    {
        var typed = _engine.Keys.Focused.Live;
        if (typed != _typed)
        {
            _isComposing = false;
            if (typed is null)
                SDL_StopTextInput(_window);
            else
                SDL_StartTextInput(_window);
            _typed = typed;
        }
        if (typed is null || typed.CaretOnCanvas is var at && at == _typedAt)
            return;
        _typedAt = at;
        var (middle, scale) = Canvas();
        var area = new SDL_Rect
        {
            x = (int)(middle.X + at.X * scale),
            y = (int)(middle.Y - (at.Y + 30) * scale),
            w = 2,
            h = (int)(60 * scale),
        };
        SDL_SetTextInputArea(_window, &area, 0);
    }
}

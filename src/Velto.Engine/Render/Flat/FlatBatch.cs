using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Velto;

/// <summary>An area of real pixels, from the lower left corner.</summary>
readonly record struct PixelBox(int X, int Y, int Width, int Height)
{
    public PixelBox Cut(PixelBox other)
    {
        var x = Math.Max(X, other.X);
        var y = Math.Max(Y, other.Y);
        return new(
            x,
            y,
            Math.Max(0, Math.Min(X + Width, other.X + other.Width) - x),
            Math.Max(0, Math.Min(Y + Height, other.Y + other.Height) - y)
        );
    }
}

/// <summary>Collects what a camera sees in one buffer, sends it once and draws it with one shader.</summary>
sealed unsafe class FlatBatch
{
    enum Step : byte
    {
        Draw,
        Solids,
        Mark,
        Unmark,
    }

    struct Command
    {
        public Step Step;
        public bool InSpace;
        public int First,
            End,
            Level,
            FirstPicture,
            Pictures;
        public PixelBox Box;
        public Page? Sprites,
            Glyphs;
        public Texture? Mask;
    }

    readonly GL _gl;
    readonly VertexStream _stream;
    readonly uint _array,
        _indices;
    readonly FlatProgram _whole;
    readonly FlatProgram? _withoutPictures,
        _withOnePicture;
    readonly int _mostPictures = FlatProgram.MOST_PICTURES;
    FlatProgram? _used;
    readonly List<Command> _commands = [];
    readonly List<Solid> _solids = [];
    readonly List<Texture> _pictures = [];
    FlatVertex[] _vertices = new FlatVertex[16384];
    int _count,
        _quads;
    Command _open;

    /// <summary>Where the next corners may be seen, and how many shaped clips hold them.</summary>
    public PixelBox Box;
    public int Level;

    /// <summary>Hidden by what solid things stand before them.</summary>
    public bool InSpace;

    /// <summary>Of the last picture, for the curious.</summary>
    public int DrawCalls { get; private set; }

    public FlatBatch(Display display)
    {
        _gl = display.Gl;
        // A graphics card is best served by few calls, the processor by small shaders.
        if (display.PaintsByProcessor)
        {
            _mostPictures = 1;
            _withoutPictures = new(display, pictures: 0, masks: false);
            _withOnePicture = new(display, pictures: 1, masks: false);
        }
        _whole = new(display, _mostPictures, masks: true);

        _array = _gl.GenVertexArray();
        _stream = new(_gl);
        _indices = _gl.GenBuffer();
        _gl.BindVertexArray(_array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _stream.Buffer);
        _gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
        var size = (uint)sizeof(FlatVertex);
        for (uint i = 0; i < 6; i++)
            _gl.EnableVertexAttribArray(i);
        _gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, size, (void*)0);
        _gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, size, (void*)12);
        _gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, size, (void*)20);
        _gl.VertexAttribPointer(3, 4, VertexAttribPointerType.UnsignedByte, true, size, (void*)24);
        _gl.VertexAttribPointer(4, 2, VertexAttribPointerType.UnsignedShort, true, size, (void*)28);
        _gl.VertexAttribIPointer(5, 1, VertexAttribIType.UnsignedInt, size, (void*)32);
    }

    /// <summary>Which of the shader's pictures a source is: none, a page of sprites, one of glyphs, or a picture of its own.</summary>
    public static uint UnitOf(object? source) =>
        source switch
        {
            null => 0,
            Page { Coloured: true } => 1,
            Page => 2,
            _ => 3,
        };

    public void Add(FlatShape shape, in Matrix4x4 place, float alpha, Texture? mask)
    {
        var corners = shape.Vertices;
        if (corners.Length == 0)
            return;
        Reserve(corners.Length);
        var first = 0;
        foreach (var run in shape.Runs)
        {
            if (run.Source is Texture { IsDestroyed: true })
            {
                first = run.End;
                continue;
            }
            var slot = (uint)Use(run.Source, mask) << 8;
            var from = corners[first..run.End];
            var to = _vertices.AsSpan(_count, from.Length);
            var x = new Vector3(place.M11, place.M12, place.M13);
            var y = new Vector3(place.M21, place.M22, place.M23);
            var at = place.Translation;
            for (var i = 0; i < from.Length; i++)
            {
                to[i] = from[i];
                to[i].At = from[i].At.X * x + from[i].At.Y * y + at;
                to[i].How |= slot;
            }
            if (alpha < 1)
                for (var i = 0; i < to.Length; i++)
                    to[i].Color = to[i].Color & 0xFFFFFF | (uint)((to[i].Color >> 24) * alpha + 0.5f) << 24;
            _count += from.Length;
            first = run.End;
        }
    }

    void Reserve(int corners)
    {
        if (_count + corners > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(_vertices.Length * 2, _count + corners));
    }

    /// <returns>The place of a picture of its own among those of the call.</returns>
    int Use(object? source, Texture? mask)
    {
        var page = source as Page;
        var sprites = page is { Coloured: true } ? page : null;
        var glyphs = page is { Coloured: false } ? page : null;
        var picture = source as Texture;
        if (
            _open.Step != Step.Draw
            || _open.Box != Box
            || _open.Level != Level
            || _open.InSpace != InSpace
            || Differs(_open.Sprites, sprites)
            || Differs(_open.Glyphs, glyphs)
            || Differs(_open.Mask, mask)
            || _mostPictures == 1 && (_open.Pictures > 0) != (picture is not null)
        )
            Close(Step.Draw);
        var slot = picture is null ? 0 : SlotOf(picture);
        _open.Sprites ??= sprites;
        _open.Glyphs ??= glyphs;
        _open.Mask ??= mask;
        return slot;

        static bool Differs(object? has, object? wants) => has is not null && wants is not null && !ReferenceEquals(has, wants);
    }

    int SlotOf(Texture picture)
    {
        for (var i = 0; i < _open.Pictures; i++)
            if (ReferenceEquals(_pictures[_open.FirstPicture + i], picture))
                return i;
        if (_open.Pictures == _mostPictures)
            Close(Step.Draw);
        _pictures.Add(picture);
        return _open.Pictures++;
    }

    void Close(Step next)
    {
        _open.End = _open.Step == Step.Solids ? _solids.Count : _count;
        if (_open.End > _open.First)
            _commands.Add(_open);
        _open = new()
        {
            Step = next,
            First = next == Step.Solids ? _solids.Count : _count,
            Box = Box,
            Level = Level,
            InSpace = InSpace,
            FirstPicture = _pictures.Count,
        };
    }

    /// <summary>A model or an effect; those that follow each other share a depth buffer.</summary>
    public void Add(Component solid, float alpha)
    {
        if (_open.Step != Step.Solids || _open.Box != Box)
            Close(Step.Solids);
        _solids.Add(new(solid, alpha));
    }

    /// <summary>The next model or effect lies over those before it, whatever their depth.</summary>
    public void EndSolids()
    {
        if (_open.Step == Step.Solids)
            Close(Step.Draw);
    }

    /// <summary>From now on only what lies inside the shape, or outside, is seen.</summary>
    public void Mark(FlatShape shape, in Matrix4x4 place, bool inverted)
    {
        if (inverted)
        {
            Close(Step.Mark);
            Everything();
        }
        Close(inverted ? Step.Unmark : Step.Mark);
        if (inverted)
            _open.Level++;
        Reserve(shape.Vertices.Length);
        foreach (var corner in shape.Vertices)
            _vertices[_count++] = corner with { At = Vector3.Transform(corner.At, place), Color = uint.MaxValue };
        foreach (var run in shape.Runs)
            if (run.Source is Texture picture)
                SlotOf(picture);
            else
                _open.Sprites = run.Source as Page;
        Close(Step.Draw);
        Level++;
        _open.Level = Level;
    }

    /// <summary>Ends the last <see cref="Mark"/>.</summary>
    public void Unmark()
    {
        Close(Step.Unmark);
        Everything();
        Level--;
        Close(Step.Draw);
    }

    void Everything()
    {
        Reserve(4);
        const float far = 1e5f;
        foreach (var at in (ReadOnlySpan<Vector2>)[new(-far, -far), new(-far, far), new(far, far), new(far, -far)])
            _vertices[_count++] = new() { At = new(at, 0), Color = uint.MaxValue };
    }

    /// <summary>Draws everything and begins anew.</summary>
    public void Flush(in Matrix4x4 view, Action<ReadOnlySpan<Solid>, PixelBox> drawSolids)
    {
        Close(Step.Draw);
        DrawCalls = _commands.Count;
        if (DrawCalls == 0)
            return;
        var firstCorner = _stream.Write(_vertices.AsSpan(0, _count));
        ProvideIndices();
        Ready();
        foreach (ref var command in CollectionsMarshal.AsSpan(_commands))
        {
            var box = command.Box;
            if (box.Width == 0 || box.Height == 0)
                continue;
            _gl.Scissor(box.X, box.Y, (uint)box.Width, (uint)box.Height);
            if (command.Step == Step.Solids)
            {
                drawSolids(CollectionsMarshal.AsSpan(_solids)[command.First..command.End], box);
                Ready();
                continue;
            }
            // A picture that goes to the graphics memory only now is bound on the way: so its unit comes first.
            Unit(0);
            if (command.Sprites is { } sprites)
                Bind(sprites.Id(_gl));
            Unit(1);
            if (command.Glyphs is { } glyphs)
                Bind(glyphs.Id(_gl));
            Unit(2);
            if (command.Mask is { } mask)
                Bind(mask.Id(_gl));
            for (var i = 0; i < command.Pictures; i++)
            {
                Unit(3 + i);
                Bind(_pictures[command.FirstPicture + i].Id(_gl));
            }
            UseProgram(command, view);
            Hold(command);
            _gl.DrawElementsBaseVertex(
                PrimitiveType.Triangles,
                (uint)(command.End - command.First) / 4 * 6,
                DrawElementsType.UnsignedInt,
                (void*)(command.First / 4 * 6 * sizeof(uint)),
                firstCorner
            );
        }
        _commands.Clear();
        _solids.Clear();
        _pictures.Clear();
        _count = 0;
        _open = default;
    }

    public void EndFrame() => _stream.EndFrame();

    void Unit(int number) => _gl.ActiveTexture(TextureUnit.Texture0 + number);

    void Bind(uint texture) => _gl.BindTexture(TextureTarget.Texture2D, texture);

    void UseProgram(in Command command, in Matrix4x4 view)
    {
        var isPlain = command is { Step: Step.Draw, Mask: null };
        var small = command.Pictures == 0 ? _withoutPictures : _withOnePicture;
        var program = isPlain && small is not null ? small : _whole;
        if (program == _used)
            return;
        _used = program;
        _gl.UseProgram(program.Id);
        fixed (Matrix4x4* m = &view)
            _gl.UniformMatrix4(program.View, 1, false, (float*)m);
    }

    // Shaped clips count in the stencil: what may be seen has the number of the clips around it.
    void Hold(in Command command)
    {
        var marks = command.Step != Step.Draw;
        if (command.Level == 0 && !marks)
            _gl.Disable(EnableCap.StencilTest);
        else
        {
            _gl.Enable(EnableCap.StencilTest);
            _gl.StencilFunc(StencilFunction.Equal, command.Level, 0xFF);
            _gl.StencilOp(
                StencilOp.Keep,
                StencilOp.Keep,
                command.Step switch
                {
                    Step.Mark => StencilOp.Incr,
                    Step.Unmark => StencilOp.Decr,
                    _ => StencilOp.Keep,
                }
            );
        }
        _gl.ColorMask(!marks, !marks, !marks, !marks);
        _gl.Uniform1(_used!.Cut, marks ? 0.5f : 0);
        if (command.InSpace)
            _gl.Enable(EnableCap.DepthTest);
        else
            _gl.Disable(EnableCap.DepthTest);
    }

    void Ready()
    {
        _used = null;
        _gl.BindVertexArray(_array);
        _gl.Enable(EnableCap.Blend);
        _gl.BlendEquation(BlendEquationModeEXT.FuncAdd);
        _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        _gl.Enable(EnableCap.ScissorTest);
        _gl.Disable(EnableCap.CullFace);
        _gl.DepthMask(false);
        _gl.DepthFunc(DepthFunction.Lequal);
        _gl.StencilMask(0xFF);
    }

    void ProvideIndices()
    {
        if (_quads * 4 >= _count)
            return;
        _quads = _vertices.Length / 4;
        var indices = new uint[_quads * 6];
        for (uint quad = 0, i = 0; quad < _quads; quad++)
            foreach (var corner in (ReadOnlySpan<uint>)[0, 1, 2, 2, 3, 0])
                indices[i++] = quad * 4 + corner;
        _gl.BindVertexArray(_array);
        fixed (uint* from = indices)
            _gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(indices.Length * sizeof(uint)), from, BufferUsageARB.StaticDraw);
    }
}

/// <summary>A model or an effect on its way to the screen, with the alpha of the tree above it.</summary>
readonly record struct Solid(Component What, float Alpha);

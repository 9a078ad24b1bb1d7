using Silk.NET.OpenGL;

namespace Velto;

/// <summary>A shader program that knows where its values are.</summary>
sealed class SpaceProgram
{
    readonly GL _gl;
    readonly uint _id;
    readonly Dictionary<string, int> _places = [];

    public SpaceProgram(Display display, string vertex, string fragment)
    {
        _gl = display.Gl;
        _id = display.Program(vertex, fragment);
        var block = _gl.GetUniformBlockIndex(_id, "Skeleton");
        if (block != uint.MaxValue)
            _gl.UniformBlockBinding(_id, block, 0);
    }

    public void Use() => _gl.UseProgram(_id);

    int Place(string name) => _places.TryGetValue(name, out var place) ? place : _places[name] = _gl.GetUniformLocation(_id, name);

    public void Set(string name, float value) => _gl.Uniform1(Place(name), value);

    public void Set(string name, Vector2 v) => _gl.Uniform2(Place(name), v.X, v.Y);

    public void Set(string name, Vector3 v) => _gl.Uniform3(Place(name), v.X, v.Y, v.Z);

    public void SetColor(string name, Vector4 v) => _gl.Uniform3(Place(name), v.X, v.Y, v.Z);

    public void Set(string name, Vector4 v) => _gl.Uniform4(Place(name), v.X, v.Y, v.Z, v.W);

    public unsafe void Set(string name, in Matrix4x4 m)
    {
        fixed (Matrix4x4* from = &m)
            _gl.UniformMatrix4(Place(name), 1, false, (float*)from);
    }
}

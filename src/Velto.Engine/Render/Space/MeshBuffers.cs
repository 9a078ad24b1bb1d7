using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Velto;

/// <summary>A mesh in the graphics memory, until the mesh is destroyed.</summary>
sealed unsafe class MeshBuffers : IDisposable
{
    // Numbers, type, normalised, place in a corner; in the order of the shader's inputs.
    // csharpier-ignore
    static readonly (int Count, VertexAttribPointerType Type, bool Normalized, int Offset)[] Inputs =
    [
        (3, VertexAttribPointerType.Float, false, 0), (3, VertexAttribPointerType.Float, false, 12), (2, VertexAttribPointerType.Float, false, 24),
        (1, VertexAttribPointerType.Float, false, 32), (4, VertexAttribPointerType.Byte, true, 36), (4, VertexAttribPointerType.Byte, true, 40),
        (4, VertexAttribPointerType.UnsignedByte, true, 44), (4, VertexAttribPointerType.UnsignedByte, true, 48),
        (4, VertexAttribPointerType.UnsignedByte, false, 52), (4, VertexAttribPointerType.UnsignedByte, true, 56),
    ];

    readonly GL _gl;
    readonly uint _corners,
        _indices;

    public uint Array { get; }

    /// <summary>First index and number of each part.</summary>
    public (int First, int Count)[] Parts { get; }

    public MeshBuffers(GL gl, Mesh mesh)
    {
        _gl = gl;
        Array = gl.GenVertexArray();
        gl.BindVertexArray(Array);
        _corners = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _corners);
        gl.BufferData<MeshVertex>(BufferTargetARB.ArrayBuffer, mesh.Vertices, BufferUsageARB.StaticDraw);
        _indices = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
        gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, Join(mesh.Parts), BufferUsageARB.StaticDraw);
        for (uint i = 0; i < Inputs.Length; i++)
        {
            var (count, type, normalized, offset) = Inputs[i];
            gl.EnableVertexAttribArray(i);
            gl.VertexAttribPointer(i, count, type, normalized, (uint)Marshal.SizeOf<MeshVertex>(), (void*)offset);
        }
        gl.BindVertexArray(0);
        Parts = new (int, int)[mesh.Parts.Length];
        for (int i = 0, first = 0; i < Parts.Length; first += mesh.Parts[i++].Length)
            Parts[i] = (first, mesh.Parts[i].Length);
        this.EndWith(mesh);
    }

    // Somebody who enters brings tens of thousands, and that frame has no time to count them one by one.
    static int[] Join(int[][] parts)
    {
        if (parts is [var only])
            return only;
        var all = new int[parts.Sum(static part => part.Length)];
        var end = 0;
        foreach (var part in parts)
        {
            part.CopyTo(all, end);
            end += part.Length;
        }
        return all;
    }

    public void Dispose()
    {
        _gl.DeleteVertexArray(Array);
        _gl.DeleteBuffer(_corners);
        _gl.DeleteBuffer(_indices);
    }
}

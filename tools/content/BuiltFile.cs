using System.Text;

namespace ContentBuilder;

/// <param name="Path">Where the game finds it, below its content folder.</param>
readonly record struct BuiltFile(string Path, byte[] Bytes)
{
    public BuiltFile(string path, string text) : this(path, Encoding.UTF8.GetBytes(text)) { }
}

// Looks at the programs for Windows and the Mac, which can't all be started here: what a player would find missing on the first day.
using System.Buffers.Binary;
using System.Reflection.PortableExecutable;
using System.Security.Cryptography;
using System.Xml.Linq;

var faults = 0;
foreach (var program in Directory.EnumerateFiles(args[0], "QuorraBizzle.exe", SearchOption.AllDirectories)) LookAtWindows(program);
foreach (var application in Directory.EnumerateDirectories(args[0], "*.app", SearchOption.AllDirectories)) LookAtMac(application);
return faults;

void Check(bool holds, string what)
{
    Console.WriteLine($"{(holds ? "ok" : "FAULT")}: {what}");
    if (!holds) faults++;
}

void LookAtWindows(string program)
{
    const int Icon = 14, Version = 16;
    using var reader = new PEReader(File.OpenRead(program));
    var header = reader.PEHeaders.PEHeader!;
    Check(header.Subsystem == Subsystem.WindowsGui, "the Windows program opens no console window");
    // A table of kinds: their numbers stand 8 bytes apart, behind the counts of kinds with names and with numbers.
    var resources = reader.GetSectionData(header.ResourceTableDirectory.RelativeVirtualAddress).GetContent().AsSpan();
    var kinds = new List<int>();
    for (var i = 0; i < BinaryPrimitives.ReadInt16LittleEndian(resources[12..]) + BinaryPrimitives.ReadInt16LittleEndian(resources[14..]); i++)
        kinds.Add(BinaryPrimitives.ReadInt32LittleEndian(resources[(16 + 8 * i)..]));
    Check(kinds.Contains(Icon) && kinds.Contains(Version), "the Windows program has an icon and a version");
}

void LookAtMac(string application)
{
    var contents = Path.Combine(application, "Contents");
    var words = XDocument.Load(Path.Combine(contents, "Info.plist")).Descendants("dict").First().Elements().Chunk(2)
        .ToDictionary(pair => pair[0].Value, pair => pair[1].Value);
    Check(Version.TryParse(words["CFBundleVersion"], out _), "the Mac's description names a version");
    Check(File.Exists(Path.Combine(contents, "Resources", words["CFBundleIconFile"] + ".icns")), "the Mac's icon is there");
    Check(Directory.Exists(Path.Combine(contents, "Resources", "content")), "the content lies among the Mac's resources");
    var program = Path.Combine(contents, "MacOS", words["CFBundleExecutable"]);
    Check(OperatingSystem.IsWindows() || File.GetUnixFileMode(program).HasFlag(UnixFileMode.OtherExecute), "the Mac's program may be started");
    foreach (var code in Directory.GetFiles(Path.Combine(contents, "MacOS")))
        Check(IsSigned(File.ReadAllBytes(code)), $"the signature fits every page of {Path.GetFileName(code)}");
}

// Macs end a program as soon as one of its pages doesn't match the hash that was signed.
static bool IsSigned(ReadOnlySpan<byte> file)
{
    const uint Program = 0xFEEDFACF;
    const int HeaderLength = 32, Signature = 0x1D, Sha1 = 1;
    if (BinaryPrimitives.ReadUInt32LittleEndian(file) != Program) return false;
    var command = HeaderLength;
    for (var left = BinaryPrimitives.ReadInt32LittleEndian(file[16..]); BinaryPrimitives.ReadInt32LittleEndian(file[command..]) != Signature; left--)
    {
        if (left <= 1) return false;
        command += BinaryPrimitives.ReadInt32LittleEndian(file[(command + 4)..]);
    }
    var signature = file[BinaryPrimitives.ReadInt32LittleEndian(file[(command + 8)..])..];
    var directory = signature[Number(signature, 16)..];
    var (hashes, count, end, hashLength, kind, page) =
        (Number(directory, 16), Number(directory, 28), Number(directory, 32), directory[36], directory[37], 1 << directory[39]);
    for (var i = 0; i < count; i++)
    {
        var bytes = file[(i * page)..Math.Min(end, (i + 1) * page)];
        var hash = kind == Sha1 ? SHA1.HashData(bytes) : SHA256.HashData(bytes);
        if (!directory.Slice(hashes + i * hashLength, hashLength).SequenceEqual(hash.AsSpan(0, hashLength))) return false;
    }
    return count > 0;

    static int Number(ReadOnlySpan<byte> bytes, int at) => BinaryPrimitives.ReadInt32BigEndian(bytes[at..]);
}

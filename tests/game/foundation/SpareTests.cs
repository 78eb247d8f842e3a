using System.Reflection;
using System.Reflection.Emit;

namespace Tests.Foundation;

public class SpareTests
{
    const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    static readonly Dictionary<short, OpCode> codes =
        typeof(OpCodes).GetFields().Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value);

    /// <summary>Who begins to use something doesn't look for a mark on it, so the marks would soon say what isn't true.</summary>
    [Fact]
    public void Nothing_in_the_game_uses_what_is_marked_as_spare()
    {
        var methods = typeof(SpareAttribute).Assembly.GetTypes()
            .SelectMany(static type => type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own))).ToList();
        // That of a record only names all that it has.
        var used = methods.Where(static method => !IsSpare(method) && method.Name != "PrintMembers").SelectMany(Calls).ToHashSet();
        Assert.Empty(methods.Where(method => IsSpare(method) && used.Contains(method.MetadataToken))
            .Select(static method => $"{method.DeclaringType}.{method.Name}"));
    }

    /// <summary>What is only ever written or raised is spare as well.</summary>
    static bool IsSpare(MethodBase method)
    {
        for (var type = method.DeclaringType; type != null; type = type.DeclaringType)
            if (type.IsDefined(typeof(SpareAttribute))) return true;
        return method.IsDefined(typeof(SpareAttribute))
            || method.DeclaringType!.GetProperties(Own).Any(property => property.GetMethod == method && property.IsDefined(typeof(SpareAttribute)))
            || method.DeclaringType.GetEvents(Own).Any(raised => raised.AddMethod == method && raised.IsDefined(typeof(SpareAttribute)));
    }

    /// <summary>The game's own methods that this one names.</summary>
    static IEnumerable<int> Calls(MethodBase method)
    {
        var bytes = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var at = 0; at < bytes.Length;)
        {
            var code = codes[bytes[at] == 0xFE ? (short)(0xFE00 | bytes[at + 1]) : bytes[at]];
            at += code.Size;
            if (code.OperandType is OperandType.InlineMethod or OperandType.InlineTok
                && Resolve(method, BitConverter.ToInt32(bytes, at)) is { } called && called.Module == method.Module)
                yield return called.MetadataToken;
            at += code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(bytes, at),
                _ => 4,
            };
        }
    }

    static MethodBase? Resolve(MethodBase method, int token) =>
        method.Module.ResolveMember(token, method.DeclaringType!.GetGenericArguments(),
            method.IsGenericMethod ? method.GetGenericArguments() : null) as MethodBase;
}

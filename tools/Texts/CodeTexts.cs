using System.Reflection;
using System.Reflection.Emit;
using Brassmoor.Model;

namespace Brassmoor.Texts;

/// <summary>
/// The texts that code shows. Wherever one is written, the compiler makes a LocKey or a LocText of it: so every literal of
/// the compiled code that goes straight into such a conversion is a text, and no other.
/// </summary>
public static class CodeTexts
{
    const BindingFlags OwnMembers = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<short, OpCode> opCodes = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    public static IEnumerable<string> Of(Assembly assembly) => assembly.GetTypes()
        .SelectMany(type => type.GetMembers(OwnMembers))
        .OfType<MethodBase>()
        .SelectMany(Of);

    static IEnumerable<string> Of(MethodBase method)
    {
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var at = 0; at < code.Length;)
        {
            var (operation, operand, next) = Read(code, at);
            if (operation == OpCodes.Ldstr && BecomesText(method, code, next))
                yield return method.Module.ResolveString(operand);
            at = next;
        }
    }

    /// <summary>Follows a literal through jumps and a local variable, as "?:" and "switch" take it.</summary>
    static bool BecomesText(MethodBase method, byte[] code, int at)
    {
        int? local = null;
        while (at < code.Length)
        {
            var (operation, operand, next) = Read(code, at);
            at = next;
            if (operation == OpCodes.Br || operation == OpCodes.Br_S)
                at += operand;
            else if (local == null && LocalOf(operation, operand, "stloc") is { } stored)
                local = stored;
            else if (local == null)
                return operation == OpCodes.Call && IsConversion(method, operand);
            else if (LocalOf(operation, operand, "ldloc") == local)
                local = null;
            else if (LocalOf(operation, operand, "stloc") == local)
                return false;
        }
        return false;
    }

    static bool IsConversion(MethodBase method, int token) =>
        method.Module.ResolveMethod(token, method.DeclaringType!.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : [])
            is { Name: "op_Implicit", DeclaringType: var type } && (type == typeof(LocKey) || type == typeof(LocText));

    static int? LocalOf(OpCode operation, int operand, string verb)
    {
        var name = operation.Name!;
        if (!name.StartsWith(verb))
            return null;
        return int.TryParse(name[(name.IndexOf('.') + 1)..], out var number) ? number : operand;
    }

    static (OpCode Operation, int Operand, int Next) Read(byte[] code, int at)
    {
        var operation = code[at] == 0xFE ? opCodes[(short)(0xFE00 | code[at + 1])] : opCodes[code[at]];
        at += operation.Size;
        return operation.OperandType switch
        {
            OperandType.InlineNone => (operation, 0, at),
            OperandType.ShortInlineBrTarget or OperandType.ShortInlineI => (operation, (sbyte)code[at], at + 1),
            OperandType.ShortInlineVar => (operation, code[at], at + 1),
            OperandType.InlineVar => (operation, BitConverter.ToUInt16(code, at), at + 2),
            OperandType.InlineI8 or OperandType.InlineR => (operation, 0, at + 8),
            OperandType.InlineSwitch => (operation, 0, at + 4 + BitConverter.ToInt32(code, at) * 4),
            _ => (operation, BitConverter.ToInt32(code, at), at + 4),
        };
    }
}

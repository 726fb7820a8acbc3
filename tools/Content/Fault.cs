namespace WildFive.Content;

/// <summary>Something wrong in a content file: what, and what would be right. Editors and the compiler's list understand how it is written.</summary>
public sealed record Fault(string File, int Line, string Text)
{
    public override string ToString() => $"{File}({Line}): error: {Text}";
}

namespace WildFive.Engine;

/// <summary>The way into a key of a clip.</summary>
internal enum KeyEase : byte { Smooth, Line, In, Out, Back, Hold }

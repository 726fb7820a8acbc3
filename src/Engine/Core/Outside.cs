using System.Collections.Concurrent;

namespace WildFive.Engine;

/// <summary>What reaches the game from outside: answers that come later, and screens that cover it, such as an advertisement.</summary>
public static class Outside
{
    private static readonly ConcurrentQueue<Action> Answers = [];

    /// <summary>While this is set, the game stands still and no time passes. Called every frame with the real time since the last one, in seconds.</summary>
    public static Action<float>? Cover { get; set; }

    /// <summary>Whether Escape went down while the game was covered. The game itself never hears of it.</summary>
    public static bool CoverEscaped { get; private set; }

    /// <summary>Calls at the beginning of the next frame, also while the game is covered. Any thread may ask for it.</summary>
    public static void Post(Action answer) => Answers.Enqueue(answer);

    /// <summary>Whether something covers the game in this frame.</summary>
    internal static bool Covers(float seconds)
    {
        if (Cover is not { } cover) return false;
        CoverEscaped = Input.Hold();
        cover(seconds);
        return true;
    }

    internal static void Deliver()
    {
        for (var count = Answers.Count; count > 0 && Answers.TryDequeue(out var answer); count--)
        {
            try
            {
                answer();
            }
            catch (Exception fault)
            {
                Log.Fault(answer.Method.DeclaringType, fault);
            }
        }
    }

    internal static void Reset()
    {
        Cover = null;
        Answers.Clear();
    }
}

using WildFive;
using WildFive.Play;

foreach (var word in args)
{
    var result = new Run($"Stage{word.Replace('-', '_')}", Person.Steady).Play();
    Console.WriteLine($"{result.Stage} {(result.Won ? "won" : "LOST")} deaths {result.Deaths} {result.Seconds:0} s {result.Health:P0} coins {result.Coins} {string.Join(", ", result.Wounds.OrderByDescending(w => w.Value).Take(4).Select(w => $"{w.Key}: {w.Value}"))} | {result.Thought}");
}

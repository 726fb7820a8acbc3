namespace WildFive;

public enum GorillaAction { SummonMinion, ThrowBoomerang, SummonRock, ChangePosition }

/// <summary>What he does next, once he has stood for so long.</summary>
/// <param name="Delay">Seconds.</param>
public sealed record GorillaPhaseAction(float Delay, GorillaAction Action);

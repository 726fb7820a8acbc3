namespace WildFive;

/// <summary>Decoration in front of characters that goes under the dark of a special skill.</summary>
public sealed class OverlapCharacter : Component, IPlayerSkillListener
{
    private RendererAdapterReserver? _rendererAdapterReserver;

    public void OnPlayerSkillStart()
    {
        OnPlayerSkillFinished();
        _rendererAdapterReserver = new(Node);
        _rendererAdapterReserver.SetSortingOrder(SortingOrders.SpecialSkillOverlay - 1);
    }

    public void OnPlayerSkillFinished()
    {
        _rendererAdapterReserver?.ResetSortingOrder();
        _rendererAdapterReserver = null;
    }
}

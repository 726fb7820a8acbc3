namespace WildFive;

/// <summary>Leads from the map into a stage.</summary>
public static class StageMenu
{
    public static void PlayStage(int zone, int stage)
    {
        GamePrefs.SetCurrentStage(zone, stage);
        TransitionManager.LoadScene(Stages.NameOf(zone, stage));
    }
}

namespace WildFive;

/// <summary>Short notes that rise from a place in the stage.</summary>
public enum NotificationText { FullHp, FullMana, FullGun, Saved, Locked, NotReady, SecretItem }

/// <summary>Large words across the screen.</summary>
public enum HighlightText { Fight, SecretArea, StageClear, FinalWave }

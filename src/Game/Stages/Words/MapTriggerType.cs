/*
 * Names the events for the option "on"; StageFile tells areas from waves by the prefix "Area".
 */
namespace WildFive;

public enum MapTriggerType
{
    AreaStarted, AreaFinished, WaveStarted, WaveFinished,
}

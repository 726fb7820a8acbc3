/*
 * Names three grades, with Easy as 0 and so the default value.
 */
namespace WildFive;

public enum DifficultType
{
    Easy, Normal, Hard,
}

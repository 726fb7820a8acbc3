/*
 * Names what can be discovered; saved by number, so order matters.
 */
namespace WildFive;

public enum DiscoveryTarget
{
    SecretArea, SecretItem,
}

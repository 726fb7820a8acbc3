/*
 * Lists the costumes, with Default first and so the zero value.
 */
namespace WildFive;

public enum CostumeType
{
    Default, Blue, Zebra, Zombie, Jungle, Red, Bunny, Orange, Panda, Knight, Viking, Police, Cowboy, SantaClaus,
}

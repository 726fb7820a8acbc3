namespace WildFive;

public enum CostumeType
{
    Default, Blue, Zebra, Zombie, Tarzan, Red, Bunny, Orange, Panda, Knight, Viking, SWAT, Cowboy, SantaClaus,
}

/*
 * Checks index lookup that never throws for the cases given, and a sorted list of limited size.
 */
namespace WildFive.Tests;

public class ListTests
{
    [Theory]
    [InlineData(-5, 10, 0)]
    [InlineData(1, 20, 20)]
    [InlineData(7, 30, 0)]
    public void An_array_clamps_its_index_and_a_list_does_not(int index, int ofArray, int ofList)
    {
        int[] numbers = [10, 20, 30];
        Assert.Equal(ofArray, numbers.Get(index));
        // Outside its range a list gives the default, 0, where an array gives its nearest end.
        Assert.Equal(ofList, numbers.ToList().Get(index));
    }

    [Fact]
    public void A_full_list_keeps_its_smallest_elements_in_order()
    {
        var list = new FixedList<int>(4);
        // Four fit: 9 finds no room after 1, 3, 5, 7, and then 2 pushes out the 7.
        foreach (var number in new[] { 7, 1, 5, 3, 9, 2 }) list.Insert(number, (a, b) => a - b);
        Assert.Equal("[1, 2, 3, 5]", list.ToString());
        Assert.Equal(1, list.RemoveFirst());
        Assert.Equal([2, 3, 5], list.ToArray());
    }
}

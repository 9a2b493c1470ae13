namespace Casino.Shell;

public static partial class Utility
{
    /// <summary>Takes each of the second list's elements once out of the first, where it is there, and returns the first.</summary>
    public static List<int> RemoveList(List<int> listNeedRemoved, IEnumerable<int> listToBeRemoved)
    {
        foreach (int item in listToBeRemoved) listNeedRemoved.Remove(item);
        return listNeedRemoved;
    }

    public static List<int> RemoveDuplicateItemInList(IEnumerable<int> list) => [.. list.Distinct()];

    /// <summary>Whether one of the lists holds every element of <paramref name="smallerList"/>, each as often.</summary>
    public static bool ContainList(IEnumerable<List<int>> biggerList, List<int> smallerList) => biggerList.Any(list => HoldsAll(list, smallerList));

    /// <summary>Whether the longer of two lists holds every element of the shorter, each as often.</summary>
    public static bool ContainList(List<int> listA, List<int> listB) => listA.Count < listB.Count ? HoldsAll(listB, listA) : HoldsAll(listA, listB);

    static bool HoldsAll(List<int> list, List<int> wanted)
    {
        List<int> left = [.. list];
        return wanted.All(left.Remove);
    }

    /// <summary>The lists that no other contains; of lists with the same elements the first.</summary>
    public static List<List<int>> RemoveDuplicateList(List<List<int>> originList) => [.. originList.Where((list, place) =>
        !originList.Where((other, otherPlace) =>
            (other.Count > list.Count || other.Count == list.Count && otherPlace < place) && ContainList(other, list)).Any())];

    /// <summary>The elements at these places, in the order of the places.</summary>
    public static List<T> GetList<T>(List<T> input, params int[] index) => [.. index.Select(place => input[place])];

    /// <summary>Moves the elements into a new list, in an order decided by chance.</summary>
    public static List<T> ShuffleList<T>(List<T> inputList)
    {
        var shuffled = new List<T>(inputList.Count);
        while (inputList.Count > 0)
        {
            int place = Run.Current.Chance.Number(0, inputList.Count);
            shuffled.Add(inputList[place]);
            inputList.RemoveAt(place);
        }
        return shuffled;
    }
}

namespace Loc.Core.GridWorks.Enumerables;

public struct GridEnumerator(GridNavigation navigation, Layer layer)
{
    readonly List<GridNavigationComponent> components = navigation.Components;
    int componentNumber;
    int position = -1;

    public readonly Point Current => components[componentNumber].Points[position].ToLayer(layer);

    public bool MoveNext()
    {
        position++;
        for (; componentNumber < components.Count; componentNumber++, position = 0)
            if (position < components[componentNumber].Points.Count) return true;
        return false;
    }
}

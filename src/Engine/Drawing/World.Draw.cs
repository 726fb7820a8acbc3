namespace WildFive.Engine;

public sealed partial class World
{
    /// <summary>The picture of this moment. Changes nothing in the world.</summary>
    public void Draw(DrawList list)
    {
        Node.ShowBetweenSteps();
        list.Begin(Camera.Main);
        Views.Draw(list);
        if (Shapes.Shown) Shapes.Draw(list, ShownShapes.Run);
        Panel.Draw(list);
        list.Finish();
        Node.ShowAsTheyAre();
    }
}

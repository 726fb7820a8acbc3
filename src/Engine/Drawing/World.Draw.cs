using System.Numerics;

namespace WildFive.Engine;

public sealed partial class World
{
    /// <summary>The picture of this moment. Changes nothing in the world.</summary>
    public void Draw(DrawList list)
    {
        list.Clear();
        list.Camera = Camera.Main?.Projection ?? Matrix4x4.Identity;
        Views.Draw(list);
        list.Finish();
    }
}

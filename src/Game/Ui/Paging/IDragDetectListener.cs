/*
 * DragDetectPanel calls these with itself as argument, and updates DragSpeed before OnEndDrag.
 */
namespace WildFive;

public interface IDragDetectListener
{
    void OnBeginDrag(DragDetectPanel panel);
    void OnDrag(DragDetectPanel panel);
    void OnEndDrag(DragDetectPanel panel);
}

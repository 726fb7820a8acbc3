namespace WildFive;

/// <summary>Hears which part of the stage is in view, with some room around it.</summary>
public interface ICameraViewListener
{
    void OnCameraViewChanged(float left, float top, float right, float bottom);
}

namespace Platform.Time;

/// <summary>Something that writes its state to the screen once a frame.</summary>
public interface IFrameListener
{
    void OnFrame();
}

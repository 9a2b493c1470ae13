/*
 * Names the icons; each needs its entry in IconOutlines.
 */
namespace Casino.Look;

public enum IconKind
{
    Grid, Left, Right, Up, Down, Close, Plus, Minus, Check, Play, Pause, Sound, Mute, Ticket, Slot, Book, Gear,
}

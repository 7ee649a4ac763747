/*
 * Gives the speaker's mood; dialogue nodes start as Normal, although zero is Happy.
 */
namespace Emberway;

public enum DialogMood
{
    Happy = 0,
    Sad = 1,
    Angry = 2,
    Normal = 3,
    Scared = 4,
}

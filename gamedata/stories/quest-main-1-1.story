// The Last Ferry: the first day again, from the pier to the desk.
summary: Your first day at work, from the last ferry to the desk in the garden.

include adv-tutorial-0
include adv-tutorial-1
include adv-tutorial-2
include adv-tutorial-3

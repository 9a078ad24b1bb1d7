// The debug tools ask for the very first scene by this name.
summary: The ferry waits for the tide, and Nan Thole tells how the Queen beat the Colossus.

include adv-tutorial-0

// Socks. Clinker, Rolf's old kitchen.
summary: Rolf comes home. His bowl is still on its hook, and there is a sum on the wall.

> stage stage_battle_003_M00; camera wide; music bgm_common_002; fade in 1
Clinker is warm, black and loud.
> fade out 0.4
> stage stage_battle_007_M01; HEFT at 0.8 0 -0.3; ROLF at -0.8 0 0.2; camera wide; fade in 0.6
In the kitchen by the forge hangs a row of bowls.
One has dust on the outside only.
ROLF [angry, bossy_ready]: Right. I took your axe. Three years ago. Shout.
HEFT [normal, lookdown_ready]: You've grown. Mind the beam.
ROLF [spl, surprised, !surprise, shout]: Mind the... I TOOK your AXE!
HEFT [close_eyes, talk_ready]: I know. I went and shouted at a wall. It's still a bit bent.
HEFT [smile]: I was so glad, boy, I couldn't look at anybody.
> camera ROLF in 1
ROLF [sad, lookdown_ready]: I ran away.
HEFT [normal, talk_ready]: You ran away with the only thing that could cut an isle loose. There's running, and there's running.
> camera wide in 0.8
She puts a bowl in front of him. Then, because it is winter, a parcel.
It is soft. There is no name on it.
ROLF [spl, !amazed]: ...It was YOU? Every year?
HEFT [shy, denial]: Socks. People have feet. Eat.
> camera HEFT in 1.2; music bgm_common_010
HEFT [normal, talk_ready]: You too, clerk. And when you've done, look at the wall.
> HEFT [normal, lookup_ready]; ROLF [spl, lookup_ready]; camera wide in 1
The wall is covered in numbers, floor to ceiling. It is one sum.
The tide, the isles, what each one weighs.
HEFT [sad, lookdown_ready]: The last tide will lift them all. All but one. The heaviest is Little Wend.
? "There must be a mistake." -> mistake
? "Does anyone live there?" -> live
#live
HEFT [close_eyes]: Nine hundred. I've got the names on the other wall.
#mistake
HEFT [sad, talk_ready]: That's why I show it to everyone. Find me one. Please.
> camera wide in 1
ROLF [normal, armscrossed_ready]: Give me the chalk.
He cannot do sums. He stays up all night anyway, with his lips moving and his socks on.
> fade out 0.6
> HEFT at 0.45 0 0; ROLF at -0.45 0 0.1; HEFT [close_eyes, sit2_ready]; ROLF [close_eyes, sit2_ready]; camera wide; wait 1
> fade in 0.8
In the morning there is no mistake. There is a second bowl, and a blanket over both of them.
> fade out 1.2

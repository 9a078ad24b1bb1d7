// The Boy in the Boat. On the ladder.
summary: The boy on the lost boat has been keeping a light on so that nobody would bump into him.

> stage stage_battle_004_M00; VELA at -0.5 0 0.3; LAMP-BOY at 0.6 3.8 -0.3 upside-down; GARRIK at 1.8 0 0; camera wide; music bgm_common_010; fade in 1
Forty rungs up, the wind is violet. A boy looks down at you. Or up. He is not sure either.
LAMP-BOY [shy, bow_ready]: Is this your sky? I'm so sorry. I'll be out of it in a minute.
VELA [normal, question_ready]: How long have you been a star?
LAMP-BOY [normal, lookdown_ready]: I only hung the lamp out so that nobody would bump into me. Then people began to wish on it.
LAMP-BOY [sad, worry_ready]: You can't just go home when people are wishing on you. Can you?
? "You can." -> can
? "What did they wish?" -> wish
#wish
LAMP-BOY [smile]: Mostly socks. One of each.
#can
GARRIK [normal, withstand_ready]: I hold the ladder. I have held a door for sixteen years.
GARRIK: A ladder is a door that has made up its mind.
VELA [normal, talk_ready]: Come down. I will tell them that the star has retired. I invented it, so I may.
> sound se_wind_pass_02; shake 0.6; LAMP-BOY leaves; camera 0 1.6 2.4 look 0 9 -14 in 1.2; effect light_00 at 0.6 5 -6 tinted 0.5 0.35 3 after 0.8
The lamp swings round. It has been looked at every night for years, and it does not mean to stop.
> fade out 1

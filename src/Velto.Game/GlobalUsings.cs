global using MD5 = Marlo.MD5;
global using TextUtils = Marlo.TextUtils;

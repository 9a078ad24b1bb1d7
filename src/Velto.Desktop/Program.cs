using Velto.Server;

return args switch
{
    ["serve", .. var rest] => LocalServices.Serve(rest),
    _ => 0,
};

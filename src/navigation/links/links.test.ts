import { AcceptedVia } from "@/graphql/enums";
import { checkedScreen, navigationParamsFromDetails } from "./deferredScreens";
import { handleJoinTeam } from "./handleJoinTeam";
import { getRouteAndParams } from "./parseLink";

test.each<[string, string, object]>([
	["brisko://VerifyEmail?t=a%20b", "VerifyEmail", { t: "a b" }],
	["brisko://a/b?t=a+b&t=c+d", "a/b", { t: "c+d" }],
	["brisko://x?k=a=b&k2=%E0%A4%A&&flag?k=2", "x", { k: "a", k2: "%E0%A4%A" }],
	["brisko://", "", {}],
])("%s is read as %s", (link, route, params) => {
	expect(getRouteAndParams(link)).toEqual({ route, params });
});

const navigate = (...subs: string[]) =>
	checkedScreen(
		navigationParamsFromDetails(
			Object.fromEntries(subs.map((sub, index) => [`deep_link_sub${index + 2}`, sub])),
		),
	);

test.each<[string, string[], object | undefined]>([
	["a screen by its name", ["ManageTeam"], { name: "ManageTeam" }],
	[
		"a record by its id",
		["JobView", "", "jobId,MTI=", "origin,x"],
		{ name: "JobView", params: { jobId: "MTI=" } },
	],
	["no record without an id", ["JobView"], undefined],
	["no record with something else for an id", ["JobView", "jobId,12,34"], undefined],
	["no page of a stranger", ["MoneyManagementWebview", "url,https://evil.example"], undefined],
	["nothing to fill in", ["JobCreate", "source,<b>"], { name: "JobCreate" }],
	["nothing unknown", ["constructor"], undefined],
])("a link from before the installation opens %s", (_, subs, screen) => {
	expect(navigate(...subs)).toEqual(screen);
});

test.each([
	{ channel: "sms", code: "sms-nina", acceptedVia: AcceptedVia.SMS },
	{ channel: "email", code: "x", acceptedVia: AcceptedVia.EMAIL },
	{ channel: "fax", code: "x" },
	{ channel: "sms" },
	{},
])("an invitation by $channel with the code $code", ({ channel, code, acceptedVia }) => {
	const logout = jest.fn(async () => undefined);
	const dispatch = jest.fn();
	const details = { deep_link_sub1: channel, deep_link_sub2: code };
	handleJoinTeam({ details, dispatch, logout, session: { userId: "34" } as never });
	expect(logout).toHaveBeenCalledTimes(acceptedVia ? 1 : 0);
	if (!acceptedVia) return expect(dispatch).not.toHaveBeenCalled();
	const payload = { acceptedVia, invitationCode: code, forcedLogout: true };
	expect(dispatch).toHaveBeenCalledWith({ type: "JOIN_TEAM_START", payload });
});

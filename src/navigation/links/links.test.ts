import { followLink, pendingLink } from "../routes";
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

test.each<[string, object, string | undefined, { via: string } | undefined]>([
	["by text message", { deep_link_sub1: "sms", deep_link_sub2: "x" }, "open", { via: "SMS" }],
	["by e-mail", { deep_link_sub1: "email", deep_link_sub2: "x" }, "open", { via: "EMAIL" }],
	["accepted long ago", { deep_link_sub1: "sms", deep_link_sub2: "x" }, "used", undefined],
	["without an address", { deep_link_sub1: "sms", deep_link_sub2: "x" }, "incomplete", undefined],
	["tapped in a cellar", { deep_link_sub1: "sms", deep_link_sub2: "x" }, "unanswered", undefined],
	["by fax", { deep_link_sub1: "fax", deep_link_sub2: "x" }, undefined, undefined],
	["without a code", { deep_link_sub1: "sms" }, undefined, undefined],
])("an invitation %s, while a user is signed in", async (_, details, state, joins) => {
	const logoutFirst = jest.fn((onLogout: () => void) => onLogout());
	const dispatch = jest.fn();
	const alertAboutState = jest.fn();
	const fetchInvitationState = jest.fn(async () => state as never);
	const session = { userId: "34" } as never;
	await handleJoinTeam({
		details,
		dispatch,
		logoutFirst,
		session,
		fetchInvitationState,
		alertAboutState,
	});
	expect(fetchInvitationState).toHaveBeenCalledTimes(state ? 1 : 0);
	expect(logoutFirst).toHaveBeenCalledTimes(joins ? 1 : 0);
	expect(alertAboutState.mock.calls).toEqual(state && !joins ? [[state]] : []);
	const payload = joins && { acceptedVia: joins.via, invitationCode: "x", forcedLogout: true };
	expect(dispatch.mock.calls).toEqual(joins ? [[{ type: "JOIN_TEAM_START", payload }]] : []);
});

test("a link that leads nowhere doesn't replace a pending one", () => {
	for (const link of ["https://x", "brisko://VerifyEmail?t=a", "brisko://constructor", "brisko://"])
		followLink(link);
	expect(pendingLink.value).toEqual({ link: "brisko://VerifyEmail?t=a" });
	followLink("brisko://Home");
	expect(pendingLink.value).toEqual({ link: "brisko://Home" });
});

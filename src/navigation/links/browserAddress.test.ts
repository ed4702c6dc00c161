import { addressOf, stateOf } from "./browserAddress";

const inTabs = (tab: string, ...routes: object[]) => ({
	routes: [
		{ name: "MainTabs", state: { index: 0, routes: [{ name: tab, state: { routes } }] } },
	] as object[] as { name: string }[],
});

test.each([
	["a tab", inTabs("SCHEDULETab", { name: "SCHEDULE" }), "/SCHEDULETab"],
	[
		"a record",
		inTabs("SCHEDULETab", { name: "SCHEDULE" }, { name: "VisitView", params: { visitId: "1/2" } }),
		"/SCHEDULETab/VisitView/1%2F2",
	],
	[
		"a screen behind another stack",
		inTabs(
			"MoreTab",
			{ name: "More" },
			{
				name: "MoneyManagementStack",
				state: {
					routes: [
						{ name: "MoneyManagement" },
						{ name: "MoneyManagementCardDetails", params: { cardId: "5" } },
					],
				},
			},
		),
		"/MoreTab/MoneyManagementStack/MoneyManagementCardDetails/5",
	],
	[
		"a form above the tabs",
		{ routes: [...inTabs("HomeTab", { name: "Home" }).routes, { name: "JobCreate" }] },
		"/HomeTab/JobCreate",
	],
	["signing in", { routes: [{ name: "Landing" }, { name: "Login" }] }, "/Login"],
])("%s has an address that leads back to it", (_, state, address) => {
	expect(addressOf(state)).toBe(address);
	expect(addressOf(stateOf(address) ?? { routes: [] })).toBe(address);
});

test("an address contains no other parameters, and a screen that needs one opens its tab instead", () => {
	const { routes } = inTabs("HomeTab", { name: "Home" });
	const params = { uid: "7", authToken: "s3cret", onSave: () => "s3cret" };
	const address = addressOf({ routes: [...routes, { name: "LinkGoogleAccount", params }] });
	expect(address).toBe("/HomeTab?LinkGoogleAccount");
	expect(addressOf(stateOf(address) ?? { routes: [] })).toBe("/HomeTab");

	const visit = { name: "VisitView", params: { visitId: "1", origin: "s3cret" } };
	expect(addressOf(inTabs("HomeTab", { name: "Home" }, visit))).toBe("/HomeTab/VisitView/1");
});

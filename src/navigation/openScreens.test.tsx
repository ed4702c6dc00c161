import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { NavigationContainer } from "@react-navigation/native";
import { act, render, screen, within } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { AccountContext } from "@/providers/Account";
import { SessionContext } from "@/providers/Session";
import { UserContext } from "@/providers/User";
import { defaultAccount, defaultUser } from "@/utils/permissions";
import {
	forgetWaitingNavigation,
	navigateAwayFromError,
	navigateToDeepLink,
	navigateToMoneyManagement,
	navigateWhenReady,
	navigationRef,
	open,
	push,
	type RouteName,
} from "./routes";
import { RootStackNavigation } from "./stacks/RootStackNavigation";
import { UnauthenticatedNavigationStack } from "./stacks/UnauthenticatedNavigationStack";

let mockRights: string[] = [];
jest.mock("@/providers/Authorization", () => ({
	useAuthorize: () => ({ can: (name: string) => mockRights.includes(name) }),
}));

/** The state of an owner whose money account is open. */
jest.mock("@/features/MoneyManagement", () => ({
	usePermissionRedirect: () => false,
	useMoneyManagementContext: () => ({
		isLoaded: true,
		onboardingChecks: { shouldSeeOnboardingFlow: false },
	}),
}));

/** The state of an owner who has completed the setup wizard. */
jest.mock("@/providers/SetupWizard", () => ({
	useSetupWizardState: () => ({ setupWizardCompleted: true }),
}));

// These tests check only where screens open, not what they show.
jest.mock("./stacks/featureRoutes", () => {
	const { isStack, groupsOfRoute } = jest.requireActual("./routes");
	const names = Object.keys(groupsOfRoute).filter((name) => name !== "MainTabs" && !isStack(name));
	const Screen = () => null;
	return { featureRoutes: names.map((name) => ({ name, screen: Screen })) };
});

/** A service that never answers; these tests don't need it. */
const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

const layouts = {
	classic: [],
	flattened: ["viewFlattenedNav", "viewMobilePOSPilot"],
	pointOfSale: ["viewMobilePOSPilot"],
};

async function show(screens: React.JSX.Element, admin = true) {
	const { rerender } = render(around(screens, admin));
	await act(async () => undefined);
	return (next: React.JSX.Element) => act(async () => rerender(around(next, admin)));
}

const signIn = (layout: keyof typeof layouts, more: string[] = [], admin = true) => {
	mockRights = [...layouts[layout], ...more];
	return show(<RootStackNavigation />, admin);
};

const around = (screens: React.JSX.Element, admin: boolean) => (
	<IntlProvider locale="en">
		<SessionContext value={{ session: { accountId: "1" } } as never}>
			<UserContext value={{ user: { ...defaultUser, admin }, loading: false } as never}>
				<ApolloProvider client={client}>
					<NavigationContainer ref={navigationRef}>{screens}</NavigationContainer>
				</ApolloProvider>
			</UserContext>
		</SessionContext>
	</IntlProvider>
);

const go = (name: string, params?: object) => act(async () => open(name as RouteName, params));
const back = () => act(async () => navigationRef.goBack());
/** The open screen, and those that Back would show. */
async function trail() {
	const names = [navigationRef.getCurrentRoute()?.name];
	while (navigationRef.canGoBack()) {
		await back();
		names.push(navigationRef.getCurrentRoute()?.name);
	}
	return names.join(" < ");
}

const bar = () => screen.getByLabelText("Bottom Tab Navigation Bar");
const tabs = () => within(bar()).getAllByRole("button");

test.each<[keyof typeof layouts, string[]]>([
	["classic", ["Home", "More"]],
	["flattened", ["Schedule", "More"]],
	["pointOfSale", ["Home", "Clients", "Payments"]],
])("in the %s layout a user sees exactly the permitted tabs", async (layout, names) => {
	await signIn(layout);
	const labels = tabs().map((tab) => tab.props.accessibilityLabel);
	expect(labels).toEqual(names);
});

test("tabs don't move when the service tells which others the user may see", async () => {
	const place = (name: string) => {
		const items = bar().children;
		return items.findIndex(
			(item) => typeof item !== "string" && within(item).queryByLabelText(name) !== null,
		);
	};
	const all = ["viewScheduleTab", "viewTimesheetTab", "viewTimer", "viewSearchTab"];
	const screens = (id?: string) => (
		<AccountContext value={{ account: { ...defaultAccount, createdAt: id ?? "" } } as never}>
			<UserContext value={{ user: { ...defaultUser, id }, loading: false } as never}>
				<RootStackNavigation />
			</UserContext>
		</AccountContext>
	);
	mockRights = [];
	const showNext = await show(screens());
	const before = place("More");
	mockRights = all;
	await showNext(screens("1"));
	expect(tabs()).toHaveLength(5);
	expect(place("More")).toBe(before);
	mockRights = [];
	await showNext(screens("2"));
	expect(place("More")).toBe(place("Home") + 1);
});

test("a second press on a button whose new screen hasn't covered it yet opens no second one", async () => {
	await signIn("classic");
	await go("TaskCreate");
	for (const _ of [1, 2]) await act(async () => push("ClientSearch"));
	await back();
	expect(navigationRef.getCurrentRoute()?.name).toBe("TaskCreate");
});

test("records open above each other, and Back leads through them one by one", async () => {
	await signIn("classic", ["viewMessageCenterMessages"]);
	await go("SCHEDULETab");
	await go("VisitView", { visitId: "1" });
	await go("JobView", { jobId: "7" });
	await go("VisitView", { visitId: "2" });
	await go("VisitCreate", { jobId: "7" });
	await go("VisitView", { visitId: "3" });
	expect(await trail()).toBe("VisitView < VisitView < JobView < VisitView < SCHEDULE < Home");

	// A client's texts lead back to the client.
	await go("SearchTab");
	await go("ClientView", { clientId: "5" });
	await go("SmsConversation", { id: "4" });
	expect(await trail()).toBe("SmsConversation < ClientView < Search < Home");

	// The job leads back to its visit.
	await go("VisitView", { visitId: "1", origin: "map" });
	await go("JobView", { jobId: "7" });
	await go("VisitView", { visitId: "1" });
	// A form above the tabs leads back to the record below it.
	await go("VisitEditSchedule", { visitId: "1" });
	await go("VisitView", { visitId: "1", _refresh: 1 });
	expect(navigationRef.getCurrentRoute()?.params).toEqual({ visitId: "1", _refresh: 1 });
	await back();
	await back();
	expect(navigationRef.getCurrentRoute()?.params).toEqual({ visitId: "1", origin: "map" });
	expect(await trail()).toBe("VisitView < Home");
});

test.each<[keyof typeof layouts, string, object | undefined, string]>([
	["classic", "SmsConversation", { id: "4" }, "SmsConversation < Home"],
	[
		"classic",
		"MoneyManagementCardDetails",
		undefined,
		"MoneyManagementCardDetails < MoneyManagement < More < Home",
	],
	[
		"classic",
		"HomeTab",
		{ screen: "SmsConversation", params: { id: "4" } },
		"SmsConversation < Home",
	],
	["classic", "FlatNavQuotes", undefined, "Home"],
	[
		"flattened",
		"HomeTab",
		{ screen: "SmsConversation", params: { id: "4" } },
		"SmsConversation < FlatNavQuotes",
	],
	["flattened", "SCHEDULETab", undefined, "SCHEDULE < FlatNavQuotes"],
	["flattened", "Home", undefined, "FlatNavQuotes"],
	["pointOfSale", "InvoiceView", { invoiceId: "1" }, "InvoiceView < PosPayments < PosHome"],
	["pointOfSale", "VisitView", { visitId: "1" }, "PosHome"],
	[
		"pointOfSale",
		"BriskoPaymentsSetUpStack",
		{ screen: "BriskoPaymentsWelcomeScreen" },
		"BriskoPaymentsWelcomeScreen < PosHome",
	],
])("in the %s layout %s with %p leads to its place", async (layout, name, params, expected) => {
	await signIn(layout, ["viewMessageCenterMessages"]);
	await go(name, params);
	expect(await trail()).toBe(expected);
});

test("a user who may not read texts or the activity feed doesn't have those screens", async () => {
	await signIn("classic", [], false);
	await go("SmsConversation", { id: "4" });
	await go("ActivityFeed");
	expect(await trail()).toBe("Home");
});

test.each<[keyof typeof layouts, boolean, string]>([
	["classic", true, "Home"],
	["classic", false, "SCHEDULE"],
	["flattened", true, "FlatNavClients"],
	["flattened", false, "SCHEDULE"],
	["pointOfSale", false, "PosHome"],
])(
	"in the %s layout (admin: %s) the error view's button leads to %s",
	async (layout, admin, to) => {
		await signIn(layout, [], admin);
		await go(layout === "pointOfSale" ? "PosPayments" : "MoneyManagementCardDetails");
		await act(async () => navigateAwayFromError(admin));
		expect(navigationRef.getCurrentRoute()?.name).toBe(to);
	},
);

test("the tabs replace a setup wizard that is the only screen", async () => {
	await signIn("classic");
	await act(async () => navigationRef.resetRoot({ routes: [{ name: "HeardAboutUs" }] }));
	await go("MainTabs");
	expect(await trail()).toBe("Home");
});

test.each([
	["Home", {}, "Home"],
	["SmsConversationList", {}, "SmsConversationList"],
	["JobCreate", {}, "JobCreate"],
	["VerifyEmail", { t: "abc" }, "VerifyEmail"],
	["MoneyManagementStack", {}, "MoneyManagementActivateNewCard"],
	["constructor", {}, "SCHEDULE"],
	["Login", {}, "SCHEDULE"],
])("the link %s opens its screen", async (route, params, expected) => {
	await signIn("classic", ["viewMessageCenterMessages"]);
	await go("SCHEDULETab");
	const link = { route, params, isAuthenticated: true, canViewMessages: true };
	await act(async () => navigateToDeepLink(link));
	expect(navigationRef.getCurrentRoute()?.name).toBe(expected);
	if (route === "VerifyEmail") {
		expect(navigationRef.getCurrentRoute()?.params).toEqual({ token: "abc" });
	}
});

test("the link to the cards first sets the state of the money screens", async () => {
	await signIn("classic");
	const store = jest.fn((update: (state: object) => object) => update({ tab: 1 }));
	await act(async () => navigateToMoneyManagement(false, true, store));
	expect(store).toHaveReturnedWith({ tab: 1, isCardIssuingDeepLink: true });
	expect(await trail()).toBe("MoneyManagement < More < Home");
});

test("screens requested before the first one is ready open afterwards, in order, unless they are cancelled", async () => {
	void navigateWhenReady({ name: "JobCreate" });
	forgetWaitingNavigation();
	void navigateWhenReady({ name: "VisitView", params: { visitId: "1" } });
	const last = navigateWhenReady({ name: "ClientView", params: { clientId: "2" } });
	await signIn("classic");
	await act(() => last);
	expect(await trail()).toBe("ClientView < VisitView < Home");
});

test("nothing interrupts the setup wizard: links opened meanwhile open above the tabs", async () => {
	await signIn("classic");
	await act(async () => navigationRef.reset({ index: 0, routes: [{ name: "Revenue" }] }));
	const opening = navigateWhenReady({ name: "VerifyEmail" });
	await act(async () => undefined);
	expect(navigationRef.getCurrentRoute()?.name).toBe("Revenue");
	await act(async () => open("MainTabs"));
	await act(() => opening);
	expect(await trail()).toBe("VerifyEmail < Home");
});

test("once the last user's data is deleted, the next one starts at the landing screen", async () => {
	const showNext = await show(<UnauthenticatedNavigationStack isLoggingOut />);
	expect(navigationRef.getRootState()?.routeNames).toEqual(["LoggingOut"]);
	await showNext(<UnauthenticatedNavigationStack />);
	await go("SignUp");
	expect(await trail()).toBe("SignUp < Landing");
	await go("JoinTeam");
	expect(await trail()).toBe("Landing");
});

test("an invitation replaces every open screen, and is followed by the landing screen", async () => {
	const showNext = await show(<UnauthenticatedNavigationStack />);
	await go("Login");
	await showNext(<UnauthenticatedNavigationStack shouldJoinTeam />);
	expect(await trail()).toBe("JoinTeam");
	await showNext(<UnauthenticatedNavigationStack />);
	expect(await trail()).toBe("Landing");
});

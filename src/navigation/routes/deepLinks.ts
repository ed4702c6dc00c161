import { recordError } from "@/utils/logging";
import { currentLayout } from "./layout";
import * as names from "./names";
import type { RouteName } from "./screenGroups";
import { navigateWhenReady } from "./whenReady";

/** Waits until the screen is available, e.g. just after a sign-in. */
function openWhenReady(name: RouteName, params?: object): void {
	void navigateWhenReady({ name, params });
}

/*
 * The screens that links can open, by the part between "brisko://" and the first "?". Anybody can create such a link,
 * so nothing else of it is passed to a screen, except the token that confirms an e-mail address.
 */

/** Only for users who aren't signed in; ignored for others. */
export const UNAUTHENTICATED_URL_TO_ROUTE_MAP: Partial<Record<string, RouteName>> = {
	Login: names.LOGIN_ROUTE,
	SignUp: names.SIGN_UP_ROUTE,
};

const CARD_ACTIVATION = "MoneyManagementStack";
const ISSUED_CARDS = "MoneyManagementIssuingCardTab";

/** Only for signed-in users. */
export const URL_TO_ROUTE_MAP: Partial<Record<string, RouteName | typeof ISSUED_CARDS>> = {
	Home: names.HOME_ROUTE,
	SmsConversationList: names.SMS_CONVERSATION_LIST_ROUTE,
	JobCreate: names.JOB_CREATE_ROUTE,
	VerifyEmail: names.VERIFY_EMAIL_ROUTE,
	MoneyManagementStack: CARD_ACTIVATION,
	MoneyManagementIssuingCardTab: ISSUED_CARDS,
};

const findTarget = (route: string) =>
	Object.hasOwn(URL_TO_ROUTE_MAP, route) ? URL_TO_ROUTE_MAP[route] : undefined;

export const screenOfLink = (route: string): RouteName | undefined => {
	const name = findTarget(route);
	if (name === ISSUED_CARDS) return names.MONEY_MANAGEMENT_ROUTE;
	// Crew members also have cards, and only this link lets them activate one.
	return name === CARD_ACTIVATION ? names.MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE : name;
};

/** Opens the voice assistant, which isn't a screen. */
export const ASSISTANT_PATH = "ai";

type SetMoneyManagementStore = (update: (state: object) => object) => void;

export interface DeepLink {
	/** The part between "brisko://" and the first "?". */
	route: string;
	params: Partial<Record<string, string>>;
	isAuthenticated: boolean;
	canViewMessages: boolean;
	setMoneyManagementStore?: SetMoneyManagementStore;
}

export const isSignedOutLink = (route: string): boolean =>
	Object.hasOwn(UNAUTHENTICATED_URL_TO_ROUTE_MAP, route);

/** Whether a link with this path can open anything, regardless of the user's rights. */
export const isKnownLink = (route: string): boolean =>
	isSignedOutLink(route) || Object.hasOwn(URL_TO_ROUTE_MAP, route) || route === ASSISTANT_PATH;

const notInFlattenedLayout: string[] = [
	names.HOME_ROUTE,
	names.SMS_CONVERSATION_LIST_ROUTE,
	names.JOB_CREATE_ROUTE,
];

export function navigateToDeepLink(link: DeepLink): void {
	const { route, params, isAuthenticated, canViewMessages, setMoneyManagementStore } = link;
	if (isSignedOutLink(route)) {
		const name = UNAUTHENTICATED_URL_TO_ROUTE_MAP[route] as RouteName;
		if (!isAuthenticated) void navigateWhenReady({ name });
		return;
	}
	const name = findTarget(route);
	if (!isAuthenticated || !name) return;

	const openInstead = (otherName: RouteName) => {
		openWhenReady(otherName);
		recordError(`Invalid navigation request for ${route} deep link`);
	};
	if (currentLayout() === "flattened" && notInFlattenedLayout.includes(name)) {
		openInstead(names.FLAT_NAV_QUOTES_TAB_ROUTE);
	} else if (name === CARD_ACTIVATION) {
		const activatesCard = true;
		navigateToMoneyManagement(activatesCard);
	} else if (name === ISSUED_CARDS) {
		const activatesCard = false;
		const isCardIssuingDeepLink = true;
		navigateToMoneyManagement(activatesCard, isCardIssuingDeepLink, setMoneyManagementStore);
	} else if (name === names.SMS_CONVERSATION_LIST_ROUTE && !canViewMessages) {
		openInstead(names.HOME_ROUTE);
	} else if (name === names.VERIFY_EMAIL_ROUTE) {
		openWhenReady(name, { token: params.t });
	} else {
		openWhenReady(name);
	}
}

export function navigateToMoneyManagement(
	activatesCard: boolean,
	isCardIssuingDeepLink = false,
	setMoneyManagementStore?: SetMoneyManagementStore,
): void {
	if (activatesCard) return openWhenReady(names.MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE);
	setMoneyManagementStore?.((state) => ({ ...state, isCardIssuingDeepLink }));
	openWhenReady(names.MORE_TAB_ROUTE, {
		screen: names.MONEY_MANAGEMENT_STACK_ROUTE,
		params: {
			screen: names.MONEY_MANAGEMENT_ROUTE,
			params: { subrouteParams: { isCardIssuingDeepLink } },
		},
	});
}

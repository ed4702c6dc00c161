import { recordError } from "@/utils/logging";
import { currentLayout } from "./layout";
import * as names from "./names";
import { open } from "./open";
import type { RouteName } from "./places";
import { navigateWhenReady } from "./whenReady";

/** Links that open a screen whether or not somebody is signed in. */
export const UNAUTHENTICATED_URL_TO_ROUTE_MAP: Partial<Record<string, RouteName>> = {
	login: names.LOGIN_ROUTE,
	signup: names.SIGN_UP_ROUTE,
};

const CARD_ACTIVATION = "MoneyManagementStack";
const ISSUED_CARDS = "MoneyManagementIssuingCardTab";

/** Links into the signed-in app. */
export const URL_TO_ROUTE_MAP: Partial<Record<string, RouteName | typeof ISSUED_CARDS>> = {
	home: names.HOME_ROUTE,
	messages: names.SMS_CONVERSATION_LIST_ROUTE,
	"jobs/new": names.JOB_CREATE_ROUTE,
	"verify-email": names.VERIFY_EMAIL_ROUTE,
	"money/activate-card": CARD_ACTIVATION,
	"money/cards": ISSUED_CARDS,
};

type SetMoneyManagementStore = (update: (state: object) => object) => void;

export interface DeepLink {
	/** What stands between "brisko://" and the first "?". */
	route: string;
	params: Partial<Record<string, string>>;
	isAuthenticated: boolean;
	canViewMessages: boolean;
	setMoneyManagementStore?: SetMoneyManagementStore;
}

const notInFlattenedLayout: string[] = [
	names.HOME_ROUTE,
	names.SMS_CONVERSATION_LIST_ROUTE,
	names.JOB_CREATE_ROUTE,
];

export function navigateToDeepLink(link: DeepLink): void {
	const { route, params, isAuthenticated, canViewMessages, setMoneyManagementStore } = link;
	const always = Object.hasOwn(UNAUTHENTICATED_URL_TO_ROUTE_MAP, route);
	if (always) {
		void navigateWhenReady({ name: UNAUTHENTICATED_URL_TO_ROUTE_MAP[route] as RouteName });
		return;
	}
	const name = Object.hasOwn(URL_TO_ROUTE_MAP, route) ? URL_TO_ROUTE_MAP[route] : undefined;
	if (!isAuthenticated || !name) return;

	const instead = (other: RouteName) => {
		open(other);
		recordError(`Invalid navigation request for ${route} deep link`);
	};
	if (currentLayout() === "flattened" && notInFlattenedLayout.includes(name)) {
		instead(names.FLAT_NAV_QUOTES_TAB_ROUTE);
	} else if (name === CARD_ACTIVATION) {
		navigateToMoneyManagement(true);
	} else if (name === ISSUED_CARDS) {
		navigateToMoneyManagement(false, true, setMoneyManagementStore);
	} else if (name === names.SMS_CONVERSATION_LIST_ROUTE && !canViewMessages) {
		instead(names.HOME_ROUTE);
	} else if (name === names.VERIFY_EMAIL_ROUTE) {
		open(name, { token: params.t });
	} else {
		open(name);
	}
}

export function navigateToMoneyManagement(
	activatesCard: boolean,
	isCardIssuingDeepLink = false,
	setMoneyManagementStore?: SetMoneyManagementStore,
): void {
	if (activatesCard) return open(names.MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE);
	setMoneyManagementStore?.((state) => ({ ...state, isCardIssuingDeepLink }));
	open(names.MORE_TAB_ROUTE, {
		screen: names.MONEY_MANAGEMENT_STACK_ROUTE,
		params: {
			screen: names.MONEY_MANAGEMENT_ROUTE,
			params: { subrouteParams: { isCardIssuingDeepLink } },
		},
	});
}

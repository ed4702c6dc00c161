import { renderHook } from "@testing-library/react-native";
import { hasViewedScreen, type SetUpStatus, useSetUpContext } from "../../context";
import { useOpenScreenBeforeHome } from "./useOpenScreenBeforeHome";

const mockDispatch = jest.fn();
jest.mock("@react-navigation/native", () => ({
	...jest.requireActual("@react-navigation/native"),
	useNavigation: () => ({ dispatch: mockDispatch }),
	useIsFocused: () => true,
	useRoute: () => ({}),
}));
jest.mock("../../context", () => ({
	...jest.requireActual("../../context"),
	useSetUpContext: jest.fn(),
	hasViewedScreen: jest.fn(),
	markScreenAsVisited: jest.fn(),
}));

const loadingStatus = {};
const newStatus = { acceptedTos: false, bankAccountConnected: false, dataConsentAccepted: false };
const completeStatus = { acceptedTos: true, bankAccountConnected: true, dataConsentAccepted: true };
const webAccount = { chargesEnabled: true, connectedAccountOriginPlatform: "brisko_online" };
const phoneAccount = { chargesEnabled: true, connectedAccountOriginPlatform: "brisko_mobile" };
const HOME = "BriskoPaymentsHome";
const WELCOME = "BriskoPaymentsWelcomeScreen";

test.each([
	["waits while the status loads", loadingStatus, phoneAccount, [], true, undefined],
	["introduces payments first", newStatus, phoneAccount, [], true, "BriskoPaymentsLandingScreen"],
	["introduces them only once", newStatus, phoneAccount, [HOME], false, undefined],
	["welcomes an account from a phone", completeStatus, phoneAccount, [HOME], true, WELCOME],
	["welcomes it only once", completeStatus, phoneAccount, [WELCOME], false, undefined],
	["opens at once for an account from the web", completeStatus, webAccount, [], false, undefined],
	["opens while the account loads", completeStatus, undefined, [], false, undefined],
])(
	"the payments home %s",
	(_, status, account, viewedScreens: string[], expectedWait, expectedScreen) => {
		mockDispatch.mockClear();
		jest.mocked(useSetUpContext).mockReturnValue(status as SetUpStatus);
		jest.mocked(hasViewedScreen).mockImplementation((route) => viewedScreens.includes(route));
		const { result } = renderHook(() => useOpenScreenBeforeHome(account as never));
		expect(result.current).toBe(expectedWait);
		expect(mockDispatch.mock.lastCall?.[0].payload.name).toBe(expectedScreen);
	},
);

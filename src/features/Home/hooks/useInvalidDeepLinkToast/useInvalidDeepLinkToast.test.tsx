import { act, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { Toast } from "@/tessaline";
import {
	deepLinkEmitter,
	InvalidDeepLinkNavigationReason as Reason,
	useInvalidDeepLinkToast,
} from "./useInvalidDeepLinkToast";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Root() {
	useInvalidDeepLinkToast();
	return <Toast />;
}

test.each([
	[Reason.CardActivationScreenMismatch, "Card activation link used doesn't match this account"],
	[Reason.BriskoMoneyScreenNotAvailable, "Page not available for this account"],
	[undefined, undefined],
])("the reason %s says %s", async (reason, text) => {
	render(
		<IntlProvider locale="en">
			<Root />
		</IntlProvider>,
	);
	await act(async () => deepLinkEmitter.emit("invalidNavigation", reason));
	expect(screen.queryAllByRole("alert").length).toBe(text ? 1 : 0);
	if (text) expect(screen.getByText(text)).toBeTruthy();
});

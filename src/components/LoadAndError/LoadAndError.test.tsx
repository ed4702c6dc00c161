/*
 * Renders the banner inside the intl and connectivity providers and checks which sentence each
 * kind of error produces. The platform's network listener is replaced before each test, so that a
 * test can take the phone offline or online while the banner is mounted. Changes over time are
 * played out by rerendering the same tree with another error, because the banner remembers an
 * error that it saw while offline.
 */
import { ServerError } from "@apollo/client/errors";
import { act, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { type NetworkState, net } from "@/platform/net";
import { NetInfoProvider } from "@/providers/NetInfo";
import {
	CHANGE_UNCONFIRMED,
	FormSubmitErrorType,
	PHONE_FULL,
	RECORD_DELETED,
	UNCONFIRMED,
} from "@/tessaline";
import { NoAccessToken } from "@/utils/service";
import { LoadAndError, type ViewError } from ".";

let report: (isConnected: boolean) => void;
// `report` gets its value only when something subscribes through `net.listen`, so a test has to
// render before it calls `report`. The call is wrapped in `act`, so the resulting state updates
// and effects are flushed before the next expectation.
beforeEach(() => {
	jest.spyOn(net, "listen").mockImplementation((listener) => {
		report = (isConnected) => act(() => listener({ isConnected, type: "wifi" } as NetworkState));
		return () => undefined;
	});
});

const view = (error: ViewError, onRetry?: () => Promise<unknown>, hasData = false) => (
	<IntlProvider locale="en">
		<NetInfoProvider>
			<LoadAndError error={error} onRetry={onRetry} hasData={hasData} />
		</NetInfoProvider>
	</IntlProvider>
);
/**
 * Returns a new object on each call. The banner compares errors by identity, so two results count
 * as different failures although their texts are equal.
 */
const noAnswer = () => new TypeError("Failed to fetch");
const cannotConnect = "Couldn't connect to the server";
const somethingWrong = "Something went wrong. Please try again later.";
const failedSave = (networkErrors: string, reasons?: string[]) =>
	({ errorType: FormSubmitErrorType.NetworkError, networkErrors, reasons }) as const;

// The order of the checks in `getErrorMessage` shows in these rows. CHANGE_UNCONFIRMED gets the
// connection text because `isConnectionError` runs before the outcomes are told apart. The save
// with status code 500 has no `reasons`, so it ends at the general text, as does the empty
// message.
test.each<[ViewError, string | RegExp]>([
	[true, somethingWrong],
	[{ message: "" }, somethingWrong],
	[{ message: "That quote is archived" }, "That quote is archived"],
	[noAnswer(), cannotConnect],
	[new ServerError("refused", { response: new Response(), bodyText: "" }), somethingWrong],
	[new NoAccessToken(), cannotConnect],
	[failedSave("Failed to fetch"), cannotConnect],
	[failedSave("Response not successful: Received status code 500"), somethingWrong],
	[failedSave("The quote is signed", ["The quote is signed"]), "The quote is signed"],
	[failedSave(UNCONFIRMED), /^We couldn't confirm whether this went through/],
	[failedSave(CHANGE_UNCONFIRMED), cannotConnect],
	[failedSave(RECORD_DELETED), /^This isn't there any more/],
	[failedSave(PHONE_FULL), /^Your phone is full/],
	[
		{ errorType: FormSubmitErrorType.UserError, userErrors: { title: "Enter a title" } },
		"Enter a title",
	],
])("of %p it says: %s", (error, text) => {
	render(view(error));
	expect(screen.getByText(text)).toBeTruthy();
});

// The failure arrives while offline, so the banner stores that object. Back online, the same
// object is still passed in and is hidden. The last rerender passes another object with the same
// text, which doesn't match the stored one and is shown.
test("an error from an offline period isn't shown again afterwards, but a new one is", () => {
	const { rerender } = render(view(undefined));
	report(false);
	const failure = noAnswer();
	rerender(view(failure));
	expect(screen.getByText(cannotConnect)).toBeTruthy();
	report(true);
	expect(screen.queryByText(cannotConnect)).toBeNull();
	rerender(view(noAnswer()));
	expect(screen.getByText(cannotConnect)).toBeTruthy();
});

test.each([
	["a query", noAnswer()],
	["a mutation that only reads", failedSave("Failed to fetch")],
])("offline, %s without an answer says that it needs the internet", (_name, failure) => {
	// The phone goes offline before the failure arrives, and an `onRetry` is passed for both
	// cases: the banner says that it needs the internet only if there is a way to fetch again.
	const { rerender } = render(view(undefined));
	report(false);
	rerender(view(failure, async () => undefined));
	expect(screen.getByText(/^This needs the internet/)).toBeTruthy();
});

test("above data the offline banner suffices, but on a connection without answers the error shows", () => {
	render(view(noAnswer(), undefined, true));
	expect(screen.getByText(cannotConnect)).toBeTruthy();
	report(false);
	expect(screen.queryByText(cannotConnect)).toBeNull();
});

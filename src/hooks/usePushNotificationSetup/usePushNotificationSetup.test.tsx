import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { AppState } from "react-native";
import { NotificationCard } from "@/components/NotificationCard";
import { outside } from "@/platform/outside";
import { AccountContext } from "@/providers/Account";
import { FormEditModeProvider, useFormEditMode } from "@/providers/AppState";
import { UserContext } from "@/providers/User";
import { usePushNotificationSetup } from "./index";

jest.mock("@/hooks/useScreenRights", () => ({
	useScreenRights: () => ({ mayFollow: () => true }),
}));

const refetchUser = jest.fn(async () => undefined);
const refetchAccount = jest.fn(async () => undefined);
let changeAppState: (state: string) => void = () => undefined;

function Form() {
	useFormEditMode();
	return null;
}
function News() {
	usePushNotificationSetup();
	return <NotificationCard />;
}
const app = (forms: number) => (
	<IntlProvider locale="en">
		<UserContext value={{ user: {}, refetchUser } as never}>
			<AccountContext value={{ refetchAccount } as never}>
				<FormEditModeProvider>
					<News />
					{Array.from({ length: forms }, (_, index) => (
						<Form key={index} />
					))}
				</FormEditModeProvider>
			</AccountContext>
		</UserContext>
	</IntlProvider>
);
const push = (title: string, data = {}) =>
	act(() => outside.send("push", { notification: { title, body: `${title}.` }, data }));
const inCentre = () =>
	(outside.reported("notices on display").at(-1) ?? []).map(({ title }) => title);

beforeEach(() => {
	jest.clearAllMocks();
	outside.reset();
	jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
		const before = changeAppState;
		changeAppState = (state) => {
			before(state);
			(listener as (state: string) => void)(state);
		};
		return { remove: () => undefined } as never;
	});
});

test("messages wait until the last form is closed; then the newest one shows, and the others are in the notification centre", async () => {
	const { rerender } = render(app(2));
	for (const title of ["First", "Second", "Third"]) await push(title);
	rerender(app(1));
	expect(screen.queryByTestId("notification-card")).toBeNull();
	expect(inCentre()).toEqual(["First", "Second"]);

	await act(async () => rerender(app(0)));
	expect(screen.getByText("Third")).toBeTruthy();
	await push("Fourth");
	expect(screen.queryByText("Third")).toBeNull();
	expect(inCentre()).toEqual(["First", "Second", "Third"]);
	// It slid under a finger that was on its way to something else.
	const card = screen.getByTestId("notification-card");
	expect(card.props.onStartShouldSetResponderCapture()).toBe(true);
	// The message names no screen.
	expect(screen.queryByText("View")).toBeNull();
	fireEvent.press(screen.getByText("Close"));
	expect(screen.queryByTestId("notification-card")).toBeNull();
});

test("a waiting message isn't lost when the phone ends the app", async () => {
	render(app(1));
	await push("Approved");
	await act(async () => changeAppState("background"));
	expect(inCentre()).toContain("Approved");
});

test("a data message refetches the user and the business, also while a form is open, and shows nothing", async () => {
	render(app(1));
	await act(() => outside.send("push", { data: { type: "Data Message" } }));
	expect(refetchUser).toHaveBeenCalledTimes(1);
	expect(refetchAccount).toHaveBeenCalledTimes(1);
	expect(inCentre()).toEqual([]);
});

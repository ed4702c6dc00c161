import { render, screen } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { FormattedMessage, useIntl } from "react-intl";
import { Text } from "react-native";
import { commonMessages } from "@/intl";
import { device } from "@/platform/device";
import { outside } from "@/platform/outside";
import { UserContext } from "@/providers/User";
import { defaultUser } from "@/utils/permissions";
import { APP_LOCALE_LANGUAGE_KEY, storage } from "@/utils/storage";
import { DefaultIntlProvider } from "./DefaultIntlProvider";

const As = ({ admin, children }: PropsWithChildren<{ admin: boolean }>) => (
	<UserContext
		value={{
			user: { ...defaultUser, admin },
			loading: false,
			error: undefined,
			fetchUser: async () => defaultUser,
			refetchUser: async () => undefined,
			clearUser: () => undefined,
		}}
	>
		<DefaultIntlProvider>{children}</DefaultIntlProvider>
	</UserContext>
);
const password = (
	<Text>
		<FormattedMessage {...commonMessages.inputPassword} />
	</Text>
);

test.each([
	{ languages: ["es", "en"], admin: false, text: "Contraseña", stored: "es" },
	{ languages: ["es", "en"], admin: true, text: "Password", stored: "en" },
	{ languages: ["fr", "es"], admin: false, text: "Password", stored: "en" },
])("$languages, administrator: $admin → $text", async ({ languages, admin, text, stored }) => {
	jest.spyOn(device, "languages").mockReturnValue(languages);
	render(<As admin={admin}>{password}</As>);
	await screen.findByText(text);
	expect(storage.readString(APP_LOCALE_LANGUAGE_KEY)).toBe(stored);
});

test("a change of the user doesn't re-render texts while the language stays the same", () => {
	jest.spyOn(device, "languages").mockReturnValue(["en"]);
	const drawn = jest.fn();
	function Reader() {
		useIntl();
		drawn();
		return null;
	}
	const reader = <Reader />;
	const { rerender } = render(<As admin={false}>{reader}</As>);
	rerender(<As admin={true}>{reader}</As>);
	expect(drawn).toHaveBeenCalledTimes(1);
});

test("a text with a missing value throws where it is rendered; an untranslated one is shown in English", async () => {
	jest.spyOn(device, "languages").mockReturnValue(["es"]);
	render(
		<As admin={false}>
			<Text>
				<FormattedMessage id="not.translated" defaultMessage="Only English" />
			</Text>
		</As>,
	);
	await screen.findByText("Only English");

	jest.spyOn(console, "error").mockImplementation();
	const forgotten = <FormattedMessage {...commonMessages.phoneNumberRequired} />;
	expect(() => render(<As admin={false}>{forgotten}</As>)).toThrow(/requiredLength/);
});

test("a phone without the language's data still shows the app", () => {
	jest.spyOn(device, "languages").mockReturnValue(["en"]);
	const supported = jest.spyOn(Intl.NumberFormat, "supportedLocalesOf").mockReturnValue([]);
	outside.reset();
	render(<As admin={false}>{password}</As>);
	expect(screen.getByText("Password")).toBeTruthy();
	expect(outside.reported("error")).not.toEqual([]);
	supported.mockRestore();
});

import { act, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { IntlProvider } from "react-intl";
import { AuthorizationContext } from "@/providers/Authorization";
import type { BottomSheetHandle } from "@/tessaline";
import { PhoneOptionsSheet } from ".";

test.each([
	["a text and a call", ["viewTwoWaySms", "viewMessageCenter"], 1],
	["only a call, without the right to text clients", ["sendSms"], 0],
])("a client's number offers %s", async (_, rights, texts) => {
	const sheet = createRef<BottomSheetHandle>();
	const phone = { id: "1", friendly: "(208) 555-0142", smsAllowed: true, primary: true };
	render(
		<IntlProvider locale="en">
			<AuthorizationContext value={{ can: (right: string) => rights.includes(right) } as never}>
				<PhoneOptionsSheet phoneNumbers={[phone]} phoneOptionsRef={sheet} showSmsOption />
			</AuthorizationContext>
		</IntlProvider>,
	);
	act(() => sheet.current?.open());
	expect(await screen.findByText(/^Call/)).toBeTruthy();
	expect(screen.queryAllByText(/^Text/)).toHaveLength(texts);
});

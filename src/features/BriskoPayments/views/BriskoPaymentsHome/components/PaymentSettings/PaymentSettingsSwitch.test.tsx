/** @jest-environment ./service/testEnvironment.js */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useBriskoPaymentsSettings } from "@/hooks/useBriskoPaymentsSettings";
import { showScreen } from "../../../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../../../scripts/jest/standIn";
import { PaymentSettingsSwitch } from "./PaymentSettingsSwitch";

const service = standIn();

it.each([
	["stays where it was turned after a lost answer", "dropAfter", false, 0],
	["turns once the service is done, though the line broke", "dropDuring", false, 0],
	["goes back, and says so, when nothing arrived", "dropBefore", true, 1],
])("a switch %s", async (_, failureKind, expectedValue, expectedErrorCount) => {
	const setError = jest.fn();
	const TipsSwitch = () => {
		const value = useBriskoPaymentsSettings().data?.allowTips?.enabled;
		if (value === undefined) return null;
		return (
			<PaymentSettingsSwitch
				settingsName="ALLOW_TIPS"
				title="Tips"
				value={value}
				setError={setError}
			/>
		);
	};
	await service.control("reset");
	showScreen(TipsSwitch, { user: { admin: true } });
	const findSwitch = () => screen.findByRole("switch");
	const expectSwitchState = (expectedState: { checked: boolean; disabled?: boolean }) =>
		waitFor(async () =>
			expect((await findSwitch()).props.accessibilityState).toMatchObject(expectedState),
		);
	await expectSwitchState({ checked: true });
	await service.control("fail", {
		operation: "UpdateBriskoPaymentsSettings",
		kind: failureKind,
		ms: 10,
		takes: 150,
		times: 1,
	});
	await act(async () => fireEvent(await findSwitch(), "valueChange", false));
	await expectSwitchState({ checked: expectedValue, disabled: false });
	expect(setError.mock.calls.filter(([hasError]) => hasError)).toHaveLength(expectedErrorCount);
});

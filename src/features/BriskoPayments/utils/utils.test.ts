import { collectPaymentRecorders } from "./collectPaymentEvents";

jest.mock("@/utils/analytics", () => ({ recordEvent: jest.fn() }));
const { recordEvent } = jest.requireMock("@/utils/analytics");
const attributes = () => recordEvent.mock.lastCall[0].customAttributes;

it("ties every step of a payment to its attempt", () => {
	const events = collectPaymentRecorders("invoice", undefined, "attempt 1");
	events.recordClickedCollectPaymentEvent();
	const attempt = {
		work_object_type: "invoice",
		work_object_id: "",
		payment_session_id: "attempt 1",
	};
	expect(attributes()).toEqual({ ...attempt, action: "Clicked Collect Payment" });
	events.recordSelectedNewOfflinePaymentMethodEvent("cheque", "cash");
	expect(attributes()).toEqual({
		...attempt,
		action: "Selected New Offline Payment Method",
		payment_method: "OFFLINE_CHEQUE",
		payment_type: "offline_payment",
		previous_payment_method: "OFFLINE_CASH",
	});
	events.recordChargeApprovedEvent("reader");
	expect(attributes()).toMatchObject({
		payment_method: "BPAY_READER",
		payment_type: "brisko_payments",
	});
});

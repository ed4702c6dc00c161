import { subDays } from "date-fns";
import { isWithin30Days } from "./accountAge";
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

it("counts an account as young for 30 days, to the millisecond", () => {
	const now = new Date(2026, 3, 7, 12);
	const created = subDays(now, 30);
	expect(isWithin30Days(created.toISOString(), now)).toBe(false);
	expect(isWithin30Days(new Date(+created + 1).toISOString(), now)).toBe(true);
	expect(isWithin30Days("", now)).toBe(false);
});

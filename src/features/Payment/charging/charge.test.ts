import { kv } from "@/platform/kv";
import { pause } from "@/utils/pause";
import {
	DAY_STORAGE_KEY,
	SESSION_STORAGE_KEY,
	storage,
	unconfirmedRequests,
} from "@/utils/storage";
import {
	defaultRequestTimings,
	requestTimings,
	UserCancelledError,
} from "@/utils/unconfirmedRequests";
import { createCharge } from "./charge";
import type { Charge, ChargeOutcome, ChargeResponse, ChargeSteps, ExistingPayment } from "./types";

const SECOND_MS = 1000;
const connectionError = new TypeError("Network request failed");
const never = () => new Promise<never>(() => undefined);

/** An invoice at the service, which takes a payment at every call of `pay`. */
class Invoice {
	payments: ExistingPayment[] = [];
	constructor(
		readonly id: string,
		readonly total: number,
	) {}
	pay(amount: number, paymentType = "BRISKO_PAYMENTS", status = "SUCCEEDED") {
		const payment = {
			__typename: "BriskoPaymentsCreditCardPaymentRecord",
			id: `payment ${this.payments.length + 1}`,
			adjustmentType: "PAYMENT",
			amount,
			paymentType,
			paymentOrigin: "API_ORIGIN",
			briskoPaymentTransactionStatus: status,
		} as ExistingPayment;
		this.payments.push(payment);
		return payment;
	}
	fetchBalance = async () => ({
		amountDue: this.payments
			.filter((payment) => payment.briskoPaymentTransactionStatus === "SUCCEEDED")
			.reduce((amountDue, { amount }) => amountDue - (amount ?? 0), this.total),
		payments: [...this.payments],
	});
	charge = (amount: number): Charge => ({
		workObjectType: "invoice",
		workObjectId: this.id,
		amount,
		method: "card",
	});
}

const signInAs = (userId: string) => storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId });
let invoice: Invoice;
let invoiceCount = 0;
beforeEach(() => {
	jest.useFakeTimers();
	Object.assign(requestTimings, defaultRequestTimings);
	signInAs("7");
	invoice = new Invoice(`invoice ${++invoiceCount}`, 100);
});
afterEach(() => jest.useRealTimers());

/** Advances the time by `seconds` and returns the outcome, if there is one by then. */
async function getOutcomeWithin(seconds: number, outcome: Promise<ChargeOutcome>) {
	const onOutcome = jest.fn();
	void outcome.then(onOutcome);
	await jest.advanceTimersByTimeAsync(seconds * SECOND_MS);
	return onOutcome.mock.lastCall?.[0] as ChargeOutcome | undefined;
}
const createPayingSteps = (
	answer: (payment: ExistingPayment) => ChargeResponse | Promise<ChargeResponse>,
): ChargeSteps => ({
	send: jest.fn(async () => answer(invoice.pay(50))),
});
const createRefusingSteps = (...errors: string[]): ChargeSteps => ({
	send: jest.fn(async () => ({ errors: errors.map((message) => ({ message })) })),
});
const collectedOutcome = (amount = 50) => expect.objectContaining({ type: "collected", amount });

it("doesn't mistake a colleague's cash payment of the same amount for one whose request got lost", async () => {
	const entryDate = "2026-04-30T18:00:07.123Z";
	const cashCharge = { ...invoice.charge(50), method: "cash", entryDate } as const;
	const stepsWithLostRequest: ChargeSteps = {
		async send() {
			const colleaguesPayment = invoice.pay(50, "CASH");
			Object.assign(colleaguesPayment, { entryDate: "2026-04-30T18:00:09.456Z" });
			return { failure: connectionError };
		},
	};
	const refusedOutcome = await getOutcomeWithin(
		61,
		createCharge()(cashCharge, stepsWithLostRequest, invoice.fetchBalance),
	);
	expect(refusedOutcome).toMatchObject({ type: "refused" });
	const stepsWithLostResponse: ChargeSteps = {
		async send() {
			// The service may leave out the milliseconds.
			Object.assign(invoice.pay(50, "CASH"), { entryDate: "2026-04-30T18:00:07Z" });
			return { failure: connectionError };
		},
	};
	expect(
		await getOutcomeWithin(
			61,
			createCharge()(cashCharge, stepsWithLostResponse, invoice.fetchBalance),
		),
	).toEqual(collectedOutcome());
});

it("doesn't mistake a colleague's payment from another card for one whose request got lost", async () => {
	const newCharge = { ...invoice.charge(50), last4: "4242" };
	const createStepsWithLostResponse = (lastDigits: string): ChargeSteps => ({
		async send() {
			Object.assign(invoice.pay(50), { lastDigits });
			return { failure: connectionError };
		},
	});
	const attempt = (steps: ChargeSteps) =>
		getOutcomeWithin(61, createCharge()(newCharge, steps, invoice.fetchBalance));
	expect(await attempt(createStepsWithLostResponse("1881"))).toMatchObject({ type: "refused" });
	expect(await attempt(createStepsWithLostResponse("4242"))).toEqual(collectedOutcome());
});

it("charges once for two taps, however late the answer is", async () => {
	const charge = createCharge();
	const slowSteps = createPayingSteps(async (paymentRecord) => {
		await pause(20 * SECOND_MS);
		return { paymentRecord };
	});
	const taps = [1, 2].map(() => charge(invoice.charge(50), slowSteps, invoice.fetchBalance));
	expect(await getOutcomeWithin(21, Promise.all(taps) as never)).toEqual([
		collectedOutcome(),
		collectedOutcome(),
	]);
	expect(invoice.payments).toHaveLength(1);
});

it("begins anew when the user has left the same payment before anything was charged", async () => {
	const charge = createCharge();
	const cancelledSteps = {
		prepare: () => pause(SECOND_MS).then(() => Promise.reject(new UserCancelledError())),
		send: never,
	};
	void charge(invoice.charge(50), cancelledSteps, invoice.fetchBalance);
	const payingSteps = createPayingSteps((paymentRecord) => ({ paymentRecord }));
	expect(
		await getOutcomeWithin(2, charge(invoice.charge(50), payingSteps, invoice.fetchBalance)),
	).toEqual(collectedOutcome());
});

it.each<[string, () => ChargeSteps, seconds: number]>([
	["an answer that gets lost", () => createPayingSteps(() => Promise.reject(connectionError)), 2],
	["an answer that says nothing", () => createPayingSteps(() => ({})), 2],
	[
		"a payment together with an error",
		() =>
			createPayingSteps((paymentRecord) => ({
				paymentRecord,
				errors: [{ message: "No receipt" }],
			})),
		2,
	],
	[
		"a payment that shows up late",
		() => ({
			send: async () => {
				setTimeout(() => invoice.pay(50), 25 * SECOND_MS);
				throw connectionError;
			},
		}),
		32,
	],
	[
		"a second request that arrives late",
		() => ({
			async send(_, onNextRequest) {
				await pause(32 * SECOND_MS);
				onNextRequest();
				setTimeout(() => invoice.pay(50), 4 * SECOND_MS);
				throw connectionError;
			},
		}),
		40,
	],
	[
		"its own first request, which the connection has repeated",
		() =>
			createPayingSteps(() => ({ errors: [{ message: "This invoice has already been paid" }] })),
		2,
	],
])("finds the payment after %s", async (_, createSteps, seconds) => {
	const outcome = createCharge()(invoice.charge(50), createSteps(), invoice.fetchBalance);
	expect(await getOutcomeWithin(seconds, outcome)).toEqual(collectedOutcome());
	expect(invoice.payments).toHaveLength(1);
});

it.each<[string, () => ChargeSteps, seconds: number, expected: object]>([
	[
		"a declined card at once",
		() => createRefusingSteps("Your card was declined."),
		0,
		{ failure: { message: "Your card was declined." } },
	],
	[
		"a card whose decline gets lost, once it must have arrived",
		() => ({
			async send() {
				invoice.pay(50, "BRISKO_PAYMENTS", "FAILED");
				throw connectionError;
			},
		}),
		32,
		{ message: { defaultMessage: expect.stringContaining("nothing was charged") } },
	],
	[
		"what another user has paid, after one search",
		() => createRefusingSteps("No balance due on this invoice"),
		2,
		{ failure: { message: "No balance due on this invoice" }, balance: "changed" },
	],
])("refuses %s, and charges at the next try", async (_, createSteps, seconds, expected) => {
	// An earlier payment of the same amount must not count as this one.
	invoice.pay(50);
	const charge = createCharge();
	const refused = charge(invoice.charge(50), createSteps(), invoice.fetchBalance);
	expect(await getOutcomeWithin(seconds, refused)).toMatchObject({ type: "refused", ...expected });
	const payingSteps = createPayingSteps((paymentRecord) => ({ paymentRecord }));
	expect(
		await getOutcomeWithin(0, charge(invoice.charge(50), payingSteps, invoice.fetchBalance)),
	).toEqual(collectedOutcome());
});

it.each([
	[100, 50, "This invoice has already been paid"],
	[60, 50, "Less is due by now, so this payment wasn't taken."],
	// In cents: 100 - 70.1 is 29.900000000000006.
	[70.1, 29.91, "Less is due by now, so this payment wasn't taken."],
])("sends nothing when %d of 100 are paid and %d is asked for", async (paid, amount, text) => {
	invoice.pay(paid, "CASH");
	const steps = createRefusingSteps();
	const outcome = createCharge()(invoice.charge(amount), steps, invoice.fetchBalance);
	expect(await getOutcomeWithin(0, outcome)).toMatchObject({
		type: "refused",
		message: { defaultMessage: text },
	});
	expect(steps.send).not.toHaveBeenCalled();
	const rest = createCharge()(invoice.charge(100 - paid), steps, invoice.fetchBalance);
	if (paid < 100) await getOutcomeWithin(0, rest).then(() => expect(steps.send).toHaveBeenCalled());
});

it("sends nothing while the service doesn't say what is due", async () => {
	const steps = createRefusingSteps();
	const outcome = createCharge()(invoice.charge(50), steps, () => Promise.reject(connectionError));
	expect(await getOutcomeWithin(8, outcome)).toMatchObject({ type: "refused" });
	expect(steps.send).not.toHaveBeenCalled();
});

it("finds out the outcome of an unconfirmed charge before the next one, also after a restart, and only for its own user", async () => {
	let isServiceUnreachable = false;
	const fetchBalance = () =>
		isServiceUnreachable ? Promise.reject(connectionError) : invoice.fetchBalance();
	const stepsWithLostResponse = createPayingSteps(() => {
		isServiceUnreachable = true;
		throw connectionError;
	});
	expect(
		await getOutcomeWithin(
			61,
			createCharge()(invoice.charge(50), stepsWithLostResponse, fetchBalance),
		),
	).toEqual({
		type: "unclear",
	});
	isServiceUnreachable = false;

	storage.removeCache();
	const payingSteps = createPayingSteps((paymentRecord) => ({ paymentRecord }));
	signInAs("7");
	expect(
		await getOutcomeWithin(0, createCharge()(invoice.charge(20), payingSteps, fetchBalance)),
	).toMatchObject({
		type: "earlier",
		payment: { amount: 50, method: "card", amountDue: 50 },
	});
	expect(payingSteps.send).not.toHaveBeenCalled();
	expect(
		await getOutcomeWithin(0, createCharge()(invoice.charge(50), payingSteps, fetchBalance)),
	).toEqual(collectedOutcome(50));
	expect(payingSteps.send).toHaveBeenCalledTimes(1);
});

it("ignores another user's unconfirmed charge", async () => {
	void createCharge()(invoice.charge(50), { send: never }, invoice.fetchBalance);
	await jest.advanceTimersByTimeAsync(SECOND_MS);
	signInAs("8");
	const payingSteps = createPayingSteps((paymentRecord) => ({ paymentRecord }));
	expect(
		await getOutcomeWithin(
			0,
			createCharge()(invoice.charge(50), payingSteps, invoice.fetchBalance),
		),
	).toEqual(collectedOutcome());
	expect(payingSteps.send).toHaveBeenCalled();
});

it("charges once on a phone that holds lost saves of the same invoice", async () => {
	for (const person of ["8", "7"]) {
		signInAs(person);
		unconfirmedRequests.write(`linesOf:invoice:${invoice.id}`, [
			{ input: "Mowing", sentAt: new Date() },
		]);
	}
	const pay = () =>
		createCharge()(
			invoice.charge(50),
			createPayingSteps((paymentRecord) => ({ paymentRecord })),
			invoice.fetchBalance,
		);
	expect(await getOutcomeWithin(0, pay())).toEqual(collectedOutcome());
	expect(invoice.payments).toHaveLength(1);
	// The first charge doesn't count as an earlier payment.
	expect(await getOutcomeWithin(0, pay())).toEqual(collectedOutcome());
	expect(invoice.payments).toHaveLength(2);
});

it("makes room for a charge on a full phone, and sends nothing if it can't", async () => {
	const write = kv.write;
	const writeSpy = jest.spyOn(kv, "write").mockImplementation((key, text) => {
		if (storage.getAllKeys().includes(DAY_STORAGE_KEY)) throw new Error("disk is full");
		write(key, text);
	});
	write(DAY_STORAGE_KEY, "{}");
	const steps = createPayingSteps((paymentRecord) => ({ paymentRecord }));
	const pay = () =>
		getOutcomeWithin(0, createCharge()(invoice.charge(50), steps, invoice.fetchBalance));
	expect(await pay()).toEqual(collectedOutcome());
	writeSpy.mockImplementation(() => {
		throw new Error("disk is full");
	});
	const message = expect.objectContaining({ defaultMessage: expect.stringContaining("full") });
	expect(await pay()).toEqual({ type: "refused", message });
	expect(steps.send).toHaveBeenCalledTimes(1);
	writeSpy.mockRestore();
});

it.each(["prepare", "confirmBilledDeposit"])(
	"charges nothing if somebody else has paid during `%s`",
	async (step) => {
		const send = jest.fn();
		const steps = { [step]: async () => void invoice.pay(100, "CASH"), send };
		const billingInvoice = { type: "invoice", id: "1", number: "1" } as const;
		const fetchBalance = async () => ({ ...(await invoice.fetchBalance()), billingInvoice });
		const outcome = createCharge()(invoice.charge(100), steps, fetchBalance);
		expect(await getOutcomeWithin(0, outcome)).toMatchObject({
			type: "refused",
			balance: "settled",
		});
		expect(send).not.toHaveBeenCalled();
	},
);

it("tells each user the truth about each payment, whatever changes between the attempts", async () => {
	let seed = 1;
	const random = () => {
		// A seeded generator, so that a failure can be reproduced.
		seed = (seed * 48271) % 2147483647;
		return seed / 2147483647;
	};
	const pick = <Value>(...values: Value[]) => values[Math.floor(random() * values.length)] as Value;
	const faults: string[] = [];
	const counts = { collected: 0, earlier: 0, refused: 0, unclear: 0, ended: 0 };

	async function simulateBusiness(index: number) {
		const invoice = new Invoice(`random ${index}`, 200);
		const failureRate = random() * 0.7;
		const fails = () => random() < failureRate;
		/** The attempt that made each payment, by the payment's id. */
		const attemptByPaymentId = new Map<string, number>();
		const reportedPaymentIds = new Set<string>();
		/** The attempts whose outcome wasn't shown. */
		const unconfirmedAttempts = new Set<number>();
		let shownBalance = 200;
		for (let attempt = 0; attempt < 10; attempt++) {
			const addFault = (text: string) =>
				faults.push(`business ${index}, attempt ${attempt}: ${text}`);
			if (random() < 0.7) shownBalance = (await invoice.fetchBalance()).amountDue;
			if (shownBalance <= 0) break;
			signInAs(pick("7", "7", "7", "8"));
			const [method, card] = pick(["card", "4242"], ["card", "1111"], ["cash"], ["check"]);
			const newCharge: Charge = {
				...invoice.charge(Math.min(shownBalance, pick(20, 50, shownBalance))),
				method: method as Charge["method"],
				card,
				balance: shownBalance,
			};
			let isRunning = true;
			const whileRunning = <T>(value: T) => (isRunning ? value : never());
			const fetchBalance = async () => {
				await pause(random() * 3 * SECOND_MS);
				if (fails()) throw connectionError;
				return whileRunning(await invoice.fetchBalance());
			};
			const send = async (): Promise<ChargeResponse> => {
				await pause(random() * 2 * SECOND_MS);
				if (fails()) return whileRunning({ failure: connectionError });
				if (random() < 0.1)
					return whileRunning({ errors: [{ message: "Your card was declined." }] });
				const lateRecord = pause(random() * 18 * SECOND_MS).then(async () => {
					const type = { cash: "CASH", check: "CHEQUE" }[method as "cash"] ?? "BRISKO_PAYMENTS";
					const { amountDue } = await invoice.fetchBalance();
					if (amountDue < newCharge.amount) return undefined;
					const payment = invoice.pay(newCharge.amount, type);
					attemptByPaymentId.set(payment.id, attempt);
					return payment;
				});
				// The connection may break while the service is charging.
				if (fails()) return pause(SECOND_MS).then(() => whileRunning({ failure: connectionError }));
				const paymentRecord = await lateRecord;
				if (!paymentRecord)
					return whileRunning({ errors: [{ message: "No balance due on this invoice" }] });
				return whileRunning(fails() ? { failure: connectionError } : { paymentRecord });
			};
			const charge = createCharge();
			const pay = () => charge(newCharge, { send }, fetchBalance);
			const end = (random() < 0.2 ? pause(random() * 40 * SECOND_MS) : never()).then(() => {
				isRunning = false;
				return { type: "ended" } as const;
			});
			const outcome = await Promise.race([pay(), end]);
			isRunning = false;
			counts[outcome.type]++;

			if (outcome.type === "unclear" || outcome.type === "ended") unconfirmedAttempts.add(attempt);
			if (outcome.type === "collected" || outcome.type === "earlier") {
				const {
					paymentRecordId: id,
					amount,
					...payment
				} = outcome.type === "earlier" ? outcome.payment : { ...outcome, method: newCharge.method };
				const lateRecord = invoice.payments.find((one) => one.id === id);
				if (reportedPaymentIds.has(id)) addFault("told twice");
				if (lateRecord?.amount !== amount) addFault("another amount");
				if ((lateRecord?.paymentType === "CASH") !== (payment.method === "cash"))
					addFault("another method");
				if (outcome.type === "collected" && amount !== newCharge.amount)
					addFault("not the wanted one");
				reportedPaymentIds.add(id);
			}
			await pause(random() * 10 * SECOND_MS);
		}
		// Requests that an ended app has sent may still arrive.
		await pause(60 * SECOND_MS);
		for (const { id } of invoice.payments)
			if (!reportedPaymentIds.has(id) && !unconfirmedAttempts.has(attemptByPaymentId.get(id) ?? -1))
				faults.push(`business ${index}: denied`);
		const paid = invoice.payments.reduce((sum, { amount }) => sum + (amount ?? 0), 0);
		if (paid > 200) faults.push(`business ${index}: paid ${paid}`);
	}
	for (let index = 0; index < 300; index++) {
		let isDone = false;
		void simulateBusiness(index).then(() => {
			isDone = true;
		});
		while (!isDone) await jest.advanceTimersByTimeAsync(60 * SECOND_MS);
	}
	expect(faults).toEqual([]);
	for (const count of Object.values(counts)) expect(count).toBeGreaterThan(20);
});

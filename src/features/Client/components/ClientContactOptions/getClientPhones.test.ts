/*
 * Checks which of a client's numbers `getClientPhones` picks for calls and for texts, and the
 * order in which it lists them.
 */
import { getClientPhones } from "./getClientPhones";

/**
 * By default a number is neither primary nor open to texts, so each case names only what matters.
 * The id shows up as `(1)` or `+1`, which reveals the field a result came from.
 */
const phone = (id: string, more: object = {}) => ({
	id,
	friendly: `(${id})`,
	normalizedPhoneNumber: `+${id}`,
	primary: false,
	smsAllowed: false,
	...more,
});

test.each([
	{ name: "nobody's", phones: undefined, sms: undefined, call: undefined, order: [] },
	{
		name: "the primary one for calls, another that takes texts",
		phones: [phone("1", { smsAllowed: true }), phone("2", { primary: true })],
		sms: "+1",
		call: "+2",
		order: ["2", "1"],
	},
	{
		name: "one that was never brought into form",
		phones: [phone("1", { normalizedPhoneNumber: null, smsAllowed: true })],
		sms: "",
		call: "(1)",
		order: ["1"],
	},
	{
		name: "the primary one for both, though it isn't the first that takes texts",
		phones: [phone("1", { smsAllowed: true }), phone("2", { smsAllowed: true, primary: true })],
		sms: "+2",
		call: "+2",
		order: ["2", "1"],
	},
])("$name", ({ phones, sms, call, order }) => {
	const chosen = getClientPhones(phones);
	expect(chosen.clientSmsNumber).toBe(sms);
	expect(chosen.clientPhoneNumber).toBe(call);
	expect(chosen.clientPhoneNumbers.map(({ id }) => id)).toEqual(order);
});

import { cardReader } from "@/platform/cardReader";
import { secrets } from "@/platform/secrets";
import { heldMoney } from "./heldMoney";

test("holds that an ended app left behind are released at the next start, unless they have expired", async () => {
	const freed = jest.spyOn(cardReader, "cardReaderPostMessageWithPayload").mockReturnValue();
	const day = 24 * 3_600_000;
	await secrets.write("heldMoney:pi_new", `pi_new_secret ${Date.now() - day}`);
	await secrets.write("heldMoney:pi_old", `pi_old_secret ${Date.now() - 9 * day}`);
	await heldMoney.releaseLeftovers();
	expect(freed.mock.calls.map(([text]) => JSON.parse(text))).toEqual([
		{ actionName: "cancelPaymentIntent", paymentIntentId: "pi_new", secret: "pi_new_secret" },
	]);
	expect(await secrets.keys()).toEqual(["heldMoney:pi_new"]);
});

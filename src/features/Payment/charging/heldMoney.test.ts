import { clearTokens } from "@/modules/Authentication/tokens";
import { cardReader } from "@/platform/cardReader";
import { secrets } from "@/platform/secrets";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { heldMoney } from "./heldMoney";

test("holds that an ended app or a logout left behind are released for their own business, unless they have expired", async () => {
	const freed = jest.spyOn(cardReader, "cardReaderPostMessageWithPayload").mockReturnValue();
	const signInTo = (accountId: string) =>
		storage.write(SESSION_STORAGE_KEY, { accountId, userId: "7" });
	const day = 24 * 3_600_000;
	await secrets.write("heldMoney:pi_new", `pi_new_secret ${Date.now() - day} 1`);
	await secrets.write("heldMoney:pi_old", `pi_old_secret ${Date.now() - 9 * day} 1`);
	await clearTokens();
	signInTo("2");
	await heldMoney.releaseLeftovers();
	expect(freed).not.toHaveBeenCalled();
	signInTo("1");
	await heldMoney.releaseLeftovers();
	expect(freed.mock.calls.map(([text]) => JSON.parse(text))).toEqual([
		{ actionName: "cancelPaymentIntent", paymentIntentId: "pi_new", secret: "pi_new_secret" },
	]);
	expect(await secrets.keys()).toEqual(["heldMoney:pi_new"]);
});

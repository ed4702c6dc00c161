import { constants, generateKeyPairSync, type KeyObject, privateDecrypt } from "node:crypto";
import { UserError } from "../../core/errors";
import type { Context, Domain, Fields, Row } from "../../core/types";

const blocked = (keys: string[]) => keys.map((key) => ({ key }));

function checkLimits(limits: Fields[] = []): void {
	for (const { amount } of limits)
		if (amount < 1) throw new UserError("spendingLimits", "Enter an amount greater than $1.00");
}

/** Ships a card. Calling this twice ships two cards, even to the same user. */
export function issueCard(input: Fields, { db, me, now }: Context): void {
	const { street1, street2, city, province, postalCode, country } = input.shippingAddress;
	if (country !== "United States")
		throw new UserError("shippingAddress.country", "Only US addresses are permitted");
	checkLimits(input.spendingLimits);
	const user = input.userId ? db.getOrThrow("User", input.userId) : me;
	const { street, ...billing } = input.billingAddress ?? {};
	const holder =
		db.all("CardHolder").find(({ userId }) => userId === user.id) ??
		db.create("CardHolder", {
			name: `${input.legalFirstName} ${input.legalLastName}`,
			email: user.email?.raw,
			status: "ACTIVE",
			userId: user.id,
			billingAddress: street && {
				address1: street,
				city: billing.city,
				state: billing.province,
				zip: billing.postalCode,
				country: billing.country,
			},
		});
	db.create("Card", {
		cardHolderId: holder.id,
		cardType: "physical",
		last4: String(1000 + db.all("Card").length * 7).slice(-4),
		expMonth: now.getMonth() + 1,
		expYear: now.getFullYear() + 4,
		issuedDate: now.toISOString().slice(0, 10),
		status: "SENT",
		shippingStatus: "pending",
		shippingAddress: {
			address1: street1,
			address2: street2,
			city,
			state: province,
			zip: postalCode,
			country,
		},
		nameOnCard: input.nameOnCard || `${input.legalFirstName} ${input.legalLastName}`,
		spendingLimits: input.spendingLimits ?? [{ amount: 500, interval: "DAILY" }],
		blockedSpendCategories: blocked(input.blockedSpendingCategories ?? []),
		dailyAtmLimitAmount: input.dailyAtmLimit,
	});
}

export function changeCard(input: Fields, { db }: Context): Row {
	const card = db.getOrThrow("Card", input.cardId);
	if (["CANCELED", "LOCKED"].includes(card.status))
		throw new UserError("cardId", "This card can't be changed");
	const { spendingLimits, blockedSpendingCategories: keys, dailyAtmLimit } = input;
	checkLimits(spendingLimits);
	return db.update(card, {
		...(spendingLimits && { spendingLimits }),
		...(keys && { blockedSpendCategories: blocked(keys) }),
		...(dailyAtmLimit != null && { dailyAtmLimitAmount: dailyAtmLimit }),
	});
}

let keys: { publicKey: KeyObject; privateKey: KeyObject } | undefined;
const pinKeys = () => {
	keys ??= generateKeyPairSync("rsa", { modulusLength: 2048 });
	return keys;
};

export const rest: Domain["rest"] = {
	/** The public key that encrypts PINs. It is new at each start. */
	"GET /card_pin_key": () => ({
		key: pinKeys().publicKey.export({ type: "spki", format: "der" }).toString("base64"),
	}),
};

function readPin(encryptedPin: string): string {
	try {
		const buffer = Buffer.from(encryptedPin, "base64");
		const padding = constants.RSA_PKCS1_OAEP_PADDING;
		const key = pinKeys().privateKey;
		return privateDecrypt({ key, padding, oaepHash: "sha256" }, buffer).toString();
	} catch {
		return "";
	}
}

export function activateCard({ encryptedPin, last4 }: Fields, { db, me }: Context): Row {
	const own = db
		.where("CardHolder", "userId", me.id)
		.flatMap((holder) => db.where("Card", "cardHolderId", holder.id))
		.filter((card) => card.last4 === last4);
	if (!own.length) throw new UserError("cardActivate", "Unable to find card");
	const card = own.find(({ status }) => status === "SENT");
	if (!card) throw new UserError("cardActivate", "Card is already activated or cancelled");
	if (!/^\d{4}$/.test(readPin(encryptedPin)))
		throw new UserError("encryptedPin", "The PIN can't be read");
	return db.update(card, { status: "ACTIVE" });
}

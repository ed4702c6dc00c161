import { mergeCustomFields } from "../../core/customFields";
import { UserError } from "../../core/errors";
import type { Domain, Fields } from "../../core/types";
import { mutation as lineItems } from "../LineItem/domain";
import { defaultPaymentOptions } from "../PaymentSettings/domain";

/** A rate of 0 means no discount or no deposit. */
const modifier = (sent: Fields | null | undefined) => (sent?.rate ? sent : null);

export const query: Domain["query"] = {
	quoteTemplate: ({ id }, { db }) => db.get(id),
};

export const mutation: Domain["mutation"] = {
	quoteCreate: ({ attributes }, context) => {
		const { db, me, now } = context;
		const {
			clientId,
			propertyId,
			customFields,
			discount,
			deposit,
			lineItems: lines,
			choiceSets = [],
			layoutSections,
			allowPortelloCreditCardPayments,
			allowPortelloAchPayments,
			mandatoryPaymentMethodOnFile,
			quoteNumber,
			notes,
			...plain
		} = attributes;
		if (db.getOrThrow("Property", propertyId).clientId !== clientId)
			throw new UserError("propertyId", "The property belongs to another client");
		if (!lines.length) throw new UserError("lineItems", "Add at least one line item");
		if (lines.some(({ name }: Fields) => !name.trim()))
			throw new UserError("lineItems", "Name can't be blank");
		for (const { id, name } of choiceSets)
			if (lines.filter(({ choiceSetId }: Fields) => choiceSetId === id).length < 2)
				throw new UserError("choiceSets", `"${name}" has too few options`);

		const numbers = db.all("Quote").map((quote) => Number(quote.quoteNumber));
		if (numbers.includes(quoteNumber))
			throw new UserError("quoteNumber", "Quote number has already been taken");
		const number = quoteNumber ?? Math.max(0, ...numbers) + 1;
		const createdAt = now.toISOString();
		const sections = Object.entries(layoutSections ?? {})
			.filter(([, content]) => content)
			.map(([name, content]) => [
				name.replace("Section", ""),
				{ ...(content as Fields), id: db.create("QuoteSection", {}).id },
			]);
		const usual = defaultPaymentOptions(db, "quote");
		const quote = db.create("Quote", {
			...plain,
			clientId,
			propertyId,
			discount: modifier(discount),
			deposit: modifier(deposit),
			quoteNumber: String(number),
			quoteStatus: "DRAFT",
			previewUrl: `https://portal.example/quotes/${number}`,
			sections: Object.fromEntries(sections),
			paymentSettings: {
				allowPortelloCreditCardPayments:
					allowPortelloCreditCardPayments ?? usual.allowPortelloCreditCardPayments,
				allowPortelloAchPayments: allowPortelloAchPayments ?? usual.allowPortelloAchPayments,
				mandatoryPaymentMethodOnFile:
					mandatoryPaymentMethodOnFile ?? usual.mandatoryPaymentMethodOnFile,
			},
			customFields: mergeCustomFields(db, `Quote ${number}`, "ALL_QUOTES", customFields),
			createdAt,
			updatedAt: createdAt,
			transitionedAt: createdAt,
		});
		// Makes the app congratulate on the first quote.
		const congratulation = "first_quote_creation_bpay_discover_card_cta";
		if (db.all("Quote").length === 1 && !db.get(congratulation))
			db.create("CallToAction", { id: congratulation, timesShown: 0, shouldShow: true });
		for (const { message } of notes ?? [])
			db.create("QuoteNote", {
				ownerId: quote.id,
				message,
				linkedTo: {},
				fileAttachments: [],
				createdById: me.id,
				createdAt,
			});
		lineItems?.quoteCreateLineItems?.({ quoteId: quote.id, lineItems: lines }, context);
		for (const { id, name } of choiceSets) {
			const options = db
				.where("QuoteLineItem", "quoteId", quote.id)
				.filter(({ choiceSetId }) => choiceSetId === id);
			const selected = options.find(({ recommended }) => recommended);
			db.create("ChoiceSet", {
				name,
				quoteId: quote.id,
				selectedOptionId: selected?.id ?? null,
				optionIds: options.map((option) => option.id),
			});
		}
		return { quote };
	},
};

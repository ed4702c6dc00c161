import { notImplemented, UserError } from "../../core/errors";
import type { Domain, Fields } from "../../core/types";

interface Pair {
	question: string;
	answer: string;
}

/** Keeps one answer for each question, the newest. */
const merge = (saved: Pair[], given: Pair[]): Pair[] => [
	...new Map([...saved, ...given].map((pair) => [pair.question, pair])).values(),
];

/** Removes the fields that weren't sent. */
const given = (fields: Fields): Fields =>
	Object.fromEntries(Object.entries(fields).filter(([, value]) => value != null));

export const mutation: Domain["mutation"] = {
	/** Each step of the wizard only sends its own answers. The others stay unchanged. */
	setupWizardEdit: ({ input }, { db, me }) => {
		if (!me.isAccountOwner) throw notImplemented("right to set the account up");
		const { accountOwnerName, phoneNumber, companyName, industry, questionsAndAnswers } = input;
		if (companyName != null && !companyName.trim())
			throw new UserError("input.companyName", "Company name can't be blank");
		const { companySize, heardAboutUs, smsOptIn, completed } = input;
		const account = db.getOrThrow("Account", me.accountId);
		const wizard = account.setupWizard;

		const owner = db.getOrThrow("User", me.id);
		if (accountOwnerName) {
			const [first = "", ...last] = accountOwnerName.trim().split(/\s+/);
			const full = [first, ...last].join(" ");
			db.update(owner, { name: { first, last: last.join(" "), full } });
		}
		if (phoneNumber != null) {
			const phone = phoneNumber && { raw: phoneNumber, friendly: phoneNumber };
			db.update(owner, { phone: phone || null });
		}
		const choice = questionsAndAnswers?.find(({ question }: Pair) => question === "pos_opt_in");
		if (choice) db.update(owner, { layout: choice.answer === "true" ? "pos" : "classic" });
		const details = given({ name: companyName, phone: phoneNumber });
		return {
			account: db.update(account, {
				...given({ name: companyName, industry }),
				companyDetails: { ...account.companyDetails, ...details },
				setupWizard: {
					...wizard,
					...given({ companySize, heardAboutUs, smsOptIn, completed }),
					questionsAndAnswers: merge(wizard?.questionsAndAnswers ?? [], questionsAndAnswers ?? []),
				},
			}),
		};
	},
};

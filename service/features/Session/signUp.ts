import { businessAccountOf, timeZoneOf } from "../../core/account";
import { type Business, businessOfEmail, createNewBusiness } from "../../core/business";
import { countrySettingsOf } from "../../core/country";
import { HttpError } from "../../core/errors";
import { createTokens } from "../../core/tokens";
import type { Fields, Row } from "../../core/types";
import { nameFromText } from "../User/nameFromText";

function checkForm(email: string, password: string): void {
	const errors: Record<string, string[]> = {};
	if (!/^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(email)) errors.email = ["Email is invalid"];
	else if (businessOfEmail(email)?.userByEmail(email))
		errors.email = ["Email has already been taken"];
	if (password.length < 6) errors.password = ["Password is too short (minimum is 6 characters)"];
	if (Object.keys(errors).length) throw new HttpError(422, { errors });
}

/** Creates a business that has only an account and one user. */
function createEmptyBusiness(): { business: Business; owner: Row } {
	const business = createNewBusiness();
	business.reset({ empty: true });
	const { db } = business;
	const [owner, ...otherUsers] = db.all("User");
	if (!owner) throw new Error("The new business has no owner");
	for (const record of [...otherUsers, ...db.all("TaxRate")]) db.remove(record);
	return { business, owner };
}

/** Creates a business for its owner, whose first tokens it returns. */
export function signUp(form: Fields) {
	const { user_name, account_name, timezone } = form;
	const email = String(form.email ?? "").trim();
	const password = String(form.password ?? "");
	checkForm(email, password);

	const { business, owner } = createEmptyBusiness();
	const { db } = business;
	const createdAt = business.now().toISOString();
	const isForPointOfSale = form["ext-attribution_value"] === "pilot";
	db.update(owner, {
		name: nameFromText(String(user_name ?? "")),
		email: { raw: email, isValid: true, confirmation: { isConfirmed: false } },
		phone: null,
		timezone: timezone ?? undefined,
		contactInfo: { verifiedPhone: null },
		layout: isForPointOfSale ? "pos" : undefined,
		createdAt,
	});
	business.passwords.set(owner.id, password);

	const account = businessAccountOf(db);
	const { localization, ...country } = countrySettingsOf(timeZoneOf(db));
	const name = account_name ?? "";
	db.update(account, {
		...country,
		settings: { ...account.settings, localization },
		name,
		industry: null,
		companyDetails: { name, email: { raw: email, isValid: true } },
		createdAt,
		setupWizard: { completed: false, questionsAndAnswers: [] },
	});
	return createTokens(business, owner);
}

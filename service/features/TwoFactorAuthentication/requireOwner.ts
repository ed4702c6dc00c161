import { UserError } from "../../core/errors";
import type { Context } from "../../core/types";

/** Only the owner may see or change the business's money. */
export function requireOwner({ me }: Context): void {
	if (!me.isAccountOwner) throw new UserError([], "Only the account owner can do this");
}

/** Choosing a bank, transfers and new cards need a recent two-factor authentication, too. */
export function requireOwnerWithTwoFactor(context: Context): void {
	requireOwner(context);
	const { claims, me } = context;
	if (claims.two_factor) return;
	// By this path the app knows whether to verify the phone number or to set one up.
	const path = me.contactInfo?.verifiedPhone ? "two_factor_auth_verification" : "two_factor_auth";
	throw new UserError(path, "Confirm that it is you");
}

import { UserError } from "../../core/errors";
import type { Domain } from "../../core/types";

/** A user can be sent this many codes in ten minutes. */
const MAX_CODES = 5;
const CODES_PERIOD_MS = 10 * 60_000;

export const mutation: Domain["mutation"] = {
	sendVerificationCode: (_, { db, me, now }) => {
		const codesSentAt: number[] = me.codesSentAt ?? [];
		const periodStart = now.getTime() - CODES_PERIOD_MS;
		const recentlySentAt = codesSentAt.filter((sentAt) => sentAt > periodStart);
		if (recentlySentAt.length >= MAX_CODES) {
			const message = "Too many codes were sent";
			return { userErrors: [{ path: [], message, code: "RESEND_LIMIT_REACHED" }] };
		}
		db.update(me, { codesSentAt: [...recentlySentAt, now.getTime()] });
		return {};
	},
	setTemporaryTwoFactorPhone: ({ phone }, { db, me, claims }) => {
		if (!claims.two_factor_setup) throw new UserError("phone", "The set-up has not begun");
		if (phone.replace(/\D/g, "").length < 10)
			throw new UserError("phone", "A valid mobile phone number is required");
		db.update(me, { twoFactorDetails: { temporaryPhone: phone } });
		return {};
	},
	enableTwoFactorAuthentication: (_, { db, me, claims }) => {
		const phone = me.twoFactorDetails?.temporaryPhone;
		if (!claims.two_factor || !phone) throw new UserError([], "No phone number was verified");
		db.update(me, {
			contactInfo: { verifiedPhone: phone },
			twoFactorDetails: { temporaryPhone: null },
		});
		return {};
	},
};

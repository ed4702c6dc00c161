import { UserError } from "../../core/errors";
import { permissionPresetOf } from "../../core/permissions";
import type { Domain } from "../../core/types";

const MAX_CODES = 5;
const PAUSE_MS = 10 * 60_000;

export const query: Domain["query"] = {
	userPermissionPreset: ({ userId }, { db }) => {
		const user = db.getOrThrow("User", userId);
		return user.isAccountAdmin ? "ADMIN" : permissionPresetOf(user.permissions);
	},
};

export const mutation: Domain["mutation"] = {
	sendVerificationCode: (_, { db, me, now }) => {
		const since = now.getTime() - PAUSE_MS;
		const sent = (me.codesSentAt ?? []).filter((time: number) => time > since);
		if (sent.length >= MAX_CODES) {
			const message = "Too many codes were sent";
			return { userErrors: [{ path: [], message, code: "RESEND_LIMIT_REACHED" }] };
		}
		db.update(me, { codesSentAt: [...sent, now.getTime()] });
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

import type { Session } from "@/providers/Session";
import type { Account, User } from "@/utils/permissions";

/** The signed-in user as JSON for the native code. Leaves out empty values, but not false and 0. */
export function buildNativeSession(session: Session, user: User, account: Account): string {
	const members = {
		userId: session.userId,
		userHash: session.userHash,
		userUUID: session.userUUID,
		account_id: session.accountId,
		user_level: user.admin ? "admin" : "user",
		account_time_format: account.timeFormat,
		timezone: account.timezone.name,
		dateFormat: account.dateFormat,
		canViewFlattenedNav: account.inVelm,
		user_created_at: user.createdAt,
		industry: account.industry,
		account_created_at: account.createdAt,
		sms_enabled: account.smsEnabled,
		qbo_enabled: account.qboEnabled,
		payment_integrations_enabled: account.paymentIntegrationsEnabled,
		brisko_payments_enabled: account.briskoPaymentsEnabled,
		job_forms_enabled: account.jobFormsEnabled,
		admin: user.admin,
		account_owner: user.accountOwner,
		tester: account.isTester,
	};
	return JSON.stringify(members, (_, value) => (value === "" ? undefined : (value ?? undefined)));
}
